/** Android and browsers show files by themselves. */
export const OpenedFile = () => null;
