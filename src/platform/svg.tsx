// eslint-disable-next-line no-restricted-imports -- phones only: a browser draws these itself
export { Circle, G, Image as Picture, Path, Svg } from 'react-native-svg';
