import type { Ref } from 'react';
import type { View } from 'react-native';

/** The ref of a row of a sideways list: while it's scrolled out of view, a browser's focus passes it by. */
export const inertOffView: Ref<View> = null;

/** The ref of a view that is out of sight: keeps a browser's focus out of it. Elsewhere `aria-hidden` is enough. */
export const inertWhile = (_hidden: boolean): Ref<View> => null;
