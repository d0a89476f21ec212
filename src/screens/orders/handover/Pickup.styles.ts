import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  panel: { gap: 16 },
  heading: { ...Texts.heading, color: Colors.labelColor },
  text: { ...Texts.text, flexShrink: 1, color: Colors.darkText },
  // One below the other where the date would not fit its box.
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  picker: { minWidth: 132 },
  proposal: { gap: 8, padding: 12, borderRadius: 10, backgroundColor: Colors.lightBackground },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },

  label: { ...Fonts.sub2, paddingLeft: 0, color: Colors.darkText },
  field: { marginHorizontal: 0 },
  icon: { marginLeft: 12 },
  code: { ...Fonts.fontBold, letterSpacing: 4 },
});
