// eslint-disable-next-line no-restricted-imports -- for `Image` only
export { Image as CapturedImage } from 'expo-image';
