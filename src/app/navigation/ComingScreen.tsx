import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { Colors, Fonts } from '@/theme';

/** Stands in for every screen that the app doesn't have: its name and a way back. */
export function ComingScreen() {
  const navigation = useNavigation();
  const { name } = useRoute();
  return (
    <View style={styles.page}>
      {navigation.canGoBack() && <Header />}
      <View style={styles.body}>
        <Text style={styles.name} role="heading">
          {name}
        </Text>
        <Text style={styles.text}>This page is not part of the app yet.</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.lightBackground },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  name: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor, marginBottom: 6 },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, color: Colors.gray, textAlign: 'center' },
});
