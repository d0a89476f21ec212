import { Alert, Linking } from 'react-native';

import { pickedMeanwhile, pickFor, takeWithCamera } from './mediaPicker';

const mockKept: unknown[] = [];
const mockCamera = { granted: false, canAskAgain: true };
jest.mock('expo-image-picker', () => ({
  getPendingResultAsync: async () => mockKept.shift() ?? null,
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

test('a photo taken while Android had ended the app finds what it was for, once', async () => {
  mockKept.push({ canceled: false, assets: [{ uri: 'file:///cache/1.jpg', mimeType: 'image/jpeg' }] });
  await pickFor('photos of a car');
  expect(await pickedMeanwhile('photos of another')).toEqual([]);
  expect(await pickedMeanwhile('photos of a car')).toMatchObject([
    { uri: 'file:///cache/1.jpg', name: '1.jpg' },
  ]);
  expect(await pickedMeanwhile('photos of a car')).toEqual([]);
});
