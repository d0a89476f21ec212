import { ImageManipulator, SaveFormat, type ImageRef } from 'expo-image-manipulator';

/** Each step holds the whole photo, tens of megabytes, for as long as nobody lets go of it. */
async function render(source: string | ImageRef, size?: { width: number } | { height: number }) {
  const step = ImageManipulator.manipulate(source);
  if (size) step.resize(size);
  try {
    return await step.renderAsync();
  } finally {
    step.release();
  }
}

/** A JPEG copy, scaled until its shorter side has this length. Gives the copy's address. */
export async function resizeImage(uri: string, shorterSide: number) {
  const original = await render(uri);
  const size = original.width < original.height ? { width: shorterSide } : { height: shorterSide };
  const scaled = await render(original, size);
  const { uri: copy } = await scaled.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  scaled.release();
  original.release();
  return copy;
}
