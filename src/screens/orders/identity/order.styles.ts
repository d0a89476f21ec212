/*
 * Styles shared by the panels of an order's identity steps: headings, the mileage field, the row
 * of buttons and the help text.
 */
import { StyleSheet } from 'react-native';

import { heading } from '@/kits/identity/heading';
import { Colors, Fonts, Texts } from '@/theme';

/**
 * Where a theme style is spread, the properties written after it win, so their order matters. In
 * the row of buttons, flex 1 and 2 give Confirm twice the width of Back.
 */
export const styles = StyleSheet.create({
  panel: { gap: 16 },
  heading,
  wideButton: { width: '80%', alignSelf: 'center' },

  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bankTitle: { ...Texts.heading, flex: 1, color: Colors.darkText },

  label: { ...Fonts.sub2, paddingLeft: 0, color: Colors.darkText },
  reading: { marginHorizontal: 0, borderWidth: 1, borderColor: Colors.black },
  icon: { marginLeft: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  back: { flex: 1 },
  confirm: { flex: 2 },
  backButton: { backgroundColor: Colors.gray },

  help: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, padding: 12 },
  question: {
    ...Fonts.fontMedium,
    ...Fonts.sub2,
    flexShrink: 1,
    textAlign: 'center',
    color: Colors.skyBlue,
    textDecorationLine: 'underline',
  },
  answer: { ...Texts.note, padding: 8, color: Colors.darkText, textAlign: 'center' },
});
