import { File, Paths } from 'expo-file-system';

import { fileNameOf, getUrlExtension } from '@/utils/webAddress';

/** The bytes behind a local or a web address, or inside a data address. */
export async function getBlob(address: string): Promise<Uint8Array<ArrayBuffer>> {
  if (address.startsWith('data:')) {
    const text = atob(address.slice(address.indexOf(',') + 1));
    return Uint8Array.from(text, (character) => character.charCodeAt(0));
  }
  if (!address.startsWith('http')) return new File(address).bytes();
  const response = await fetch(address);
  if (!response.ok) throw new Error(`No file at the address: ${response.status}`);
  return new Uint8Array(await response.arrayBuffer());
}

/** What an upload sends: the system reads a file by itself, so that its bytes never pass through the app. */
export async function uploadBody(address: string): Promise<XMLHttpRequestBodyInit> {
  if (address.startsWith('data:')) return getBlob(address);
  // iOS would keep silent about it.
  if (!new File(address).exists) throw new Error('The file to be uploaded has gone');
  return { uri: address } as unknown as Blob;
}

/** Android takes an address to download with a blank or a letter beyond ASCII for a mistake. */
const encoded = (address: string) => address.replace(/[^!-~]+/g, encodeURIComponent);

/** Copies a picture of the web into the cache, which the system clears in time; nothing when it can't be had. */
export async function keepPicture(address: string, name: string): Promise<string | undefined> {
  try {
    return (await File.downloadFileAsync(encoded(address), new File(Paths.cache, name))).uri;
  } catch (error) {
    console.warn('Error downloading a picture:', error);
  }
}

/** A picture of the web or of the device as base64 text; nothing when it can't be had. */
export async function convertImageToBase64(address: string): Promise<string | undefined> {
  const file = new File(Paths.cache, `${Date.now()}.picture`);
  try {
    if (!address.startsWith('http')) return await new File(address).base64();
    await File.downloadFileAsync(encoded(address), file);
    return await file.base64();
  } catch (error) {
    console.warn('Error converting image to base64:', error);
  } finally {
    if (file.exists) file.delete();
  }
}

export async function isImageFile(path: string) {
  try {
    const { exists, isDirectory } = Paths.info(path);
    if (!exists) throw new Error('There is no such file');
    return !isDirectory && /^(jpe?g|png|gif|bmp)$/i.test(getUrlExtension(fileNameOf(path)));
  } catch (error) {
    console.warn('Error checking if the file is an image:', error);
    return false;
  }
}

/** In bytes; nothing when the file can't be read. */
export async function fileSize(path: string) {
  const file = new File(path);
  return file.exists ? file.size : undefined;
}

/** For what must not stay on the device; a file that is gone already is fine. */
export function removeFile(path: string) {
  try {
    const file = new File(path);
    if (file.exists) file.delete();
  } catch (error) {
    console.warn('Error removing a file:', error);
  }
}
