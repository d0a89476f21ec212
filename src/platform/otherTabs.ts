/** Only browsers have other tabs. */
export function tellOtherTabs() {}
export const followOtherTabs = () => () => {};
export const followTexts = (_tell: (name: string, text: string | null) => void) => () => {};
