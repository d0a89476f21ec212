import { useEffect, useRef } from 'react';

/** Takes the focus into what has opened, and back to where it was once that has closed. The element needs a `tabIndex`. */
export function useFocusInside(open: boolean) {
  const element = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!open) return;
    const before = document.activeElement;
    element.current?.focus();
    return () => {
      if (before instanceof HTMLElement) before.focus();
    };
  }, [open]);
  return element;
}
