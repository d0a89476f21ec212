import { StyleSheet } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

/** The one look of dialogs: a white card over the dimmed screen. */
export const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 480,
    borderRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.dialog,
  },
  content: { padding: 20, gap: 14 },
  close: { position: 'absolute', top: 20, right: 16 },
  fields: { gap: 14 },
  failure: {
    ...Texts.text,
    ...Fonts.fontMedium,
    padding: 10,
    borderRadius: 8,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: 'rgba(222, 68, 68, 0.85)',
  },
  title: { ...Texts.headline, color: Colors.labelColor },
});
