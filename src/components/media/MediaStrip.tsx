import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState, type PropsWithChildren } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { MediaItem } from '@/api/records';
import { Colors } from '@/theme';

import { DotCarousel } from './DotCarousel';
import { ListingPicture } from './ListingPicture';
import { ListingVideo } from './ListingVideo';
import { mediaItems, type ShownMedia } from './mediaItems';
import { MediaViewer } from './MediaViewer';

/** The first pictures get this long to arrive before the viewer shows them. */
const COVERED_FOR = 2000;

interface MediaStripProps {
  photos?: MediaItem[];
  videos?: MediaItem[];
}

/**
 * The head of a listing's page: its photos, then its videos. A press opens them over the whole screen. Without a photo
 * the placeholder takes their place. What lies over it comes as children.
 */
export function MediaStrip({ photos = [], videos, children }: PropsWithChildren<MediaStripProps>) {
  return (
    <View>
      {photos.length > 0 ? (
        <Strip photos={photos} videos={videos} />
      ) : (
        <ListingPicture style={styles.placeholder} />
      )}
      {children}
    </View>
  );
}

function Strip({ photos, videos }: Required<Pick<MediaStripProps, 'photos'>> & MediaStripProps) {
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const [covered, setCovered] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setCovered(false), COVERED_FOR);
    return () => clearTimeout(timer);
  }, []);

  const item = ({ kind, url, name }: ShownMedia) => (
    <Pressable role="button" aria-label={name} style={styles.item} onPress={() => setIsOpen(true)}>
      {kind === 'image' ? (
        <ListingPicture source={url} style={styles.picture} />
      ) : (
        <>
          <ListingVideo url={url} label={name} fills style={styles.picture} />
          <Ionicons name="play-circle-outline" size={40} color={Colors.white} style={styles.play} />
        </>
      )}
    </Pressable>
  );
  return (
    <>
      <DotCarousel
        items={mediaItems(photos, videos)}
        width={width}
        dots={photos.length}
        dotsOver
        onChange={setCurrent}
        renderItem={item}
      />
      <MediaViewer
        photos={photos}
        videos={videos}
        modalVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        selectedIndex={current}
        covered={covered}
      />
    </>
  );
}

const styles = StyleSheet.create({
  item: { height: 250, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: 250, aspectRatio: 'auto', pointerEvents: 'none' },
  play: { position: 'absolute' },
  placeholder: { width: '100%', height: 220, aspectRatio: 'auto' },
});
