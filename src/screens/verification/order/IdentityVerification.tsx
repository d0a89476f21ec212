import { Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';

import { IdentityCards, type IdentityCardsProps } from '../cards/IdentityCards';
import { styles } from './order.styles';
import { RenderBuyerVerification, type BuyerPanelProps } from './RenderBuyerVerification';

interface IdentityVerificationProps extends IdentityCardsProps, BuyerPanelProps {
  isSeller: boolean;
  nextStep: () => void;
}

/** An order's first step: the seller proves who they are. */
export function IdentityVerification(props: IdentityVerificationProps) {
  const { isSeller, verified, setVerified, nextStep, ScrollViewRef } = props;
  if (!isSeller) return <RenderBuyerVerification ScrollViewRef={ScrollViewRef} />;
  return (
    <View style={styles.panel}>
      {verified && (
        <UIButton
          text="Next"
          type="secondary"
          size="large"
          containerStyle={styles.wideButton}
          onPress={nextStep}
        />
      )}
      <Text role="heading" style={styles.heading}>
        Make sure that you have the following on hand:
      </Text>
      <IdentityCards verified={verified} setVerified={setVerified} />
    </View>
  );
}
