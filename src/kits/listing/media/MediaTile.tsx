import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, View } from 'react-native';

import { Image } from '@/components/media/Image';
import { ListingVideo } from '@/components/media/ListingVideo';
import { Colors } from '@/theme';

import type { MediaPart } from './mediaParts';
import { styles } from './MediaManager.styles';

interface MediaTileProps {
  part: MediaPart;
  url: string;
  name: string;
  isCover: boolean;
  /** Whether it's chosen, while the tiles are there to choose from. */
  chosen?: boolean;
  onPress: () => void;
}

export const MediaTile = ({ part, url, name, isCover, chosen, onPress }: MediaTileProps) => (
  <Pressable
    role={chosen === undefined ? 'button' : 'checkbox'}
    aria-label={isCover ? `${name}, thumbnail` : name}
    aria-checked={chosen}
    style={[styles.tile, isCover && styles.cover]}
    onPress={onPress}
  >
    {part === 'photos' ? (
      <Image source={url} contentFit="cover" style={styles.picture} />
    ) : (
      <ListingVideo url={url} label={name} fills style={styles.picture} />
    )}
    {chosen !== undefined && (
      <View style={styles.tick}>
        <Ionicons name={chosen ? 'checkbox' : 'square-outline'} size={26} color={Colors.labelColor} />
      </View>
    )}
  </Pressable>
);
