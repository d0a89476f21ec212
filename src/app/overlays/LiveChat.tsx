import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Overlay } from '@/components/overlays/Overlay';
import { WebPage } from '@/components/page/WebPage';
import { TAWK_API_KEY, TAWK_URL } from '@/config';
import { Colors, Fonts } from '@/theme';

const TITLE = 'Vantrel AI Assitant';

export function LiveChat({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <Overlay animationType="slide" onRequestClose={onClose}>
      <View style={[styles.header, { height: 60 + top, paddingTop: top }]}>
        <Pressable role="button" aria-label="Back" hitSlop={10} onPress={onClose}>
          <Ionicons name="chevron-back" size={28} color={Colors.black} />
        </Pressable>
        <Text style={styles.title}>{TITLE}</Text>
      </View>
      <WebPage url={`${TAWK_URL}chat/${TAWK_API_KEY}`} title={TITLE} softwareDrawn />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    gap: 8,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.black },
});
