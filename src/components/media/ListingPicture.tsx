import type { ImageContentFit } from 'expo-image';
import { useState, type PropsWithChildren } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { mediaUrl } from '@/api/uploads';
import { NO_CAR_IMAGE } from '@/assets';

import { Image } from './Image';
import { styles } from './ListingPicture.styles';

interface Band {
  text: string;
  color: string;
}

interface ListingPictureProps {
  /** As the server stores it; without one, or if it fails, the placeholder shows whole. */
  source?: string | null;
  fit?: ImageContentFit;
  /** Across the top, one under the other: "Sold", "Live" … */
  bands?: (Band | false | undefined)[];
  label?: string;
  captured?: boolean;
  /** It has loaded or failed. */
  onSettled?: () => void;
  /** Without measures of its own, the box is as wide as its place and 4 : 3. */
  style?: StyleProp<ViewStyle>;
}

export function ListingPicture(props: PropsWithChildren<ListingPictureProps>) {
  const { source, fit = 'cover', bands = [], label, captured, onSettled, style, children } = props;
  const [broken, setBroken] = useState<string>();
  const shown = source && source !== broken ? source : undefined;

  return (
    <View style={[styles.box, style]}>
      <Image
        captured={captured}
        style={styles.picture}
        source={shown ? mediaUrl(shown) : NO_CAR_IMAGE}
        contentFit={shown ? fit : 'contain'}
        transition={200}
        // A row that is used again must not show the former row's picture until its own is here.
        recyclingKey={shown}
        // The placeholder may fail too: that says nothing of the picture.
        onError={() => shown && setBroken(shown)}
        onRetry={() => setBroken(undefined)}
        onLoadEnd={onSettled}
        accessibilityLabel={label}
      />
      {bands.map(
        (band) =>
          band && (
            <Text key={band.text} style={[styles.band, { backgroundColor: band.color }]}>
              {band.text}
            </Text>
          ),
      )}
      {children}
    </View>
  );
}
