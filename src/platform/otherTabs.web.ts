const KEY = 'signInChanged';

/** Says that somebody has signed in or out here. The entry is only the message: none of it stays. */
export function tellOtherTabs() {
  localStorage.setItem(KEY, 'now');
  localStorage.removeItem(KEY);
}

/** Tells what another tab has kept with `setText`, or removed. */
export function followTexts(tell: (name: string, text: string | null) => void) {
  const hear = ({ key, newValue }: StorageEvent) => void (key && tell(key, newValue));
  addEventListener('storage', hear);
  return () => removeEventListener('storage', hear);
}

/** When another tab says so, this one starts anew: all that it shows may be another user's. */
export const followOtherTabs = () =>
  followTexts((name, text) => {
    if (name === KEY && text) location.reload();
  });
