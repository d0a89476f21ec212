import { S3_URL } from '@/config';
import { successToast } from '@/components/overlays/toasts';
import { getBlob } from '@/platform/files';
import { saveAndOpen } from '@/platform/saveAndOpen';
import { getUrlExtension } from '@/utils/webAddress';

/** A folder for each picture: two of them may have the same name, which is all that the chat shows of them. */
export const pictureKey = (threadId: string, fileName: string) =>
  `Offer/${threadId}/${Date.now()}/${fileName.replace(/[^\w.-]+/g, '-')}`;

const LEAVES_FOLDER = /\/(\.|%2e){2}(\/|$)/i;

/** The other side wrote the address: only what the media store keeps is fetched, and opened as a picture, never as a page. */
export async function downloadAttachment(address: string) {
  const extension = getUrlExtension(address).toLowerCase();
  if (!address.startsWith(S3_URL) || LEAVES_FOLDER.test(address) || !/^[a-z\d]+$/.test(extension)) {
    throw new Error('No file of the media store');
  }
  await saveAndOpen({
    name: `${Date.now()}.${extension}`,
    type: `image/${extension === 'jpg' ? 'jpeg' : extension}`,
    load: () => getBlob(address),
  });
  successToast('File downloaded successfully');
}
