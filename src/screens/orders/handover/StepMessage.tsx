import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { SIT_BACK_IMAGE } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { Colors, Fonts, Texts } from '@/theme';

import type { HandoverPage } from './useHandover';

interface StepMessageProps {
  picture?: ImageSourcePropType;
  text: string;
  /** What can be done meanwhile. */
  children?: ReactNode;
}

/** A step in which there is nothing to enter: what happens now. */
export const StepMessage = ({ picture = SIT_BACK_IMAGE, text, children }: StepMessageProps) => (
  <View style={styles.message}>
    <Image source={picture} style={styles.picture} contentFit="contain" />
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

export type PaymentLinkProps = Pick<HandoverPage, 'seePaymentStatus'>;

export const SeePaymentStatus = ({ seePaymentStatus }: PaymentLinkProps) => (
  <UIButton
    text="See Payment Status"
    size="large"
    containerStyle={styles.button}
    onPress={seePaymentStatus}
  />
);

const styles = StyleSheet.create({
  message: { gap: 16 },
  picture: { width: '100%', height: 200 },
  text: {
    ...Texts.text,
    ...Fonts.fontSemiBold,
    textAlign: 'center',
    color: Colors.labelColor,
  },
  button: { width: '80%', alignSelf: 'center' },
});
