import { StyleSheet, View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { BUBBLE_SIZE } from '@/components/page/floating';
import { Notice } from '@/components/states/Notice';
import { Colors, Shadows } from '@/theme';

/** Stands where the cards over a map would be. */
export const SearchFailed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.box}>
    <Notice text={SOMETHING_WENT_WRONG} button="Try again" onPress={onRetry} />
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
