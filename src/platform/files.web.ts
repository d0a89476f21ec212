/**
 * Learns all it tells about a file by fetching its address, be it a web, blob or data address:
 * `read` makes a Blob of it, and from that come the bytes, the base64 text, the type or the size.
 * A failing status throws, so `getBlob` and `uploadBody` reject, while the other readers catch it
 * and give undefined or false.
 */
async function read(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`No file at the address: ${response.status}`);
  return response.blob();
}

export async function getBlob(address: string) {
  return new Uint8Array(await (await read(address)).arrayBuffer());
}

export const uploadBody: (address: string) => Promise<XMLHttpRequestBodyInit> = read;

export async function convertImageToBase64(address: string): Promise<string | undefined> {
  try {
    const picture = await read(address);
    const reader = new FileReader();
    const dataUrl = await new Promise<string>((resolve, reject) => {
      reader.onload = () => resolve(String(reader.result));
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(picture);
    });
    // A data address looks like `data:image/png;base64,AAAA`: what follows the first comma is the
    // base64 text alone, here `AAAA`.
    return dataUrl.slice(dataUrl.indexOf(',') + 1);
  } catch (error) {
    console.warn('Error converting image to base64:', error);
  }
}

/** The browser's addresses of picked files carry no ending, but a type. */
export async function isImageFile(path: string) {
  try {
    return /^image\/(jpeg|png|gif|bmp)$/.test((await read(path)).type);
  } catch (error) {
    console.warn('Error checking if the file is an image:', error);
    return false;
  }
}

export const fileSize = (path: string): Promise<number | undefined> =>
  read(path).then(
    ({ size }) => size,
    () => undefined,
  );

/** The browser keeps a picked file's bytes as long as they have an address. */
export const removeFile = (path: string) => URL.revokeObjectURL(path);
