import { Image, StyleSheet, Text, View } from 'react-native';

import { WISHLIST_EMPTY_ICON } from '@/assets';
import { UIButton } from '@/components/buttons/UIButton';
import { openTab } from '@/shell/navigation';
import { Colors, Fonts } from '@/theme';

export const EmptyWishlist = () => (
  <View style={styles.box}>
    <Image source={WISHLIST_EMPTY_ICON} style={styles.picture} />
    <Text role="heading" style={styles.title}>
      Your Wishlist Is Empty
    </Text>
    <Text style={styles.text}>{"Looks Like you haven't added\nAnything to your wishlist yet"}</Text>
    <UIButton
      text="Continue Shopping"
      type="secondary"
      size="large"
      containerStyle={styles.button}
      onPress={() => openTab('Browse')}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  picture: { width: 120, height: 120 },
  title: { ...Fonts.fontBold, ...Fonts.h3, lineHeight: 26, color: Colors.labelColor },
  text: { ...Fonts.fontRegular, ...Fonts.sub2, lineHeight: 22, textAlign: 'center', color: Colors.lightText },
  button: { width: 220, marginTop: 8 },
});
