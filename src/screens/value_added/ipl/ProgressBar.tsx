import { StyleSheet, Text, View } from 'react-native';

import { Colors, Texts } from '@/theme';

interface ProgressBarProps {
  count: number;
  target: string;
  /** From 0 to 1. */
  progress: number;
  isClaimed: boolean;
}

export function ProgressBar({ count, target, progress, isClaimed }: ProgressBarProps) {
  const color = isClaimed ? Colors.green : Colors.yellow;
  const place = progress === 1 ? { right: 0 } : { left: `${Math.max(0, progress * 100 - 5)}%` as const };
  return (
    <View accessible role="img" aria-label={`${count} of ${target} cars`} style={styles.bar}>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${progress * 100}%`, backgroundColor: color }]} />
      </View>
      <View style={[styles.bubble, styles.target]}>
        <Text style={styles.text}>{target}</Text>
      </View>
      <View style={[styles.bubble, place, { backgroundColor: color }]}>
        <Text style={styles.text}>{count}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 36, justifyContent: 'center' },
  track: { height: 12, borderRadius: 6, overflow: 'hidden', backgroundColor: Colors.lightGray },
  fill: { height: '100%' },
  bubble: {
    position: 'absolute',
    minWidth: 36,
    height: 36,
    paddingHorizontal: 4,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  target: { right: 0, backgroundColor: Colors.lightGray },
  text: { ...Texts.label, color: Colors.black },
});
