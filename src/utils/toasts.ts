export interface Toast {
  type: 'success' | 'error';
  text1: string;
  text2?: string;
}

let latest: Toast | undefined;
const listeners = new Set<() => void>();

function say(toast: Toast) {
  latest = toast;
  listeners.forEach((listener) => listener());
}

/** What is said to the user, from wherever. `components/overlays/ToastHost` draws it as a banner. */
export const successToast = (text1: string, text2?: string) => say({ type: 'success', text1, text2 });
export const errorToast = (text1: string, text2?: string) => say({ type: 'error', text1, text2 });

export const latestToast = () => latest;
export function onToast(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
