import { StyleSheet } from 'react-native';

import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: {
    // A longer text gets more of the room: on a narrow phone equal shares would cut it off.
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    paddingVertical: 6,
  },
  disabled: { opacity: 0.5 },
  text: { ...Fonts.fontSemiBold, ...Fonts.sub2, textAlign: 'center' },
});

const filled = StyleSheet.create({
  row: { gap: 10 },
  button: { borderRadius: 8, backgroundColor: Colors.secondLightGray },
  text: { color: Colors.labelColor },
  chosenButton: { backgroundColor: Colors.labelColor },
  chosenText: { color: Colors.white },
});

export const looks = {
  buttons: filled,
  /** For icons in colours of their own, which need a light ground. */
  framed: StyleSheet.create({
    row: { gap: 10 },
    button: {
      flexBasis: 0,
      gap: 2,
      borderRadius: 8,
      borderWidth: 2,
      borderColor: Colors.lightBackground,
      backgroundColor: Colors.white,
    },
    text: { color: Colors.darkText },
    chosenButton: { borderColor: Colors.blue },
    chosenText: { color: Colors.blue },
  }),
  /** Larger ones that open a form. */
  outlined: StyleSheet.create({
    row: { gap: 10 },
    button: {
      flexBasis: 0,
      gap: 4,
      minHeight: 64,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: Colors.labelColor,
      backgroundColor: Colors.white,
    },
    text: { color: Colors.labelColor },
    chosenButton: { backgroundColor: Colors.labelColor },
    chosenText: { color: Colors.white },
  }),
  tabs: filled,
  /** A white chip on a light strip. */
  chips: StyleSheet.create({
    row: { padding: 4, borderRadius: 10, backgroundColor: Colors.lightBackground },
    button: { borderRadius: 8 },
    text: { color: Colors.lightText },
    chosenButton: { backgroundColor: Colors.white },
    chosenText: { color: Colors.labelColor },
  }),
};
