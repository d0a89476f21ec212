import type { ViewStyle } from 'react-native';

const shadow = (boxShadow: string): ViewStyle => ({ boxShadow });

/** How high something stands above the page. */
export const Shadows = {
  card: shadow('0 1px 3px rgba(0, 0, 0, 0.22)'),
  floating: shadow('0 2px 6px rgba(0, 0, 0, 0.3)'),
  dialog: shadow('0 8px 24px rgba(0, 0, 0, 0.45)'),
};
