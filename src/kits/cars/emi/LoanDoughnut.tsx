import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { Colors } from '@/theme';

import { formatCurrencyFull } from './loan';
import { styles } from './LoanDoughnut.styles';

// The drawing library weighs more than all the rest of a list that holds a calculator.
const LoanRing = later(() => import('./LoanRing').then((m) => m.LoanRing), null);

interface LoanDoughnutProps {
  principalAmount: number;
  totalInterest: number;
  /** Both are called by the back arrow, which shows only where there is something to go back to. */
  setShowBarChart?: (shown: false) => void;
  goBack?: () => void;
}

export function LoanDoughnut({ principalAmount, totalInterest, setShowBarChart, goBack }: LoanDoughnutProps) {
  const total = principalAmount && totalInterest ? principalAmount + totalInterest : 0;
  const back = () => {
    setShowBarChart?.(false);
    goBack?.();
  };
  return (
    <View style={styles.breakup}>
      {setShowBarChart && (
        <Pressable role="button" aria-label="Back" hitSlop={8} style={styles.back} onPress={back}>
          <Ionicons name="arrow-back" size={22} color={Colors.labelColor} />
        </Pressable>
      )}
      <View style={styles.ring}>
        {total > 0 && (
          <ErrorBoundary instead={() => null}>
            <LoanRing share={principalAmount / total} />
          </ErrorBoundary>
        )}
        <View style={styles.middle}>
          <Text style={styles.label}>Total Amount:</Text>
          <Text style={styles.total}>₹{formatCurrencyFull(total)}</Text>
        </View>
      </View>
      <Part color={Colors.labelColor} label="Principal Loan Amount" amount={principalAmount} />
      <Part color={Colors.darkLabel} label="Total Interest" amount={totalInterest} />
      {total > 0 && (
        <View style={[styles.row, styles.totalRow]}>
          <Ionicons name="cash-outline" size={20} color={Colors.labelColor} />
          <Text style={[styles.label, styles.rowLabel]}>Total Amount to Pay</Text>
          <Text style={styles.amount}>₹{formatCurrencyFull(total)}</Text>
        </View>
      )}
    </View>
  );
}

function Part({ color, label, amount }: { color: string; label: string; amount: number }) {
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={[styles.label, styles.rowLabel]}>{label}</Text>
      {amount !== 0 && <Text style={styles.amount}>₹{formatCurrencyFull(amount)}</Text>}
    </View>
  );
}
