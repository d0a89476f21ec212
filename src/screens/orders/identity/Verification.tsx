/*
 * Shows the checkout's identity step: the cards, the reason for verifying and a bar with the
 * button that leads on. Whether the user is verified is held by the parent, and the cards report
 * it through setVerified. That one flag changes the heading, adds the tag and unlocks the bar.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { FormScroll } from '@/components/fields/FormScroll';
import { StatusTag } from '@/components/page/StatusTag';
import { StepBar, type StepExit } from '@/components/page/StepBar';
import { heading } from '@/kits/identity/heading';
import { WhyVerified } from '@/kits/payments/methods/WhyVerified';
import { Colors } from '@/theme';

import { IdentityCards, type IdentityCardsProps } from './IdentityCards';

/**
 * The verified flag and its setter come from the props of the cards, so both pass straight
 * through.
 */
interface VerificationProps extends IdentityCardsProps {
  nextStep: () => void;
  /** The checkout saves its progress. */
  loading: boolean;
  /** Without it the buttons stand below the cards, and "Exit" just goes back. */
  exit?: StepExit;
}

/** The checkout's identity step. */
export function Verification({ nextStep, loading, verified, setVerified, exit }: VerificationProps) {
  // Needed only where no exit is given: goBack then serves as the bar's exit.
  const navigation = useNavigation();
  // Shared by both places where the bar can stand, inside the scroll area or fixed below it, so
  // the two can't differ. Only one of them is drawn, depending on exit.
  const next = { ready: verified, disabled: !verified, loading, onAction: nextStep };
  return (
    <View style={styles.page}>
      <FormScroll contentContainerStyle={styles.content}>
        <View style={styles.panel}>
          <Text role="heading" style={styles.heading}>
            {verified ? 'You’ve been verified!' : 'Make sure that you have the following:'}
          </Text>
          {verified && <StatusTag text="Verified" icon="shield-checkmark" />}
          <IdentityCards verified={verified} setVerified={setVerified} />
          <WhyVerified />
        </View>
        {!exit && <StepBar {...next} inline exit={{ onExit: navigation.goBack }} />}
      </FormScroll>
      {exit && <StepBar {...next} exit={exit} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
  content: { gap: 16, padding: 16 },
  panel: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: Colors.white },
  heading,
});
