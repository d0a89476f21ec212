import { Alert, Linking } from 'react-native';

import { pickedMeanwhile, pickFromLibrary, takeWithCamera } from './mediaPicker';

const mockKept: unknown[] = [];
const mockCamera = { granted: false, canAskAgain: true };
jest.mock('expo-image-picker', () => ({
  getPendingResultAsync: async () => mockKept.shift() ?? null,
  launchImageLibraryAsync: async () => ({ canceled: true, assets: null }),
  UIImagePickerPreferredAssetRepresentationMode: {},
  getCameraPermissionsAsync: async () => ({ ...mockCamera }),
  // The user says no, and the system won't ask again.
  requestCameraPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
}));

test('whoever has refused the camera for good is led to the settings, but not right after saying no', async () => {
  const open = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.at(-1)?.onPress?.());
  await expect(takeWithCamera()).rejects.toThrow();
  expect(open).not.toHaveBeenCalled();
  mockCamera.canAskAgain = false;
  await expect(takeWithCamera()).rejects.toThrow();
  expect(open).toHaveBeenCalled();
});

test('what was picked while Android had ended the app is had once, and only for what it was meant', async () => {
  const photo = { canceled: false, assets: [{ uri: 'file:///cache/1.jpg', mimeType: 'image/jpeg' }] };
  await pickFromLibrary({ purpose: 'photos of a car' });
  mockKept.push(photo);
  expect(await pickedMeanwhile('photos of another')).toEqual([]);
  expect(await pickedMeanwhile('photos of a car')).toMatchObject([
    { uri: 'file:///cache/1.jpg', name: '1.jpg' },
  ]);
  expect(await pickedMeanwhile('photos of a car')).toEqual([]);

  // A picture for a talk, which nobody asks for, isn't there for the next who picks something either.
  await pickFromLibrary();
  mockKept.push(photo);
  expect(await pickedMeanwhile('photos of a car')).toEqual([]);
  await pickFromLibrary({ purpose: 'photos of a car' });
  expect(await pickedMeanwhile('photos of a car')).toEqual([]);
});
