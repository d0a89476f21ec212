import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 12, padding: 24 },
  picture: { width: 200, height: 160 },
  text: { ...Fonts.fontMedium, ...Fonts.sub, lineHeight: 22, textAlign: 'center', color: Colors.lightText },
});
