import { StyleSheet } from 'react-native';

import { styles as dialog } from '@/components/overlays/dialog.styles';
import { Colors, Fonts } from '@/theme';

export const styles = StyleSheet.create({
  backdrop: { ...dialog.backdrop, padding: 0 },
  card: { ...dialog.card, width: '95%', padding: 20, gap: 14 },
  title: { ...dialog.title, fontSize: 18, lineHeight: 26 },
  divider: { height: 1, backgroundColor: Colors.black },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, lineHeight: 22, color: Colors.lightText },
  cancel: { backgroundColor: Colors.lightGray },
  cancelText: { color: Colors.black },
});
