import { fileSize, isImageFile } from '@/platform/files';
import type { PickedFile } from '@/platform/mediaPicker';

const sizeOf = ({ uri }: PickedFile) => fileSize(uri).catch(() => Infinity);

/** Leaves out what is too large or can't be read. */
export async function smallEnough(files: PickedFile[], largest: number) {
  const sizes = await Promise.all(files.map(sizeOf));
  return files.filter((_, index) => sizes[index]! <= largest);
}

export async function areImages(files: PickedFile[]) {
  const answers = await Promise.all(files.map(({ uri }) => isImageFile(uri)));
  return answers.every(Boolean);
}
