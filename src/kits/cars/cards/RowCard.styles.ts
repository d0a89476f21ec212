import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { cardTexts } from './cardTexts';

export const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },

  pictureColumn: { width: '45%' },
  stripPictureColumn: { width: '33.3%', justifyContent: 'center', paddingLeft: 6 },
  picture: { aspectRatio: 'auto' },
  gridPicture: { flex: 1, borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  stripPicture: { height: 108, borderRadius: 8 },
  stripAuctionPicture: { height: 102 },
  runNumber: {
    ...cardTexts.fact,
    ...Fonts.fontSemiBold,
    position: 'absolute',
    left: 6,
    bottom: 6,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },

  /** The share button stands in the lower corner. */
  besideShare: { marginRight: 28 },
  lastLine: { minHeight: 24, justifyContent: 'flex-end', alignItems: 'flex-start' },
  texts: { flex: 1, justifyContent: 'space-between', gap: 3, padding: 8 },
});
