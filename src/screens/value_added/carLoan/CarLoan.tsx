import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { ForUser } from '@/components/states/ForUser';
import { EMI } from '@/kits/cars/emi/EMI';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { askSignIn, navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Texts } from '@/theme';
import { creditOf } from '@/utils/credit';

import { Article } from '../page/Article';
import { Banner } from '../page/Banner';
import { Decision } from './Decision';
import { policy } from './policy';

/** What the user may borrow for a car, or the way to find out. */
export function CarLoan({ route }: ScreenProps<'CarLoan'>) {
  const emi = useRef<SheetHandle>(null);
  const [showBarChart, setShowBarChart] = useState(false);
  const check = (next: () => void) => () => {
    next();
    void logEvent('check_eligibility_mobile_click', ScreenNames.CAR_LOANS);
  };
  return (
    <View style={styles.page}>
      <Page title="Car Loan" from="Back" showNotifications={false}>
        <Banner file="assets/homepage/banners/loan_bannerv1.jpg" ratio={1.77} />
        <ForUser signedOut={<Invitation button="Login To Continue" onPress={check(askSignIn)} />}>
          {(user) =>
            creditOf(user) === 'unknown' ? (
              <Invitation
                button="Check Eligibility"
                onPress={check(() => navigate('LoanSteps', route.params))}
              />
            ) : (
              <Decision user={user} openEmi={() => emi.current?.present()} />
            )
          }
        </ForUser>
        <Text role="heading" style={styles.heading}>
          Pre-Approved Loan Policy
        </Text>
        <Article chapters={policy} />
      </Page>
      <EMI sheetRef={emi} showBarChart={showBarChart} setShowBarChart={setShowBarChart} />
    </View>
  );
}

const Invitation = ({ button, onPress }: { button: string; onPress: () => void }) => (
  <View style={styles.invitation}>
    <Text style={styles.text}>Find the perfect car for you with pre-approved loans in just minutes.</Text>
    <UIButton text={button} type="secondary" size="large" onPress={onPress} />
    <Text style={styles.note}>Get free CIBIL score with your offer!</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  invitation: { gap: 14 },
  text: { ...Texts.heading, textAlign: 'center', color: Colors.labelColor },
  note: { ...Texts.text, textAlign: 'center', color: Colors.lightText },
  heading: {
    ...Texts.title,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor,
    color: Colors.labelColor,
  },
});
