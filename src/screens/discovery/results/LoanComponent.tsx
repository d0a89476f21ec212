/*
 * Shows a dialog that works out a loan's monthly instalment from three sliders. The amount, rate
 * and years live in one state object; moving a slider replaces one of them, and the redraw
 * computes the costs anew for the figure and the ring. The parent decides whether the dialog is
 * visible, while the loan's values stay here and so outlast its closing.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { UIModal } from '@/components/overlays/UIModal';
import { formatCurrencyFull, loanCosts } from '@/kits/cars/emi/loan';
import { LoanDoughnut } from '@/kits/cars/emi/LoanDoughnut';
import { LoanSlider } from '@/kits/cars/emi/LoanSlider';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Colors, Fonts } from '@/theme';

interface LoanComponentProps {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
}

/**
 * What the dialog begins with and returns to. Each value must lie within its slider's scale below,
 * such as 50000 between 5000 and 3000000. The type of `change` is derived from this object too, so
 * a new field here also belongs there.
 */
const START = { amount: 50000, rate: 5, years: 3 };

/** A list of cars holds one; it keeps what the user chose until the list's screen is opened again. */
export function LoanComponent({ modalVisible, setModalVisible }: LoanComponentProps) {
  const navigation = useNavigation();
  const [{ amount, rate, years }, setLoan] = useState(START);
  // `addListener` returns the function that unsubscribes, and the effect passes it on as its
  // cleanup. Closing the dialog doesn't reset anything; the focus event does.
  useEffect(() => navigation.addListener('focus', () => setLoan(START)), [navigation]);

  // Derived on each render rather than stored, so the results can't fall out of step with the
  // sliders. The term is turned into months: 3 years are 36.
  const { instalment, interest } = loanCosts({ amount, rate, months: years * 12 });
  // Lays the moved part over this render's values: from the start, `change({ years: 4 })` gives
  // 50000, 5 and 4. Two calls within one render would both begin from the same values, and the
  // later would undo the earlier.
  const change = (part: Partial<typeof START>) => setLoan({ amount, rate, years, ...part });
  // Runs when the dialog itself asks to close, and logs that. A parent that sets `modalVisible` to
  // false directly logs nothing here.
  const close = () => {
    setModalVisible(false);
    logEvent('locan_calculator_mobile_click', ScreenNames.CAR_LOANS);
  };

  return (
    <UIModal
      aria-label="Calculate EMI"
      visible={modalVisible}
      onRequestClose={close}
      disableBackTouch
      containerStyle={styles.card}
    >
      <Text role="heading" style={styles.title}>
        Calculate EMI
      </Text>
      <ScrollView contentContainerStyle={styles.contents}>
        <LoanSlider
          label="Loan Amount:"
          text={`₹${amount}`}
          value={amount}
          scale={{ minimum: 5000, maximum: 3000000, step: 1000 }}
          onChange={(moved) => change({ amount: moved })}
        />
        <LoanSlider
          label="Interest Rate:"
          text={`${Math.round(rate)}%`}
          value={rate}
          scale={{ minimum: 1, maximum: 35, step: 0.1 }}
          onChange={(moved) => change({ rate: moved })}
        />
        <LoanSlider
          label="Loan Term:"
          text={`${years} Years`}
          value={years}
          scale={{ minimum: 1, maximum: 30, step: 1 }}
          onChange={(moved) => change({ years: moved })}
        />
        <View style={styles.result}>
          <Text style={styles.resultLabel}>EMI</Text>
          <Text style={styles.instalment}>₹{formatCurrencyFull(instalment)}</Text>
        </View>
        <LoanDoughnut principalAmount={amount} totalInterest={Math.round(interest)} />
      </ScrollView>
    </UIModal>
  );
}

/**
 * The card may take up to 90% of the height; beyond that the sliders and the result scroll, while
 * the title stays in place above them.
 */
const styles = StyleSheet.create({
  card: { width: '90%', maxHeight: '90%' },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor, textAlign: 'center' },
  contents: { paddingTop: 12, gap: 6 },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    marginBottom: 12,
    borderRadius: 12,
    backgroundColor: Colors.homeBackground,
  },
  resultLabel: { ...Fonts.fontRegular, ...Fonts.sub, color: Colors.lightText },
  instalment: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
});
