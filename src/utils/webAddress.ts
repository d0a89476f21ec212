/** Tells a stored address from a bare key of the media store. */
export const isValidURL = (text: string) => /https?:\/\/\S/.test(text);

export function getUrlExtension(address: string) {
  const path = address.replace(/[#?].*$/s, '');
  return path.slice(path.lastIndexOf('.') + 1).trim();
}

export const fileNameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);
