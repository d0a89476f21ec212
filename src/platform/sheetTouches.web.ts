import { useEffect, useEffectEvent, useRef } from 'react';

import type { SheetTouches } from './sheetTouches';

/** Keeps a browser from scrolling with a finger that moves the sheet: it would then tell no more of that finger. */
export function useSheetTouches({ pulls, onFurther }: SheetTouches) {
  const contents = useRef<HTMLElement>(null);
  const isTaken = useEffectEvent(pulls);
  const goFurther = useEffectEvent(onFurther);

  useEffect(() => {
    const element = contents.current!;
    let taken = false;
    const begin = () => {
      taken = false;
    };
    const move = (event: TouchEvent) => {
      taken = taken || isTaken(event.touches[0]!);
      if (taken && event.cancelable) event.preventDefault();
    };
    const wheel = ({ deltaY }: WheelEvent) => deltaY > 0 && goFurther();
    // Browsers scroll to what the keyboard's focus comes to, even where nobody else may scroll.
    const scroll = ({ target }: Event) => {
      const isFurther = target instanceof Element && target.scrollTop > 0;
      if (isFurther && element.querySelector(':focus-visible')) goFurther();
    };
    element.addEventListener('touchstart', begin, { passive: true });
    element.addEventListener('touchmove', move, { passive: false });
    element.addEventListener('wheel', wheel, { passive: true });
    element.addEventListener('scroll', scroll, { capture: true, passive: true });
    return () => {
      element.removeEventListener('touchstart', begin);
      element.removeEventListener('touchmove', move);
      element.removeEventListener('wheel', wheel);
      element.removeEventListener('scroll', scroll, { capture: true });
    };
  }, []);
  return contents;
}
