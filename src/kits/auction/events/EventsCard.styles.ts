import { StyleSheet } from 'react-native';

import { cardTexts } from '@/kits/cars/cards/cardTexts';
import { Colors, Shadows } from '@/theme';

const rowTimer = { alignSelf: 'flex-start', minWidth: '60%', marginTop: 2 } as const;

export const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    marginVertical: 6,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  row: { flexDirection: 'row', paddingLeft: 6 },
  list: { minHeight: 250 },
  scroll: { width: 320 },
  add: { width: '95%', minHeight: 100, borderWidth: 0.3, borderColor: Colors.black },
  selected: { borderWidth: 1, borderColor: Colors.green },
  details: { minHeight: 160 },

  banner: { aspectRatio: 'auto', borderRadius: 6 },
  listBanner: { width: '100%', height: 125, borderRadius: 0 },
  scrollBanner: { width: 90, marginVertical: 5 },
  addBanner: { width: 90, marginVertical: 5 },
  detailsBanner: { width: 150, marginVertical: 8 },

  texts: { flex: 1, justifyContent: 'space-evenly', gap: 4, padding: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  address: { flexShrink: 1 },
  name: { ...cardTexts.title, flexShrink: 1 },
  listTimer: { width: 200 },
  scrollTimer: rowTimer,
  addTimer: rowTimer,
  detailsTimer: { alignSelf: 'stretch', minHeight: 35, marginTop: 4 },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  text: cardTexts.note,

  mark: { position: 'absolute', top: 6, right: 8, alignItems: 'center' },
  markText: { ...cardTexts.note, color: Colors.green },
});
