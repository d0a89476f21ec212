/** What a screen says when it lacks a permission. */
export const permissionErrors = {
  LOCATION_NOT_ENABLED: {
    error: 'LOCATION_NOT_ENABLED',
    message: 'Please enable location to improve app experience.',
  },
  CAMERA_NOT_ENABLED: {
    error: 'CAMERA_NOT_ENABLED',
    message: 'Please enable camera to take photos and videos.',
  },
  STORAGE_NOT_ENABLED: {
    error: 'STORAGE_NOT_ENABLED',
    message: 'Please enable storage to access media and files.',
  },
} as const;

export type PermissionErrorCode = keyof typeof permissionErrors;
