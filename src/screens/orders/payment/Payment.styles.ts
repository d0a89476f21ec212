import { StyleSheet } from 'react-native';

import { Colors, Shadows, Texts } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: Colors.white, ...Shadows.card },
  heading: { ...Texts.title, color: Colors.labelColor },
  text: { ...Texts.text, color: Colors.lightText },
  checking: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: 100,
    height: 28,
    borderRadius: 6,
    backgroundColor: Colors.primary_Color,
  },
  // On a narrow phone the chain stands below the boxes, which need the whole width.
  methods: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  boxes: { flex: 1, minWidth: 240, gap: 12 },
});
