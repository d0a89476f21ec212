const KEY = 'signInChanged';

/** Says that somebody has signed in or out here. */
export const tellOtherTabs = () => localStorage.setItem(KEY, String(Date.now()));

/** When another tab says so, this one starts anew: all that it shows may be another user's. */
export function followOtherTabs() {
  const startAnew = ({ key }: StorageEvent) => {
    if (key === KEY) location.reload();
  };
  addEventListener('storage', startAnew);
  return () => removeEventListener('storage', startAnew);
}
