import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

const edge = { position: 'absolute', top: 0, bottom: 0 } as const;

/** The measures are those of the bar with the bell, which most screens have. */
export const styles = StyleSheet.create({
  /** Of the phone's status bar, which takes the header's colour. */
  clear: { backgroundColor: Colors.white },
  bar: { width: '100%', minHeight: 56, justifyContent: 'center', backgroundColor: Colors.white },
  title: {
    ...Fonts.fontSemiBold,
    ...Fonts.h3,
    marginHorizontal: 44, // free of the chevron
    textAlign: 'center',
    color: Colors.black,
  },
  besideText: { marginHorizontal: 100 },
  back: { ...edge, left: 12, flexDirection: 'row', alignItems: 'center' },
  backText: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.gray },
  right: { ...edge, right: 12, justifyContent: 'center' },
});
