import { StyleSheet } from 'react-native';

import { block, tileLabel } from './sections.styles';

export const styles = StyleSheet.create({
  tiles: { ...block, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, paddingVertical: 14 },
  tile: { width: '25%', height: 80, alignItems: 'center', justifyContent: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
  picture: { width: 52, height: 52 },
  label: tileLabel,
});
