/*
 * Lays out a make as a name that fills the row beside a square arrow, with its models indented
 * below, two to a row.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  make: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, paddingHorizontal: 0 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  models: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 20 },
  model: { width: '50%', paddingHorizontal: 0 },
});
