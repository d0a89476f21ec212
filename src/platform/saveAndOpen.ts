import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { Platform } from 'react-native';

export interface SavedFile {
  /** A plain file name. */
  name: string;
  type: string;
  load: () => Promise<Uint8Array<ArrayBuffer>>;
}

const FLAG_GRANT_READ_URI_PERMISSION = 1;

/** Other apps reach the file by its content address only; a device without a viewer for it offers to send it on. */
export async function openFile(address: string, type: string) {
  const file = new File(address);
  if (Platform.OS === 'android') {
    try {
      const options = { data: file.contentUri, type, flags: FLAG_GRANT_READ_URI_PERMISSION };
      await startActivityAsync('android.intent.action.VIEW', options);
      return;
    } catch (error) {
      console.warn('No viewer for the file:', error);
    }
  }
  await shareAsync(file.uri, { mimeType: type });
}

/** Keeps a file on the device and opens it there. Ends when it is kept; the viewer isn't waited for. */
export async function saveAndOpen({ name, type, load }: SavedFile) {
  const bytes = await load();
  const folder = new Directory(Paths.document, 'vantrel');
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, name);
  file.create({ overwrite: true });
  file.write(bytes);
  openFile(file.uri, type).catch(console.warn);
}
