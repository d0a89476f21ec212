import type { TextStyle } from 'react-native';

import { Colors, Fonts } from '@/theme';

/** Above a step of the check or of an order. */
export const heading: TextStyle = {
  ...Fonts.fontSemiBold,
  ...Fonts.h3,
  lineHeight: 26,
  color: Colors.labelColor,
  textAlign: 'center',
};
