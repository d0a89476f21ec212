import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';

import { showFile } from './openedFile';

export interface SavedFile {
  /** A plain file name. */
  name: string;
  type: string;
  load: () => Promise<Uint8Array<ArrayBuffer>>;
}

const FOLDER = 'vantrel';
const SHARED_DOCUMENTS = 'file:///sdcard/Documents';
const FLAG_GRANT_READ_URI_PERMISSION = 1;

/** What a web frame draws without running anything that may be in it. */
const isDrawn = /^(application\/pdf|image\/(jpeg|png|gif|webp))$/;

/** Offers a file to the apps that can send or keep it; the title is what Android calls the offer. */
export const shareFile = (address: string, type: string, title?: string) =>
  shareAsync(address, { mimeType: type, dialogTitle: title });

/** Ends when the user comes back from another app that shows it. What nothing can show is offered to be sent on. */
async function openFile(file: File, type: string) {
  if (Platform.OS === 'android') {
    try {
      // Other apps reach the file by its content address only.
      const options = { data: file.contentUri, type, flags: FLAG_GRANT_READ_URI_PERMISSION };
      await startActivityAsync('android.intent.action.VIEW', options);
      return;
    } catch (error) {
      console.warn('No viewer for the file:', error);
    }
  } else if (isDrawn.test(type)) {
    showFile({ address: file.uri, type });
    return;
  }
  await shareFile(file.uri, type);
}

/**
 * Android's people look for what they have downloaded where all apps put it. If nothing can be written there, the file in
 * the app's own folder is enough to open it.
 */
function copyToDocuments(name: string, type: string, bytes: Uint8Array<ArrayBuffer>) {
  try {
    // The package looks whether it may write by what is there already: a folder, but no new file.
    const folder = new Directory(SHARED_DOCUMENTS, FOLDER);
    if (!folder.exists) new Directory(SHARED_DOCUMENTS).createDirectory(FOLDER);
    const isTaken = new File(folder, name).exists;
    folder.createFile(isTaken ? `${Date.now()}-${name}` : name, type).write(bytes);
  } catch (error) {
    console.warn('No copy of the file in "Documents":', error);
  }
}

/** Keeps a file on the device and opens it there. Ends when it is kept; the viewer isn't waited for. */
export async function saveAndOpen({ name, type, load }: SavedFile) {
  const bytes = await load();
  const folder = new Directory(Paths.document, FOLDER);
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, name);
  file.create({ overwrite: true });
  file.write(bytes);
  if (Platform.OS === 'android') copyToDocuments(name, type, bytes);
  openFile(file, type).catch(console.warn);
}
