import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

/** The page, and what its forms share. */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.homeBackground },
  /** The chat button lies over the page's end, which can be scrolled clear of it. */
  content: { flexGrow: 1, padding: 16, paddingTop: 24, gap: 20 },
  card: { padding: 20, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  title: { ...Fonts.fontSemiBold, fontSize: 24, lineHeight: 32, color: Colors.labelColor },
  text: { ...Texts.text, color: Colors.lightText },
  centred: { textAlign: 'center' },
  question: { marginTop: 12, marginBottom: 8 },
  resend: { minHeight: 20, marginTop: 16 },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 8,
  },
  box: { paddingHorizontal: 0 },
  consent: { flexDirection: 'row', alignItems: 'center' },
  consentText: { flex: 1, marginLeft: 10 },
  forgot: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.gray, textDecorationLine: 'none' },
  buttons: { marginTop: 20 },
  first: { marginTop: 20 },
  next: { marginTop: 12 },
});
