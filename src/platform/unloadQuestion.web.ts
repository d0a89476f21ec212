import { useEffect } from 'react';

let isAgreed = false;
const ask = (event: Event) => {
  if (!isAgreed) event.preventDefault();
};

/** While `active`, the browser asks before the page is closed, loaded again or left by a Back that never reaches the app. */
export function useUnloadQuestion(active: boolean) {
  useEffect(() => {
    if (!active) return;
    addEventListener('beforeunload', ask);
    return () => removeEventListener('beforeunload', ask);
  }, [active]);
}

/** For what nobody need be asked about. A call or a mail counts as leaving, too: in Safari only a moment later. */
export function leaveUnasked(leave: () => void) {
  isAgreed = true;
  leave();
  setTimeout(() => {
    isAgreed = false;
  }, 1000);
}
