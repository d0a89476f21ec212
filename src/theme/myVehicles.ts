import { StyleSheet } from 'react-native';

import { Colors } from './colors';
import { Fonts } from './fonts';
import { Shadows } from './shadows';

/** The look of the hubs, where sellers and providers find their listings and tasks, and of the lists behind them. */
export const myVehiclesStyles = StyleSheet.create({
  container: { flex: 1 },
  tabBarContainer: {
    width: '100%',
    marginTop: 10,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  main: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 15,
    backgroundColor: Colors.primary_opacity,
  },
  section: { width: '100%', marginTop: 10, padding: 10, borderRadius: 7, backgroundColor: Colors.white },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: 10, paddingHorizontal: 10 },
  item: { width: '25%', alignItems: 'center', justifyContent: 'center', marginBottom: 25 },
  iconStyle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.fontRegular, fontSize: 12, marginTop: 3, textAlign: 'center', color: Colors.black },
  label: { ...Fonts.fontSemiBold, fontSize: 14 },
  modalContainer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  modalViewBox: {
    width: '90%',
    paddingVertical: 15,
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: '#f4f4fe',
  },
  flexContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  image: { width: 30, height: 25 },
});
