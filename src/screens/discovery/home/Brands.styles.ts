import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

import { block, tileLabel } from './sections.styles';

export const styles = StyleSheet.create({
  makes: { ...block, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  make: {
    width: '25%',
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightGray,
  },
  pressed: { backgroundColor: Colors.homeBackground },
  logo: { width: 65, height: 65 },
  name: tileLabel,
});
