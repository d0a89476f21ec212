import type { ViewStyle } from 'react-native';

import { Colors, Shadows } from '@/theme';

/** The white block that some of the page's sections stand on. */
export const block: ViewStyle = {
  width: '95%',
  alignSelf: 'center',
  borderRadius: 12,
  backgroundColor: Colors.white,
  ...Shadows.card,
};
