/*
 * Styles shared by the parts of a car card: its frame, corner buttons, title, facts, price, bid
 * and loan line. Several entries spread a common base first and then add or override, so the order
 * inside them matters.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows } from '@/theme';

/**
 * Kept outside the sheet because bidBox builds on it too: there the later fontSize 12 and
 * lineHeight 16 replace the 14 and 20 from here.
 */
const price = { ...Fonts.fontSemiBold, fontSize: 14, lineHeight: 20, color: Colors.darkText };

/**
 * Without the const assertion, position would widen to string, which a view style doesn't accept.
 */
const corner = { position: 'absolute', right: 6 } as const;

export const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    marginVertical: 6,
    marginHorizontal: 5,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  topRight: { ...corner, top: 4 },
  bottomRight: { ...corner, bottom: 6 },

  title: { ...Fonts.fontSemiBold, fontSize: 14, lineHeight: 20, color: Colors.darkText },
  besideHeart: { marginRight: 26 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  factText: { ...Fonts.fontRegular, fontSize: 11, lineHeight: 16, flexShrink: 1, color: Colors.lightText },

  price,
  bold: { ...Fonts.fontBold },
  bid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  bidBox: {
    ...price,
    fontSize: 12,
    lineHeight: 16,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.lightGray2,
  },

  emi: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  emiText: { ...Fonts.fontMedium, fontSize: 10, lineHeight: 15, color: Colors.blue },
  approved: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 5,
    borderRadius: 4,
    backgroundColor: Colors.black,
  },
  approvedText: { ...Fonts.fontMedium, fontSize: 8, lineHeight: 15, color: Colors.white },
});
