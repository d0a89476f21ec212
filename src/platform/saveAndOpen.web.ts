import type { SavedFile } from './saveAndOpen';

/** A browser allows a new tab only within the press, so it opens empty and gets the file when that has come. */
export async function saveAndOpen({ name, type, load }: SavedFile) {
  const tab = window.open('', '_blank');
  try {
    const address = URL.createObjectURL(new Blob([await load()], { type }));
    if (tab) tab.location.href = address;
    else download(address, name);
  } catch (error) {
    tab?.close();
    throw error;
  }
}

export function download(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}
