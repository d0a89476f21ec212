import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** A JPEG copy, scaled until its shorter side has this length. Gives the copy's address. */
export async function resizeImage(uri: string, shorterSide: number) {
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const size = original.width < original.height ? { width: shorterSide } : { height: shorterSide };
  const scaled = await ImageManipulator.manipulate(original).resize(size).renderAsync();
  const { uri: copy } = await scaled.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  return copy;
}
