import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

/** The button's looks, and the pictures that the identity and order panels show beside it. */
export const UIButtonStyles = StyleSheet.create({
  container: {
    width: '100%',
    overflow: 'hidden',
    backgroundColor: Colors.primary_Color,
  },
  // A second line makes them higher.
  small: { minHeight: 36, borderRadius: 5 },
  medium: { minHeight: 44, borderRadius: 5 },
  large: { minHeight: 48, borderRadius: 10 },
  secondary: { backgroundColor: Colors.orange },
  outline: { backgroundColor: Colors.white, borderWidth: 1.5, borderColor: Colors.labelColor },
  danger: { backgroundColor: Colors.lightRed },
  success: { backgroundColor: Colors.green },
  disabled: { opacity: 0.5 },
  pale: { backgroundColor: '#FCD299' },
  button: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 5,
  },
  pressed: { opacity: 0.7 },
  title: {
    ...Fonts.fontSemiBold,
    ...Fonts.h2,
    lineHeight: 20,
    flexShrink: 1,
    textAlign: 'center',
    color: Colors.white,
  },
  smallTitle: { ...Fonts.sub2, lineHeight: 18 },
  outlineTitle: { color: Colors.black },
  paleTitle: { color: Colors.labelColor },

  image: { width: '100%', height: 120, resizeMode: 'cover', alignSelf: 'center' },
  imgBox: {
    width: '90%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  selfieImg: { width: '100%', height: 250, resizeMode: 'cover' },
  imgText: { ...Fonts.fontSemiBold, fontSize: 14, color: Colors.labelColor, textAlign: 'center' },
});
