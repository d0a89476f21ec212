/** A folder for each picture: two of them may have the same name, which is all that the chat shows of them. */
export const pictureKey = (threadId: string, fileName: string) =>
  `Offer/${threadId}/${Date.now()}/${fileName.replace(/[^\w.-]+/g, '-')}`;
