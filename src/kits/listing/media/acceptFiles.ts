import { fileSize, isImageFile } from '@/platform/files';
import type { PickedFile } from '@/platform/mediaPicker';

const LARGEST = 10 * 1024 * 1024;

async function isSmallEnough({ uri }: PickedFile) {
  const size = await fileSize(uri).catch(() => undefined);
  return size !== undefined && size <= LARGEST;
}

/** Leaves out what is too large or can't be read. */
export async function smallEnough(files: PickedFile[]) {
  const fits = await Promise.all(files.map(isSmallEnough));
  return files.filter((_, index) => fits[index]);
}

export async function areImages(files: PickedFile[]) {
  const answers = await Promise.all(files.map(({ uri }) => isImageFile(uri)));
  return answers.every(Boolean);
}
