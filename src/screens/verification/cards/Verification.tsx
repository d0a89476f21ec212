import type { RefObject } from 'react';
import { Text, View } from 'react-native';

import { FormScroll } from '@/components/fields/FormScroll';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { CheckoutButtons } from '@/screens/orders/CheckoutButtons';
import { StatusTag } from '@/components/page/StatusTag';
import { WhyVerified } from '@/screens/payments/methods/WhyVerified';

import { IdentityCards, type IdentityCardsProps } from './IdentityCards';
import { styles } from './Verification.styles';

interface VerificationProps extends IdentityCardsProps {
  nextStep: () => void;
  /** The checkout saves its progress. */
  loading: boolean;
  /** The sheet that asks before the checkout is left, and whether it is open. */
  bottomSheetRef?: RefObject<SheetHandle | null>;
  bottomsheetOpen?: boolean;
  setbottomsheetOpen?: (open: boolean) => void;
  /** The step is a page of its own: "Exit" just goes back. */
  isModal?: boolean;
  navigation?: { goBack: () => void };
}

/** The checkout's identity step. */
export function Verification(props: VerificationProps) {
  const { nextStep, loading, verified, setVerified, isModal = false, navigation } = props;
  const { bottomSheetRef, bottomsheetOpen = false, setbottomsheetOpen } = props;

  const exit = () => {
    if (isModal) return navigation?.goBack();
    setbottomsheetOpen?.(true);
    bottomSheetRef?.current?.present();
  };
  const buttons = (
    <CheckoutButtons
      inline={isModal}
      action="Next"
      enabled={verified}
      loading={loading}
      onAction={nextStep}
      onExit={exit}
    />
  );

  return (
    <View style={styles.page}>
      <FormScroll contentContainerStyle={[styles.content, !isModal && styles.aboveBar]}>
        <View style={styles.panel}>
          <Text role="heading" style={styles.heading}>
            {verified ? 'You’ve been verified!' : 'Make sure that you have the following:'}
          </Text>
          {verified && <StatusTag text="Verified" icon="shield-checkmark" />}
          <IdentityCards verified={verified} setVerified={setVerified} />
          <WhyVerified />
        </View>
        {isModal && buttons}
      </FormScroll>
      {!isModal && !bottomsheetOpen && buttons}
    </View>
  );
}
