/** Only browsers have other tabs. */
export function tellOtherTabs() {}
export const followOtherTabs = () => () => {};
