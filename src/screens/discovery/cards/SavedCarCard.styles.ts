/*
 * Lays out a saved entry as a row: the picture takes 42% of the width, rounded on its outer side
 * only, and the texts fill the rest.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  row: { minHeight: 90, flexDirection: 'row' },
  carRow: { minHeight: 150 },
  picture: { width: '42%', aspectRatio: 'auto', borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4, padding: 8 },
  /** The share button stands in the lower corner. */
  seller: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, minHeight: 20, marginRight: 28 },
});
