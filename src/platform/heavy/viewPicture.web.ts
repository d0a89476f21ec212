import html2canvas from 'html2canvas';
import type { View } from 'react-native';

import { download } from '../saveAndOpen.web';

async function capture(view: View, name: string) {
  // In a browser a view is its element.
  const canvas = await html2canvas(view as unknown as HTMLElement, { useCORS: true, logging: false });
  const picture = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', 0.9));
  if (!picture) throw new Error('The picture is empty');
  return new File([picture], `${name}.jpg`, { type: picture.type });
}

const save = (file: File) => download(URL.createObjectURL(file), file.name);

export const savePictureOf = async (view: View, name: string) => save(await capture(view, name));

/** Desktop browsers often can't share files: there it is saved. */
export async function sharePictureOf(view: View, name: string, title: string) {
  const file = await capture(view, name);
  const shared = { title, files: [file] };
  if (!navigator.canShare?.(shared)) return save(file);
  try {
    await navigator.share(shared);
  } catch (error) {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  }
}
