import Ionicons from '@expo/vector-icons/Ionicons';
import { ActivityIndicator, Pressable, View } from 'react-native';

import { useFootBar } from '@/components/page/floating';
import { later } from '@/components/states/later';
import { Colors } from '@/theme';

import { styles } from './CameraBox.styles';

const Video = later(() => import('@/platform/heavy/Video').then((m) => m.Video), null);

interface PreviewProps {
  uri: string;
  busy: boolean;
  onAccept: () => void;
  onDiscard: () => void;
}

export function Preview({ uri, busy, onAccept, onDiscard }: PreviewProps) {
  const { style, onLayout } = useFootBar(20);
  return (
    <View style={styles.page}>
      <Video url={uri} label="Your video" autoplay loops style={styles.page} />
      <View style={[styles.buttons, style]} onLayout={onLayout}>
        <Pressable
          role="button"
          aria-label="Use this video"
          aria-busy={busy}
          disabled={busy}
          style={styles.button}
          onPress={onAccept}
        >
          {busy ? (
            <ActivityIndicator size="large" color={Colors.green} />
          ) : (
            <Ionicons name="checkmark" size={36} color={Colors.green} />
          )}
        </Pressable>
        <Pressable
          role="button"
          aria-label="Discard this video"
          disabled={busy}
          style={[styles.button, busy && styles.off]}
          onPress={onDiscard}
        >
          <Ionicons name="close" size={36} color={Colors.red} />
        </Pressable>
      </View>
    </View>
  );
}
