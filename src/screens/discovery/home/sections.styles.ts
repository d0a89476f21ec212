import type { TextStyle, ViewStyle } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

/** What the page's sections have in common. */
export const block: ViewStyle = {
  width: '95%',
  alignSelf: 'center',
  borderRadius: 12,
  backgroundColor: Colors.white,
  ...Shadows.card,
};
export const sectionTitle: TextStyle = { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor };
