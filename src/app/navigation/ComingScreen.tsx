import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, Fonts } from '@/theme';

import { PlainPage } from './ScreenFrame';

/** Stands in for every screen that the app doesn't have: its name and a way back. */
export function ComingScreen() {
  const { name } = useRoute();
  return (
    <PlainPage>
      <View style={styles.body}>
        <Text style={styles.name} role="heading">
          {name}
        </Text>
        <Text style={styles.text}>This page is not part of the app yet.</Text>
      </View>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  name: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor, marginBottom: 6 },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.gray, textAlign: 'center' },
});
