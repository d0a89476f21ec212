import type { SignInNews } from './otherTabs';

const KEY = 'signInChanged';

/** Says what has become of the sign-in here. The entry is only the message: none of it stays. */
export function tellOtherTabs(news: SignInNews) {
  localStorage.setItem(KEY, news);
  localStorage.removeItem(KEY);
}

/** Tells what another tab has kept with `setText`, or removed. */
export function followTexts(tell: (name: string, text: string | null) => void) {
  const hear = ({ key, newValue }: StorageEvent) => void (key && tell(key, newValue));
  addEventListener('storage', hear);
  return () => removeEventListener('storage', hear);
}

/** Unless `hear` says that it has dealt with the news, this tab starts anew: all that it shows may be another user's. */
export const followOtherTabs = (hear: (news: SignInNews) => boolean) =>
  followTexts((name, text) => {
    if (name === KEY && text && !hear(text as SignInNews)) location.reload();
  });
