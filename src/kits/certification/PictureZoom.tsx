import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { CloseMark } from '@/components/buttons/CloseMark';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Overlay } from '@/components/overlays/Overlay';
import { nativeDriver } from '@/platform/nativeDriver';
import { Colors } from '@/theme';

interface PictureZoomProps {
  image: string;
  /** Called once it has shrunk away. */
  onClose: () => void;
}

const scaleTo = (scale: Animated.Value, toValue: number) =>
  Animated.timing(scale, { toValue, duration: 400, useNativeDriver: nativeDriver });

/** A picture that grows out of the page, and shrinks back. */
export function PictureZoom({ image, onClose }: PictureZoomProps) {
  const { width, height } = useWindowDimensions();
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => scaleTo(scale, 1).start(), [scale]);
  const close = () => scaleTo(scale, 0).start(onClose);

  return (
    <Overlay aria-label="Photo" onRequestClose={close}>
      <View style={styles.backdrop}>
        <Animated.View
          style={[styles.box, { width: width * 0.9, height: height * 0.35, transform: [{ scale }] }]}
        >
          <ListingPicture
            source={image}
            fit="contain"
            style={[styles.picture, { width: width * 0.85, height: height * 0.3 }]}
          />
          <CloseMark color={Colors.white} style={styles.close} onPress={close} />
        </Animated.View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: Colors.white },
  picture: { aspectRatio: 'auto', borderRadius: 10 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
});
