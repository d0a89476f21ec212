import { StyleSheet } from 'react-native';

import { Colors, Fonts, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { padding: 16, gap: 20 },
  fields: { gap: 14 },
  colours: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  colour: { width: '33.33%', alignItems: 'center', gap: 6 },
  colourName: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.darkText },
  chosen: { position: 'absolute', top: 20, borderRadius: 15, backgroundColor: Colors.white },
  hint: { ...Texts.text, marginBottom: 8, color: Colors.lightText },
  feature: { minHeight: 44 },
});
