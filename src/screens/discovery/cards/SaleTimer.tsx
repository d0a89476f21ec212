import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/theme';
import { countdownText, hasPassed, isLastHour, useSaleCountdown, type Moment } from '@/utils/countdown';

import { styles } from './SaleTimer.styles';

export interface SaleTimerProps {
  /** Without it only the end counts. */
  opens?: Moment;
  closes: Moment;
  /** What stands before the time: until the opening, and until the end. */
  labels?: [opens: string, closes: string];
  texts?: Parameters<typeof countdownText>[1];
  style?: StyleProp<ViewStyle>;
}

/** Red in the last hour and after the end. It alone is drawn again every second, not the card around it. */
export function SaleTimer({ opens, closes, labels = ['', ''], texts, style }: SaleTimerProps) {
  const { ahead, left } = useSaleCountdown(opens, closes);
  const backgroundColor = !ahead && isLastHour(left) ? Colors.lightRed : Colors.green;
  const label = hasPassed(left) ? '' : labels[ahead ? 0 : 1];
  return (
    <View style={[styles.box, { backgroundColor }, style]}>
      {label !== '' && <Text style={styles.text}>{label}</Text>}
      <Text style={styles.text}>{countdownText(left, texts)}</Text>
    </View>
  );
}
