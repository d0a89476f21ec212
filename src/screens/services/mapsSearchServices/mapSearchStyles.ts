import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

/** For the map of the services: its cards and its markers. */
export const mapSearchStyles = StyleSheet.create({
  marker: { flexDirection: 'row', alignItems: 'center' },
  markerIcon: {
    width: 40,
    height: 40,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  /** Begins beneath the icon. */
  markerLabel: {
    width: 90,
    height: 30,
    marginLeft: -20,
    paddingLeft: 30,
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  markerText: { ...Fonts.fontSemiBold, fontSize: 10, color: Colors.darkText },

  card: {
    height: 220,
    marginHorizontal: 10,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  picture: { height: '60%', aspectRatio: 'auto' },
  texts: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 10 },
  name: { ...Fonts.fontBold, ...Fonts.h2, color: Colors.darkText },
  type: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.gradient_primary },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  placeText: { ...Fonts.fontRegular, ...Fonts.small, flex: 1, color: Colors.lightText },
});
