import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { END_SPACE } from '@/components/page/floating';
import { FormScroll } from '@/components/fields/FormScroll';
import { StatusTag } from '@/components/page/StatusTag';
import { CheckoutButtons } from '@/components/page/CheckoutButtons';
import { StepBar, type ExitSheet } from '@/components/page/StepBar';
import { WhyVerified } from '@/kits/payments/methods/WhyVerified';
import { Colors } from '@/theme';

import { heading } from '../heading';
import { IdentityCards, type IdentityCardsProps } from './IdentityCards';

interface VerificationProps extends IdentityCardsProps {
  nextStep: () => void;
  /** The checkout saves its progress. */
  loading: boolean;
  /** Without it the buttons stand below the cards, and "Exit" just goes back. */
  exitSheet?: ExitSheet;
}

/** The checkout's identity step. */
export function Verification({ nextStep, loading, verified, setVerified, exitSheet }: VerificationProps) {
  const navigation = useNavigation();
  const next = { action: 'Next', enabled: verified, loading, onAction: nextStep };
  return (
    <View style={styles.page}>
      <FormScroll contentContainerStyle={[styles.content, exitSheet && styles.aboveBar]}>
        <View style={styles.panel}>
          <Text role="heading" style={styles.heading}>
            {verified ? 'You’ve been verified!' : 'Make sure that you have the following:'}
          </Text>
          {verified && <StatusTag text="Verified" icon="shield-checkmark" />}
          <IdentityCards verified={verified} setVerified={setVerified} />
          <WhyVerified />
        </View>
        {!exitSheet && <CheckoutButtons inline {...next} onExit={navigation.goBack} />}
      </FormScroll>
      {exitSheet && <StepBar {...next} exitSheet={exitSheet} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
  content: { gap: 16, padding: 16 },
  // The bar covers the page's end, and the bubble rests above it.
  aboveBar: { paddingBottom: 100 + END_SPACE },
  panel: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.white },
  heading,
});
