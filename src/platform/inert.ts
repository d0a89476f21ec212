import type { Ref } from 'react';
import type { View } from 'react-native';

/** Given as the ref of a view, keeps a browser's focus out of it. Elsewhere `aria-hidden` is enough. */
export const inert: Ref<View> = null;
