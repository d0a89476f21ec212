import { S3_URL } from '@/config';
import { getBlob } from '@/platform/files';
import type { PickedFile } from '@/platform/mediaPicker';
import { isValidURL } from '@/utils/webAddress';

import { ApiError } from './errors';
import { api } from './request';

interface Upload {
  /** The place in the media store; never begins with "/". */
  key: string;
  /** The MIME type. */
  type: string;
  /** A local address or a data address. */
  uri: string;
}

/** Fails when the file can't be read or the server gives no address for it; false when the media store refuses it. */
async function store({ key, type, uri }: Upload) {
  const body = await getBlob(uri);
  const { uploadURL } = await api.post<{ uploadURL: string }>('media/presigned', {
    Key: key,
    ContentType: type,
  });
  try {
    const { ok, status } = await fetch(uploadURL, { method: 'PUT', headers: { 'Content-Type': type }, body });
    if (!ok) console.warn(`PUT to the media store: ${status}`);
    return ok;
  } catch {
    console.warn('PUT to the media store: no answer');
    return false;
  }
}

/** Puts a file into the media store and gives its address there. */
export async function uploadFile(upload: Upload) {
  if (!(await store(upload))) throw new ApiError('The media store has not taken the file');
  return S3_URL + upload.key;
}

/**
 * Uploads picked files one after another and gives their addresses. A file that the media store refuses is left out;
 * any other failure ends the batch.
 */
export async function uploadBatch(files: readonly PickedFile[], keyFor: (fileName: string) => string) {
  const uploaded: string[] = [];
  for (const { name, type, uri } of files) {
    const key = keyFor(name);
    if (await store({ key, type, uri })) uploaded.push(S3_URL + key);
  }
  return uploaded;
}

/** The address of a stored picture or video: some records hold the bare key. */
export const mediaUrl = (stored: string) => (isValidURL(stored) ? stored : S3_URL + stored);
