import { StyleSheet, Text } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { cardTexts } from './cardTexts';

interface RunNumberProps {
  /** Cars outside of an event have none. */
  number?: number;
}

/** On the picture of a car in an auction event: when it comes up. */
export const RunNumber = ({ number }: RunNumberProps) =>
  number !== undefined && <Text style={styles.number}>#{number}</Text>;

const styles = StyleSheet.create({
  number: {
    ...cardTexts.fact,
    ...Fonts.fontSemiBold,
    position: 'absolute',
    left: 6,
    bottom: 6,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: Colors.labelColor,
  },
});
