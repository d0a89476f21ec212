/** Phones have their settings outside the app, which hears of it when the user comes back. */
export const onLocationSetting = (_changed: () => void) => () => {};
