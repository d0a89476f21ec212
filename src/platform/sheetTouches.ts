import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface SheetTouches {
  /** Whether a finger that has come here moves the sheet, not its contents. */
  pulls: (touch: { pageX: number; pageY: number }) => boolean;
  /** A mouse wheel or the keyboard's focus goes for what is further down. */
  onFurther: () => void;
}

/** The ref of a sheet's contents. Phones leave them alone by themselves while a finger moves the sheet. */
export const useSheetTouches = (_touches: SheetTouches): RefObject<View | null> => ({ current: null });
