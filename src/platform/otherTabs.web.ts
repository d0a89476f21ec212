const KEY = 'signInChanged';

/** Says that somebody has signed in or out here. The entry is only the message: none of it stays. */
export function tellOtherTabs() {
  localStorage.setItem(KEY, 'now');
  localStorage.removeItem(KEY);
}

/** When another tab says so, this one starts anew: all that it shows may be another user's. */
export function followOtherTabs() {
  const startAnew = ({ key, newValue }: StorageEvent) => {
    if (key === KEY && newValue) location.reload();
  };
  addEventListener('storage', startAnew);
  return () => removeEventListener('storage', startAnew);
}
