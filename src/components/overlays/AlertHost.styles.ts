import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  box: {
    width: '100%',
    maxWidth: 340,
    gap: 8,
    padding: 20,
    paddingBottom: 12,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.darkText },
  message: { ...Fonts.fontRegular, ...Fonts.sub, lineHeight: 22, color: Colors.lightText },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  button: {
    minHeight: 44,
    minWidth: 64,
    justifyContent: 'center',
    alignItems: 'center',
    paddingHorizontal: 12,
  },
  buttonText: { ...Fonts.fontMedium, ...Fonts.h2, color: Colors.blue },
});
