import type { RefObject } from 'react';
import type { View } from 'react-native';

/** For what opens over the page. Phones have no focus to move; their screen readers follow `aria-hidden`. */
export const useFocusInside = (_open: boolean): RefObject<View | null> => ({ current: null });
