/** What one tab has done to the sign-in of all. */
export type SignInNews = 'signed in' | 'signed out' | 'ended';

/** Only browsers have other tabs. */
export function tellOtherTabs(_news: SignInNews) {}
export const followOtherTabs = (_hear: (news: SignInNews) => boolean) => () => {};
