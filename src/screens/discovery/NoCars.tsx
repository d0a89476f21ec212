import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { NO_RESULTS_IMAGE } from '@/assets';
import { Colors, Fonts } from '@/theme';

export const NoCars = ({ text }: { text: string }) => (
  <View style={styles.box}>
    <Image source={NO_RESULTS_IMAGE} style={styles.picture} contentFit="contain" />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingHorizontal: 32, paddingVertical: 16, gap: 12 },
  picture: { width: 260, height: 260 },
  text: { ...Fonts.fontMedium, ...Fonts.sub, color: Colors.lightText, textAlign: 'center' },
});
