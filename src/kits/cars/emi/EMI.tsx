import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, type RefObject } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { openCarList } from '@/shell/openCarList';
import { useStore } from '@/store';
import { Colors, Fonts } from '@/theme';
import { creditOf } from '@/utils/credit';
import { formatCurrency } from '@/utils/format';
import { errorToast } from '@/utils/toasts';

import { isLoan, loanCosts } from './loan';
import { LoanDoughnut } from './LoanDoughnut';
import { LoanSlider } from './LoanSlider';
import { useLoan } from './useLoan';

interface EMIProps {
  sheetRef: RefObject<SheetHandle | null>;
  /** To start from. `years` is a number of months, `interest` percent a year. */
  data?: { loanAmount?: number | string; years: number; interest: number };
  /** "detail" on a car's page, which is about one car and so needs no button to others. */
  type?: 'detail';
  showBarChart: boolean;
  setShowBarChart: (shown: boolean) => void;
}

export function EMI({ sheetRef, data, type, showBarChart, setShowBarChart }: EMIProps) {
  const { height } = useWindowDimensions();
  const given = data && { amount: Number(data.loanAmount), rate: data.interest, months: data.years };
  const { loan, known, change } = useLoan(given);
  const { instalment, interest } = loanCosts(loan);
  const preApproved = useStore(({ user }) => creditOf(user.user) === 'approved');

  const showBreakup = () => {
    setShowBarChart(true);
    sheetRef.current?.snapToIndex(2);
  };
  const leave = () => {
    sheetRef.current?.dismiss();
    if (preApproved) openCarList();
  };

  const snapPoints = type ? [1, height / 1.49, height / 1.2] : [1, height / 1.2, height / 1.3];
  return (
    <Sheet ref={sheetRef} title="EMI Calculator" snapPoints={snapPoints}>
      {given && !isLoan(given) && <InvalidValues />}
      {showBarChart && known ? (
        <View style={styles.contents}>
          <LoanDoughnut
            principalAmount={loan.amount}
            totalInterest={interest}
            setShowBarChart={setShowBarChart}
            goBack={() => sheetRef.current?.present()}
          />
        </View>
      ) : (
        <View style={styles.contents}>
          <LoanSlider
            label="Loan Amount"
            text={`₹${loan.amount}`}
            value={loan.amount}
            scale={{ minimum: 50000, maximum: 3000000, step: 1000 }}
            onChange={(amount) => change({ amount })}
          />
          <LoanSlider
            label="Interest Rate:"
            text={`${Math.round(loan.rate)}%`}
            value={loan.rate}
            scale={{ minimum: 1, maximum: 35, step: 0.1 }}
            onChange={(rate) => change({ rate })}
          />
          <LoanSlider
            label="Loan Duration"
            text={`${loan.months} ${loan.months < 2 ? 'month' : 'months'}`}
            value={loan.months}
            scale={{ minimum: 1, maximum: 72, step: 1 }}
            onChange={(months) => change({ months })}
          />
          {known && (
            <>
              <View style={styles.result}>
                <Text style={styles.resultLabel}>EMI Starting From</Text>
                <Text style={styles.instalment}>
                  {formatCurrency(Math.round(instalment))}
                  <Text style={styles.resultLabel}>/month</Text>
                </Text>
              </View>
              <Pressable role="button" style={styles.link} hitSlop={8} onPress={showBreakup}>
                <Ionicons name="pie-chart-outline" size={18} color={Colors.blue} />
                <Text style={styles.linkText}>View Loan Breakup</Text>
              </Pressable>
            </>
          )}
          {!type && (
            <UIButton
              type="secondary"
              title={preApproved ? 'View Cars' : 'Check Eligibility'}
              onPress={leave}
            />
          )}
        </View>
      )}
    </Sheet>
  );
}

/** Tells the user when the sheet opens, not already when the page that holds it does. */
function InvalidValues() {
  useEffect(() => errorToast('Please enter valid numeric values'), []);
  return null;
}

const styles = StyleSheet.create({
  contents: { padding: 20, paddingTop: 8, gap: 14 },
  result: {
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: Colors.homeBackground,
  },
  resultLabel: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.lightText },
  instalment: { ...Fonts.fontSemiBold, ...Fonts.large, color: Colors.labelColor },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 4 },
  linkText: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.blue },
});
