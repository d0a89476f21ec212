import TextRecognition from '@react-native-ml-kit/text-recognition';

/** The blocks of text in a picture on the device, in the order in which the reader finds them. */
export async function readText(picture: string) {
  return (await TextRecognition.recognize(picture)).blocks.map(({ text }) => text);
}

/** Whoever closes the reader frees its memory. Phones do so themselves. */
export const closeTextReader = () => {};
