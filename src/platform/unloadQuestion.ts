/** Phones close no page but by the app's own ways, which ask by themselves. */
export const useUnloadQuestion = (_active: boolean) => {};
