import type { TextStyle } from 'react-native';

import { Colors, Texts } from '@/theme';

/** Above a step of the check or of an order. */
export const heading: TextStyle = { ...Texts.title, color: Colors.labelColor, textAlign: 'center' };
