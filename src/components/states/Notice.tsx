import { StyleSheet, Text, View } from 'react-native';

import { NO_RESULTS_IMAGE } from '@/assets';
import { Colors, Fonts } from '@/theme';

import { UIButton } from '../buttons/UIButton';
import { Image } from '../media/Image';

interface NoticeProps {
  text: string;
  /** Nothing is there, and nothing went wrong: a drawing says so too. */
  empty?: boolean;
  button?: string;
  onPress?: () => void;
}

/** Stands in the place of content that isn't there, with what the user can do about it. */
export function Notice({ text, empty = false, button, onPress }: NoticeProps) {
  return (
    <View style={styles.box}>
      {empty && <Image source={NO_RESULTS_IMAGE} style={styles.picture} contentFit="contain" />}
      <Text style={styles.text}>{text}</Text>
      {button && <UIButton text={button} onPress={onPress} containerStyle={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16 },
  picture: { width: 180, height: 180 },
  text: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.darkText, textAlign: 'center' },
  button: { width: 160 },
});
