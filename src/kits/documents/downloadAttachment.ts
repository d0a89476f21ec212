import { S3_URL } from '@/config';
import { getBlob } from '@/platform/files';
import { saveAndOpen } from '@/platform/saveAndOpen';
import { successToast } from '@/utils/toasts';
import { getUrlExtension } from '@/utils/webAddress';

const LEAVES_FOLDER = /\/(\.|%2e){2}(\/|$)/i;

/** Whatever isn't in here is opened as a picture. */
const types: Partial<Record<string, string>> = { jpg: 'image/jpeg', pdf: 'application/pdf' };

/**
 * Keeps a picture or a document that somebody else has sent, and opens it. They wrote the address too: only what the media
 * store keeps is fetched, and never opened as a page.
 */
export async function openAttachment(address: string, name = String(Date.now())) {
  const extension = getUrlExtension(address).toLowerCase();
  if (!address.startsWith(S3_URL) || LEAVES_FOLDER.test(address) || !/^[a-z\d]+$/.test(extension)) {
    throw new Error('No file of the media store');
  }
  await saveAndOpen({
    name: `${name}.${extension}`,
    type: types[extension] ?? `image/${extension}`,
    load: () => getBlob(address),
  });
}

export async function downloadAttachment(address: string) {
  await openAttachment(address);
  successToast('File downloaded successfully');
}
