import type { SignInNews } from './otherTabs';
import { leaveUnasked } from './unloadQuestion.web';

const KEY = 'signInChanged';

/** Says what has become of the sign-in here. The entry is only the message: none of it stays. */
export function tellOtherTabs(news: SignInNews) {
  localStorage.setItem(KEY, news);
  localStorage.removeItem(KEY);
}

/** Unless `hear` says that it has dealt with the news, this tab starts anew: all that it shows may be another user's. */
export function followOtherTabs(hear: (news: SignInNews) => boolean) {
  const follow = ({ key, newValue }: StorageEvent) => {
    if (key === KEY && newValue && !hear(newValue as SignInNews)) leaveUnasked(() => location.reload());
  };
  addEventListener('storage', follow);
  return () => removeEventListener('storage', follow);
}
