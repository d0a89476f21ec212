import { StyleSheet, View } from 'react-native';

import { BUBBLE_SIZE } from '@/components/page/floating';
import { Failed } from '@/components/states/Failed';
import { Colors, Shadows } from '@/theme';

/** Stands where the cards over a map would be. */
export const SearchFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.box}>
    <Failed onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 20,
    right: BUBBLE_SIZE + 20,
    bottom: 20,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
});
