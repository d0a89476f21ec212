import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '@/theme';
import { offerTimeText, useCountdown } from '@/utils/countdown';

interface CountdownBoxProps {
  timestamp?: number;
  /** What stands before the time, whose parts then have colons. */
  prefix?: string;
}

/** How long an offer still stands. */
export const CountdownBox = ({ timestamp, prefix = '' }: CountdownBoxProps) => (
  <View style={styles.box}>
    <Ionicons name="time-outline" size={14} color={Colors.white} />
    <Text style={styles.text}>
      {prefix}
      {offerTimeText(useCountdown(timestamp), prefix !== '')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: Colors.lightRed,
  },
  // Digits of one width keep the text from trembling.
  text: { ...Fonts.fontSemiBold, ...Fonts.small, color: Colors.white, fontVariant: ['tabular-nums'] },
});
