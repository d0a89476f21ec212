import html2canvas from 'html2canvas';
import type { View } from 'react-native';

import { download } from '../saveAndOpen.web';

/** The package stretches each picture to its box. In the copy that it draws, the boxes get the pictures' shapes. */
function keepShapes(element: HTMLElement, copy: HTMLElement) {
  const copies = copy.querySelectorAll('img');
  element.querySelectorAll('img').forEach((picture, index) => {
    const { clientWidth, clientHeight, naturalWidth, naturalHeight } = picture;
    const fit = getComputedStyle(picture).objectFit;
    const box = copies[index];
    if (!box || !naturalWidth || (fit !== 'contain' && fit !== 'cover')) return;
    const scales = [clientWidth / naturalWidth, clientHeight / naturalHeight];
    const scale = fit === 'contain' ? Math.min(...scales) : Math.max(...scales);
    const [width, height] = [naturalWidth * scale, naturalHeight * scale];
    Object.assign(box.style, {
      inset: 'auto',
      left: `${(clientWidth - width) / 2}px`,
      top: `${(clientHeight - height) / 2}px`,
      width: `${width}px`,
      height: `${height}px`,
    });
  });
}

async function capture(view: View, name: string) {
  // In a browser a view is its element.
  const element = view as unknown as HTMLElement;
  const onclone = (page: Document, copy: HTMLElement) => {
    // Safari's engine has the copy's overlay slide in again, and the package measures on its way.
    page.head.insertAdjacentHTML('beforeend', '<style>* { animation: none !important }</style>');
    keepShapes(element, copy);
  };
  const canvas = await html2canvas(element, { useCORS: true, logging: false, onclone });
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
