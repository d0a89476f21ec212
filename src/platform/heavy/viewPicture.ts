import { shareAsync } from 'expo-sharing';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { openFile } from '../saveAndOpen';

const TYPE = 'image/jpeg';

/** The view as it is drawn now. The system clears the file away in time. */
async function capture(view: View, fileName: string) {
  const path = await captureRef(view, { fileName, format: 'jpg', quality: 0.9 });
  return path.startsWith('/') ? `file://${path}` : path;
}

/** Opens a picture of the view in the device's viewer, where it can be kept. */
export const savePictureOf = async (view: View, name: string) => openFile(await capture(view, name), TYPE);

export const sharePictureOf = async (view: View, name: string, title: string) =>
  shareAsync(await capture(view, name), { mimeType: TYPE, dialogTitle: title, UTI: 'public.jpeg' });
