import { Alert, Linking } from 'react-native';

import { takeWithCamera } from './mediaPicker';

const mockCamera = { granted: false, canAskAgain: true };
jest.mock('expo-image-picker', () => ({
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
