/** Only browsers load the app piece by piece. */
export const loadSharedCodeLater = () => {};
