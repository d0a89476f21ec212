import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },

  pictureColumn: { width: '45%' },
  stripPictureColumn: { width: '33.3%', justifyContent: 'center', paddingLeft: 6 },
  picture: { aspectRatio: 'auto' },
  gridPicture: { flex: 1, borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  stripPicture: { height: 108, borderRadius: 8 },
  stripAuctionPicture: { height: 102 },

  /** The share button stands in the lower corner. */
  besideShare: { marginRight: 28 },
  lastLine: { minHeight: 24, justifyContent: 'flex-end', alignItems: 'flex-start' },
  texts: { flex: 1, justifyContent: 'space-between', gap: 3, padding: 8 },
});
