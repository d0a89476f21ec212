import { requestForegroundPermissionsAsync } from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';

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

export const PermissionServiceHandler = {
  AndroidPermissionHandler: {
    ACCESS_FINE_LOCATION: ask('ACCESS_FINE_LOCATION'),
    /** Looks only; the user is asked nothing. */
    async ACCESS_FINE_LOCATION_CHECK() {
      if (Platform.OS !== 'android') return;
      try {
        return await PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS.ACCESS_FINE_LOCATION);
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
    CAMERA: ask('CAMERA'),
  },
  IOSPermissionHandler: {
    async ACCESS_LOCATION() {
      try {
        await requestForegroundPermissionsAsync();
      } catch (error) {
        console.warn(error);
      }
    },
  },
};
