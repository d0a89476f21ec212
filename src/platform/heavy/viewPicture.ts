import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { getBlob } from '../files';
import { saveAndOpen, shareFile } from '../saveAndOpen';

const TYPE = 'image/jpeg';

/** The title of a car may be empty, which Android refuses, or hold a slash, which leads to a folder that isn't there. */
const fileNameFor = (title: string) => `Vantrel ${title}`.replace(/[/\\]/g, '-');

/** The view as it is drawn now. The system clears the file away in time. */
async function capture(view: View, name: string) {
  const path = await captureRef(view, { fileName: fileNameFor(name), format: 'jpg', quality: 0.9 });
  return path.startsWith('/') ? `file://${path}` : path;
}

/** Keeps a picture of the view on the device, and opens it there. */
export async function savePictureOf(view: View, name: string) {
  const picture = await capture(view, name);
  await saveAndOpen({ name: `${fileNameFor(name)}.jpg`, type: TYPE, load: () => getBlob(picture) });
}

export const sharePictureOf = async (view: View, name: string, title: string) =>
  shareFile(await capture(view, name), TYPE, title);
