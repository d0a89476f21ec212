import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Overlay } from '@/components/overlays/Overlay';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { LIVE_CHAT_URL } from '@/config';
import { Colors, Fonts } from '@/theme';

/** A start doesn't need web pages. */
const WebPage = later(() => import('@/components/page/WebPage').then((m) => m.WebPage));

const TITLE = 'Vantrel AI Assitant';

export function LiveChat({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <Overlay aria-label={TITLE} animationType="slide" onRequestClose={onClose}>
      <View style={[styles.header, { height: 60 + top, paddingTop: top }]}>
        <Pressable role="button" aria-label="Back" hitSlop={10} onPress={onClose}>
          <Ionicons name="chevron-back" size={28} color={Colors.black} />
        </Pressable>
        <Text style={styles.title}>{TITLE}</Text>
      </View>
      <View style={styles.page}>
        <ErrorBoundary>
          <WebPage url={LIVE_CHAT_URL} title={TITLE} softwareDrawn />
        </ErrorBoundary>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    gap: 8,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.black },
});
