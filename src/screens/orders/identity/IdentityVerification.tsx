import { Text, View } from 'react-native';

import type { HandoverPanelProps } from '../handover/useHandover';
import { IdentityCards } from './IdentityCards';
import { styles } from './order.styles';
import { RenderBuyerVerification } from './RenderBuyerVerification';

type IdentityVerificationProps = Pick<HandoverPanelProps, 'isSeller' | 'seePaymentStatus'>;

/** An order's first step: the seller proves who they are. A match leads on by itself. */
export function IdentityVerification({ isSeller, seePaymentStatus }: IdentityVerificationProps) {
  if (!isSeller) return <RenderBuyerVerification seePaymentStatus={seePaymentStatus} />;
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.heading}>
        Make sure that you have the following on hand:
      </Text>
      <IdentityCards />
    </View>
  );
}
