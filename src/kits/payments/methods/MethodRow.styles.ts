import { StyleSheet } from 'react-native';

import { Colors, Texts } from '@/theme';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.black },
  tick: { margin: -10 },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary_opacity,
  },
  texts: { flex: 1 },
  name: { ...Texts.heading, color: Colors.darkText },
  tag: { alignSelf: 'flex-start', marginTop: 6 },
  detail: { ...Texts.text, color: Colors.lightText },
});
