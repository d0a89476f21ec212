import { StyleSheet, Text, View } from 'react-native';

import { NO_CAR_ICON } from '@/assets';
import { Image } from '@/components/media/Image';
import { Colors, Fonts } from '@/theme';

export const CarListEmpty = ({ text }: { text: string }) => (
  <View style={styles.box}>
    <Image source={NO_CAR_ICON} style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  picture: { width: 90, height: 90 },
  text: { ...Fonts.fontBold, ...Fonts.h2, textAlign: 'center', color: Colors.darkText },
});
