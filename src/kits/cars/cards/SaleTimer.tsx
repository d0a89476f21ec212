import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';
import { countdownText, hasPassed, isLastHour, useSaleCountdown } from '@/utils/countdown';

import { cardTexts } from './cardTexts';

export interface SaleTimerProps {
  /** Without it only the end counts. */
  opens?: number;
  closes?: number;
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

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 20,
    minWidth: 60,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
  },
  text: {
    ...cardTexts.fact,
    ...Fonts.fontSemiBold,
    color: Colors.white,
    // Digits of one width keep the text from trembling.
    fontVariant: ['tabular-nums'],
  },
});
