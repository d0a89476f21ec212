import { useEffect, useRef } from 'react';

/** Also on what takes no focus by itself: a place to go on from, which needs no frame. */
export function focusOn(element: Element) {
  if (!(element instanceof HTMLElement)) return;
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}

/** Takes the focus into what has opened, and back to where it was once that has closed. */
export function useFocusInside(open: boolean) {
  const element = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!open) return;
    const before = document.activeElement;
    if (element.current) focusOn(element.current);
    return () => {
      if (before instanceof HTMLElement) before.focus();
    };
  }, [open]);
  return element;
}
