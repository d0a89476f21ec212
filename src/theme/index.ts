export { Colors } from './colors';
export { Fonts } from './fonts';
export { GlobalStyle } from './globalStyle';
export { myVehiclesStyles } from './myVehicles';
export { Shadows } from './shadows';
