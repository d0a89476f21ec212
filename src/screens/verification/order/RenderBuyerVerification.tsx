import type { RefObject } from 'react';
import { Text, useWindowDimensions, View, type ScrollView } from 'react-native';

import { SIT_BACK_IMAGE } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { UIButtonStyles } from '@/components/buttons/UIButton.styles';
import { Image } from '@/components/media/Image';

import { styles } from './order.styles';

export interface BuyerPanelProps {
  /** The order's page, where the payment status stands further down. */
  ScrollViewRef?: RefObject<ScrollView | null>;
}

/** What the buyer sees while a step is the seller's. */
export function RenderBuyerVerification({ ScrollViewRef }: BuyerPanelProps) {
  const { height } = useWindowDimensions();
  return (
    <View style={styles.panel}>
      <Image source={SIT_BACK_IMAGE} style={styles.picture} contentFit="contain" />
      <Text style={UIButtonStyles.imgText}>
        These first 3 steps are done by the seller, so sit back and relax until it’s your turn to sign the
        Bill of Sale!
      </Text>
      <UIButton
        text="See Payment Status"
        size="large"
        containerStyle={styles.wideButton}
        onPress={() => ScrollViewRef?.current?.scrollTo({ x: 0, y: height * 1.5, animated: true })}
      />
    </View>
  );
}
