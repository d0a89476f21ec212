import { Dimensions, StyleSheet, type ViewStyle } from 'react-native';

import { Colors } from './colors';
import { Fonts } from './fonts';

const filledButton = (color: string): ViewStyle => ({
  backgroundColor: color,
  borderColor: color,
  borderWidth: 1,
  borderRadius: 10,
  paddingVertical: 12,
  paddingHorizontal: 18,
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
});

const disc = (size: number, color: string): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor: color,
  alignItems: 'center',
  justifyContent: 'center',
});

const lightShadow: ViewStyle = {
  shadowColor: Colors.black,
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
  elevation: 3,
};

/** 2.2 % of the screen's height, within what fits one line of a sheet. */
const sheetTitleSize = Math.min(22, Math.max(17, Math.round(Dimensions.get('window').height * 0.022)));

/** What recurs on many screens: action buttons and their bar, sheets, fields, camera controls, the photo gallery. */
export const GlobalStyle = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },

  buttonVisible: filledButton(Colors.orange),
  buttonDiabled: filledButton(Colors.lightGray),
  buttonLeft: {
    borderWidth: 1,
    borderColor: Colors.black,
    borderRadius: 10,
    paddingVertical: 12,
    paddingHorizontal: 18,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonTextLeft: { ...Fonts.fontBold, color: Colors.black, fontSize: 17, textAlign: 'center' },
  buttonTextRight: { ...Fonts.fontBold, color: Colors.white, fontSize: 17, textAlign: 'center' },
  buttonContainer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    paddingVertical: 15,
    paddingHorizontal: 40,
    borderTopWidth: 1,
    borderTopColor: Colors.borderColor,
    elevation: 1,
  },

  sheetContainer: { padding: 16 },
  sheetTitle: { ...Fonts.fontBold, fontSize: sheetTitleSize, textAlign: 'center', marginBottom: 15 },
  sheetDescription: {
    ...Fonts.fontSemiBold,
    color: Colors.gray,
    fontSize: 17,
    textAlign: 'center',
    marginTop: 10,
    marginBottom: 25,
  },
  sheetBtn: { marginBottom: 15 },

  inputContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderRadius: 10,
    marginVertical: 5,
    marginHorizontal: 20,
    borderWidth: 1,
    borderColor: '#ebebeb',
    minHeight: 40,
    ...lightShadow,
  },
  inputStyle: {
    ...Fonts.fontRegular,
    flex: 1,
    marginLeft: '5%',
    color: Colors.black,
    fontSize: 17,
    lineHeight: 19,
  },
  inputLabel: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.black, paddingLeft: 25 },
  errorText: { ...Fonts.fontSemiBold, color: 'red', fontSize: 15, textAlign: 'center' },

  autoCompleteView: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15, width: '100%' },
  autoCompleteText: { ...Fonts.fontSemiBold, color: Colors.black, fontSize: 15, marginVertical: 5 },
  autoCompleteImage: { width: 50, height: 50, resizeMode: 'contain' },
  autoCompleteListStyleContainer: {
    maxHeight: 100,
    width: '90%',
    alignSelf: 'center',
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: '#e0e0e0',
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
    marginTop: -10,
    zIndex: 1000,
    ...lightShadow,
  },

  tabBarStyle: { backgroundColor: '#e52727' },
  tabIndicatorStyle: { backgroundColor: '#fff' },
  tabLabelBoldStyle: { ...Fonts.fontBold, ...Fonts.h3, color: Colors.black },

  captureBtnOuter: {
    ...disc(70, Colors.white),
    position: 'absolute',
    left: '42%',
    bottom: 20,
    ...lightShadow,
    elevation: 5,
  },
  captureBtnInner: disc(57, Colors.gradient_primary),
  flashContainer: { ...disc(50, Colors.white), position: 'absolute', top: 20, right: 20 },
  cameraBtn: { ...disc(60, Colors.white), position: 'absolute', alignSelf: 'center', bottom: 15 },

  carouselView: { flex: 1, backgroundColor: Colors.black, justifyContent: 'center', alignItems: 'center' },
  carouselBack: {
    ...disc(40, Colors.white),
    borderWidth: 1,
    borderColor: Colors.black,
    position: 'absolute',
    left: 20,
    zIndex: 1000,
  },
  carouselLoader: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.black,
    justifyContent: 'center',
    alignItems: 'center',
    zIndex: 1000,
  },

  carItemNoheading: { ...Fonts.fontBold, fontSize: 14 },
  carItemh2: { ...Fonts.fontSemiBold, fontSize: 17, marginLeft: 10, marginBottom: 5 },
  carItemDetailsText: { ...Fonts.fontMedium, fontSize: 15, marginTop: 10, paddingLeft: 10 },
  thumbnailTestPlaceholder: {
    ...Fonts.fontBold,
    ...Fonts.h3,
    color: Colors.white,
    transform: [{ rotate: '-25deg' }],
    position: 'absolute',
    top: '45%',
    left: 30,
  },
});
