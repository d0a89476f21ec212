import * as ImagePicker from 'expo-image-picker';
import { Linking } from 'react-native';

import { permissionErrors } from '@/utils/permissionErrors';
import { fileNameOf } from '@/utils/webAddress';

import { systemAlert } from './systemAlert';

export interface PickedFile {
  /** The local address. */
  uri: string;
  name: string;
  /** The MIME type. */
  type: string;
  size?: number;
}

interface PickOptions {
  media?: 'images' | 'videos';
  /** Lets the user cut a single photo to size. */
  crop?: boolean;
}

const fallbackTypes = { images: 'image/jpeg', videos: 'video/mp4' };

/** Names become part of web addresses, where these signs mean something. */
const safeName = (name: string) => name.replace(/[#?%/\\]/g, '-');

const read = ({ assets }: ImagePicker.ImagePickerResult, media: 'images' | 'videos'): PickedFile[] =>
  (assets ?? []).map(({ uri, fileName, mimeType, fileSize }) => ({
    uri,
    // The browser's address of a file ends in no name; elsewhere the copy's own name has the right ending.
    name: safeName(uri.startsWith('blob:') && fileName ? fileName : fileNameOf(uri)),
    type: mimeType ?? fallbackTypes[media],
    size: fileSize,
  }));

/** A browser's dialog also offers files that are neither pictures nor videos, and one of them fails the whole choice. */
export const isNoMedia = (error: unknown) => /unsupported file type/i.test(String(error));

/** What the user chose from the library, in that order; nothing when they backed out. */
export async function pickFromLibrary({
  media = 'images',
  crop = false,
  many = false,
}: PickOptions & { many?: boolean } = {}) {
  const picked = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: media,
    allowsEditing: crop,
    allowsMultipleSelection: many,
    orderedSelection: true,
    // Photos in Apple's own format come as JPEG.
    preferredAssetRepresentationMode: ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  return read(picked, media);
}

/** The system asks until it's refused for good: from then on, only its settings lead to the camera. */
async function mayUseCamera() {
  const { canAskAgain } = await ImagePicker.getCameraPermissionsAsync();
  const { granted } = await ImagePicker.requestCameraPermissionsAsync();
  if (granted || canAskAgain) return granted;
  const { message } = permissionErrors.CAMERA_NOT_ENABLED;
  const answer = await systemAlert('Allow Access', message, ['Cancel', 'Turn on']);
  if (answer === 'Turn on') await Linking.openSettings();
  return false;
}

/** The photo or video that the user took; nothing when they backed out. */
export async function takeWithCamera({
  media = 'images',
  crop = false,
  front = false,
}: PickOptions & { front?: boolean } = {}) {
  if (!(await mayUseCamera())) throw new Error('The camera permission is missing');
  const taken = await ImagePicker.launchCameraAsync({
    mediaTypes: media,
    allowsEditing: crop,
    cameraType: front ? ImagePicker.CameraType.front : ImagePicker.CameraType.back,
  });
  return read(taken, media)[0];
}
