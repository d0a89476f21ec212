export { Colors } from './colors';
export { Fonts, Texts } from './fonts';
export { GlobalStyle } from './globalStyle';
export { myVehiclesStyles } from './myVehicles';
export { Shadows } from './shadows';
