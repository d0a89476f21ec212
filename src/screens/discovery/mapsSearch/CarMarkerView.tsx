import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import type { CarSearchHit } from '@/api/records';
import { Image } from '@/components/media/Image';
import { MapMarker } from '@/components/media/MapView';
import { S3_URL } from '@/config';
import { hitPoint } from '@/kits/map/hitPoint';
import type { CardStrip } from '@/kits/map/useCardStrip';
import { generateShortDescription } from '@/utils/format';

const pictureOf = ({ vehicle_type: type = 'car' }: CarSearchHit['_source']) =>
  `${S3_URL}assets/markers/${type === 'car' ? 'car_v2' : type}.png`;

const SIZE = 50;

/** A marker for each car of the strip; that of the card in the centre is the largest. */
export const CarMarkerView = ({ strip }: { strip: CardStrip<CarSearchHit> }) =>
  strip.hits.map((hit, index) => <CarMarker key={hit._id} hit={hit} index={index} strip={strip} />);

interface CarMarkerProps {
  hit: CarSearchHit;
  index: number;
  strip: CardStrip<CarSearchHit>;
}

function CarMarker({ hit, index, strip }: CarMarkerProps) {
  const { offset, step } = strip;
  const [loaded, setLoaded] = useState(false);
  const position = hitPoint(hit);
  /** Only these can change their size while the strip moves. */
  const grows = Math.abs(index - strip.index) <= 1;
  // Not its scale: phones draw a marker into a picture of its size, and Android only anew when that changes.
  const size = grows
    ? offset.interpolate({
        inputRange: [(index - 1) * step, index * step, (index + 1) * step],
        outputRange: [SIZE, 1.5 * SIZE, SIZE],
        extrapolate: 'clamp',
      })
    : SIZE;
  return (
    position && (
      <MapMarker
        position={position}
        label={generateShortDescription(hit, 20)}
        onTop={index === strip.index}
        still={loaded && !grows}
        onPress={() => strip.show(index)}
      >
        <Animated.View style={{ width: size, height: size }}>
          <Image
            captured
            source={pictureOf(hit._source)}
            style={styles.picture}
            contentFit="cover"
            onLoad={() => setLoaded(true)}
          />
        </Animated.View>
      </MapMarker>
    )
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
});
