import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { PROCESSING_FEE } from '@/config';
import { Colors, Fonts, Texts } from '@/theme';
import { formatCurrency, groupThousands } from '@/utils/format';

import type { PaymentRecord } from './usePaymentValues';

interface PriceSummaryProps {
  checkout: PaymentRecord;
  car: string;
  accountName?: string;
}

/** Sums have to add up on view: "9.85 Lakh" would hide what a service costs. */
const toTheRupee = (amount: number | string) => `₹${groupThousands(Number(amount).toFixed(0))}`;

export function PriceSummary({ checkout, car, accountName = '' }: PriceSummaryProps) {
  const { carAmount, services, totalAmount, cardTax, remainingBalance, cardNumber } = checkout;
  const { bankMoney, bankMoneyApplied, cardMoney, cardMoneyApplied } = checkout;
  return (
    <>
      <Line label={car} amount={`₹${carAmount}`} style={styles.car} />
      {services.map(({ name = 'Service', price }, index) => (
        <Line key={index} label={name} amount={toTheRupee(price)} />
      ))}
      <Line label="Platform Fee" amount={formatCurrency(PROCESSING_FEE)} />
      {cardMoneyApplied && <Line label="Card Transaction Fee" amount={`₹${cardTax}`} />}
      <Line
        label="Total Amount"
        amount={cardMoneyApplied ? `₹${totalAmount + cardTax}` : toTheRupee(totalAmount)}
        style={styles.total}
      />
      <View style={styles.divider} />
      {bankMoneyApplied && (
        <Line label={accountName} amount={`- ${toTheRupee(bankMoney)}`} style={styles.paid} />
      )}
      {cardMoneyApplied && (
        <Line
          label={`Card **${cardNumber.slice(-4)}`}
          amount={`- ${toTheRupee(cardMoney)}`}
          style={styles.paid}
        />
      )}
      {remainingBalance !== 0 && (
        <Line label="Remaining Balance" amount={toTheRupee(remainingBalance)} style={styles.paid} />
      )}
    </>
  );
}

interface LineProps {
  label: string;
  amount: string;
  style?: StyleProp<TextStyle>;
}

const Line = ({ label, amount, style }: LineProps) => (
  <View style={styles.line}>
    <Text style={[styles.text, style]}>{label}</Text>
    <Text style={[styles.text, styles.amount, style]}>{amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  text: { ...Texts.row, flexShrink: 1, color: Colors.darkText },
  amount: { flexShrink: 0, textAlign: 'right' },
  car: { color: Colors.gray, textDecorationLine: 'underline' },
  total: { ...Fonts.fontBold, ...Fonts.h2 },
  paid: { color: Colors.lightRed },
  divider: { height: 1, backgroundColor: Colors.borderColor },
});
