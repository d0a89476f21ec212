/*
 * Checks when takeWithCamera opens the system's settings, with a camera permission that is never
 * granted. Each request uses up canAskAgain in the shared mockCamera, so the order of calls
 * decides the outcome.
 */
import { Alert, Linking, Platform } from 'react-native';

import { takeWithCamera } from './mediaPicker';
import { PermissionServiceHandler } from './permissions';

/**
 * Jest lifts the mock above this line and accepts the outside variable only because its name
 * starts with "mock".
 */
const mockCamera = { granted: false, canAskAgain: true };
jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: async () => ({ ...mockCamera }),
  // The user says no, and the system won't ask again.
  requestCameraPermissionsAsync: async () => {
    mockCamera.canAskAgain = false;
    return { ...mockCamera };
  },
}));

const open = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
// Presses the last button at once.
jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.at(-1)?.onPress?.());

beforeEach(() => {
  open.mockClear();
  mockCamera.canAskAgain = true;
});

test('whoever has refused the camera for good is led to the settings, but not right after saying no', async () => {
  await expect(takeWithCamera()).rejects.toThrow();
  expect(open).not.toHaveBeenCalled();
  await expect(takeWithCamera()).rejects.toThrow();
  expect(open).toHaveBeenCalled();
});

// The handler's request has to use up canAskAgain, or the first photo wouldn't lead to the
// settings.
test('whoever has refused it when Android opened the app is led there with the first photo', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await PermissionServiceHandler.AndroidPermissionHandler.CAMERA();
  await expect(takeWithCamera()).rejects.toThrow();
  expect(open).toHaveBeenCalled();
});
