import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { NO_RESULTS_IMAGE } from '@/assets';
import { Image } from '@/components/media/Image';
import { Colors, Fonts } from '@/theme';

/** Nothing was found; the children are what the user can do about it. */
export const NothingFound = ({ text, children }: PropsWithChildren<{ text: string }>) => (
  <View style={styles.box}>
    <Image source={NO_RESULTS_IMAGE} style={styles.picture} contentFit="contain" />
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: 32, paddingVertical: 16, gap: 12 },
  picture: { width: 260, height: 260 },
  text: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.lightText, textAlign: 'center' },
});
