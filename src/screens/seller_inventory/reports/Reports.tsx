import { StyleSheet, Text, View } from 'react-native';

import { Page } from '@/shell/Page';
import { Colors, Fonts } from '@/theme';

export const Reports = () => (
  <Page scrolls={false}>
    <View style={styles.page}>
      <Text style={styles.text}>Reports Coming Soon</Text>
    </View>
  </Page>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  text: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.darkText },
});
