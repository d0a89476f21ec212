/** Tells that another screen is on view. Phones lead their screen readers there themselves. */
export const showScreen = (_key?: string, _title?: string) => {};
