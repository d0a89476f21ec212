import type { TextStyle, ViewStyle } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

/** The white block that some of the page's sections stand on. */
export const block: ViewStyle = {
  width: '95%',
  alignSelf: 'center',
  borderRadius: 12,
  backgroundColor: Colors.white,
  ...Shadows.card,
};

/** Below the picture of a tile. */
export const tileLabel: TextStyle = {
  ...Texts.caption,
  ...Fonts.fontMedium,
  textAlign: 'center',
  color: Colors.darkText,
};
