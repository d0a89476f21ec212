import { S3_URL } from '@/config';
import { uploadBody } from '@/platform/files';
import type { PickedFile } from '@/platform/mediaPicker';
import { endAfterSilence } from '@/utils/silence';
import { isValidURL } from '@/utils/webAddress';

import { ApiError, required } from './errors';
import { text } from './fields';
import { holdSender } from './lostAnswer';
import { api } from './request';

interface Upload {
  /** The place in the media store; never begins with "/". */
  key: string;
  /** The MIME type. */
  type: string;
  /** A local address or a data address. */
  uri: string;
}

/** `fetch` doesn't tell how far an upload has come, and on a slow line one may take minutes. */
const put = (address: string, type: string, body: XMLHttpRequestBodyInit) =>
  endAfterSilence(
    (signal, heard) =>
      new Promise<number>((resolve, reject) => {
        const request = new XMLHttpRequest();
        request.open('PUT', address);
        request.setRequestHeader('Content-Type', type);
        request.upload.onprogress = heard;
        request.onload = () => resolve(request.status);
        request.onerror = () => reject(new ApiError('no answer'));
        signal.addEventListener('abort', () => request.abort());
        request.send(body);
      }),
  );

/**
 * Gives the place where the file now is, which the server may have chosen itself; nothing when the media store refuses it.
 * Fails when the file can't be read or the server gives no address for it, and once the user has gone: what the file belongs
 * to is sent next.
 */
async function store({ key, type, uri }: Upload) {
  const checkSender = holdSender();
  const body = await uploadBody(uri);
  const place = { Key: key, ContentType: type };
  const { uploadURL, Key } = await api.post('media/presigned', place);
  try {
    const status = await put(required(text(uploadURL)), type, body);
    const taken = status >= 200 && status < 300;
    if (!taken) console.warn(`PUT to the media store: ${status}`);
    return taken ? text(Key) || key : undefined;
  } catch {
    console.warn('PUT to the media store: no answer');
    return undefined;
  } finally {
    checkSender();
  }
}

/** Puts a file into the media store and gives its place there, which may be another than the one asked for. */
export async function uploadForKey(upload: Upload) {
  const key = await store(upload);
  if (!key) throw new ApiError('The media store has not taken the file');
  return key;
}

/** The same, but gives its address. */
export const uploadFile = async (upload: Upload) => S3_URL + (await uploadForKey(upload));

/**
 * For a form that may have to be sent again: a file that the media store has already keeps its address. `what` tells the
 * files apart, where the same one is uploaded for two purposes.
 */
export function uploadsOnce() {
  const addresses = new Map<string, string>();
  return async (upload: Upload, what = upload.uri) => {
    const address = addresses.get(what) ?? (await uploadFile(upload));
    addresses.set(what, address);
    return address;
  };
}

/**
 * Uploads picked files one after another and gives their addresses. A file that the media store refuses is left out;
 * any other failure ends the batch. `onUploaded` hears of each file at once, so that none has to be sent again.
 */
export async function uploadBatch(
  files: readonly PickedFile[],
  keyFor: (fileName: string) => string,
  onUploaded?: (file: PickedFile, url: string) => void,
) {
  const uploaded: string[] = [];
  for (const file of files) {
    const { name, type, uri } = file;
    const key = await store({ key: keyFor(name), type, uri });
    if (!key) continue;
    uploaded.push(S3_URL + key);
    onUploaded?.(file, S3_URL + key);
  }
  return uploaded;
}

/** The address of a stored picture or video: some records hold the bare key. */
export const mediaUrl = (stored: string) => (isValidURL(stored) ? stored : S3_URL + stored);
