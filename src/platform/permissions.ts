import { PermissionsAndroid, Platform } from 'react-native';

/** Every start loads this file, but no first screen asks where the device is. */
export const loadLocation = () => import('expo-location');

type AndroidPermission = keyof typeof PermissionsAndroid.PERMISSIONS;

/** Asks on Android only. A failure counts as no answer. */
const ask = (name: AndroidPermission) => async () => {
  if (Platform.OS !== 'android') return;
  try {
    const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[name]);
    if (answer !== 'granted') console.log(`${name}: ${answer}`);
    return answer;
  } catch (error) {
    console.warn(error);
  }
};

/** The exact position or the approximate one: since Android 12 that is the user's choice. */
const askForLocation = async () => {
  try {
    const { requestForegroundPermissionsAsync } = await loadLocation();
    const { status } = await requestForegroundPermissionsAsync();
    if (status !== 'granted') console.log(`Location: ${status}`);
  } catch (error) {
    console.warn(error);
  }
};

/** Asked through the picker, which otherwise learns of a refusal too late to lead the user to the settings. */
const askForCamera = async () => {
  if (Platform.OS !== 'android') return;
  try {
    const { getCameraPermissionsAsync, requestCameraPermissionsAsync } = await import('expo-image-picker');
    const { granted } = await getCameraPermissionsAsync();
    if (!granted) await requestCameraPermissionsAsync();
  } catch (error) {
    console.warn(error);
  }
};

export const PermissionServiceHandler = {
  AndroidPermissionHandler: {
    ACCESS_FINE_LOCATION: async () => {
      if (Platform.OS === 'android') await askForLocation();
    },
    /** Looks only; the user is asked nothing. */
    async ACCESS_FINE_LOCATION_CHECK() {
      if (Platform.OS !== 'android') return;
      try {
        const { getForegroundPermissionsAsync } = await loadLocation();
        return (await getForegroundPermissionsAsync()).granted;
      } catch (error) {
        console.warn(error);
      }
    },
    RECEIVE_SMS: ask('RECEIVE_SMS'),
    READ_PHONE_STATE: ask('READ_PHONE_STATE'),
    READ_STORAGE_PERMISSION: ask('READ_EXTERNAL_STORAGE'),
    WRITE_STORAGE_PERMISSION: ask('WRITE_EXTERNAL_STORAGE'),
    POST_NOTIFICATION_PERMISSION: ask('POST_NOTIFICATIONS'),
    READ_CALL_LOG: ask('READ_CALL_LOG'),
    READ_CALENDAR: ask('READ_CALENDAR'),
    CAMERA: askForCamera,
  },
  IOSPermissionHandler: {
    ACCESS_LOCATION: askForLocation,
  },
};
