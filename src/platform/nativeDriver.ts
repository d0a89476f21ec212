import { Platform } from 'react-native';

/** Phones animate positions and opacity beside the JavaScript thread; browsers have no such driver. */
export const nativeDriver = Platform.OS !== 'web';
