import Ionicons from '@expo/vector-icons/Ionicons';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MediaItem } from '@/api/records';
import { mediaUrl } from '@/api/uploads';
import { Colors, GlobalStyle } from '@/theme';

import { Overlay } from '../overlays/Overlay';
import { DotCarousel } from './DotCarousel';
import { Image } from './Image';
import { ListingVideo } from './ListingVideo';
import { mediaItems, type ShownMedia } from './mediaItems';

interface MediaViewerProps {
  photos?: MediaItem[];
  /** Come after the photos. */
  videos?: MediaItem[];
  modalVisible: boolean;
  closeModal: () => void;
  /** Among photos and videos together. */
  selectedIndex?: number;
  /** Videos start when they come into view. */
  autoplay?: boolean;
  /** A spinner hides the pictures. */
  covered?: boolean;
}

/** Photos and videos over the whole screen, one at a time. */
export function MediaViewer({ modalVisible, closeModal, covered, ...media }: MediaViewerProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Overlay
      aria-label="Photos and videos"
      animationType="fade"
      visible={modalVisible}
      onRequestClose={closeModal}
    >
      <StatusBar style="light" />
      <View style={styles.page}>
        <Pages {...media} />
        {covered && (
          <View style={GlobalStyle.carouselLoader}>
            <ActivityIndicator size={60} color={Colors.white} accessibilityLabel="Loading" />
          </View>
        )}
        <Pressable
          role="button"
          aria-label="Back"
          style={[GlobalStyle.carouselBack, { top: top + 10 }]}
          onPress={closeModal}
        >
          <Ionicons name="chevron-back" size={24} color={Colors.darkText} />
        </Pressable>
      </View>
    </Overlay>
  );
}

type PagesProps = Pick<MediaViewerProps, 'photos' | 'videos' | 'selectedIndex' | 'autoplay'>;

/** Exists while the viewer is open, so that each opening starts at the chosen item. */
function Pages({ photos, videos, selectedIndex = 0, autoplay }: PagesProps) {
  const { width, height } = useWindowDimensions();
  const items = mediaItems(photos, videos);
  const [current, setCurrent] = useState(Math.max(0, selectedIndex));
  const box = { width, height: height * 0.4, marginTop: height * 0.3 };

  const page = ({ kind, url, name }: ShownMedia, index: number) => (
    <View style={{ height }}>
      <View style={[styles.box, box]}>
        {kind === 'image' ? (
          <Image source={mediaUrl(url)} style={styles.photo} contentFit="contain" accessibilityLabel={name} />
        ) : (
          <ListingVideo
            url={url}
            label={name}
            controls
            autoplay={autoplay}
            onView={index === current}
            style={styles.video}
          />
        )}
      </View>
    </View>
  );
  return (
    <DotCarousel items={items} startAt={current} dots={0} dotsOver onChange={setCurrent} renderItem={page} />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  box: { justifyContent: 'center' },
  photo: { flex: 1 },
  video: { width: '100%', height: 250 },
});
