export { Colors } from './colors';
export { Fonts } from './fonts';
export { GlobalStyle } from './globalStyle';
export { Shadows } from './shadows';
