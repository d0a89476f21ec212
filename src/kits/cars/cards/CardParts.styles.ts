import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

import { cardTexts } from './cardTexts';

const corner = { position: 'absolute', right: 6 } as const;

export const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    maxWidth: '100%',
    marginVertical: 6,
    marginHorizontal: 5,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  topRight: { ...corner, top: 4 },
  bottomRight: { ...corner, bottom: 6 },

  title: cardTexts.title,
  besideHeart: { marginRight: 26 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  factText: { ...cardTexts.fact, flexShrink: 1 },

  price: cardTexts.title,
  bold: { ...Fonts.fontBold },
  bid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  bidBox: {
    ...cardTexts.title,
    fontSize: 12,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.lightGray2,
  },

  emi: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    // Room for a finger, within the gaps of the card.
    paddingVertical: 7,
    marginVertical: -6,
  },
  emiText: { ...cardTexts.note, color: Colors.blue },
  approved: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 5,
    borderRadius: 4,
    backgroundColor: Colors.black,
  },
  approvedText: { ...cardTexts.note, fontSize: 8, color: Colors.white },
});
