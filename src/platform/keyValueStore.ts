import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts that outlive the app. Anybody with the device can read them: secrets belong in `secureStore`. */
export const setText = (key: string, text: string) => AsyncStorage.setItem(key, text);
export const getText = (key: string) => AsyncStorage.getItem(key);
export const removeText = (key: string) => AsyncStorage.removeItem(key);
export const getTextNames = () => AsyncStorage.getAllKeys();
