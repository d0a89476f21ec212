import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  calendar: { paddingTop: 8, paddingHorizontal: 12, backgroundColor: Colors.white, ...Shadows.card },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  side: { width: 36 },
  today: { width: 76 },
  month: { ...Texts.heading, flex: 1, textAlign: 'center', color: Colors.labelColor },
  // Its own height: the list below takes what is left.
  weeks: { paddingTop: 4 },
  week: { flexDirection: 'row', alignItems: 'center' },
  number: { ...Texts.fine, width: 24, color: Colors.lightText },
  weekday: { ...Texts.fine, flex: 1, textAlign: 'center', color: Colors.lightText },
  days: { flex: 1, flexDirection: 'row' },
  day: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  chosen: { backgroundColor: Colors.primary_Color },
  date: { ...Texts.text, color: Colors.darkText },
  faint: { color: Colors.darkGrey },
  chosenDate: { ...Fonts.fontSemiBold, color: Colors.white },
  knob: { alignItems: 'center', justifyContent: 'center', height: 32 },
});
