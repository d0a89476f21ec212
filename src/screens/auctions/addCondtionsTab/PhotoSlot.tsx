import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Image } from '@/components/media/Image';
import { ListingPicture } from '@/components/media/ListingPicture';
import type { PickedFile } from '@/platform/mediaPicker';
import { Colors, Fonts } from '@/theme';

interface PhotoSlotProps {
  /** What it shows, for screen readers. */
  label: string;
  /** Not stored yet; it stands in front of the stored one. */
  photo?: PickedFile;
  image?: string;
  onAdd: () => void;
  onRemove: () => void;
}

export function PhotoSlot({ label, photo, image, onAdd, onRemove }: PhotoSlotProps) {
  if (!photo && !image) {
    return (
      <Pressable role="button" aria-label={`Add Image: ${label}`} style={styles.add} onPress={onAdd}>
        <Ionicons name="add" size={20} color={Colors.blue} />
        <Text style={styles.addText}>Add Image</Text>
      </Pressable>
    );
  }
  const name = `Photo: ${label}`;
  return (
    <View style={styles.photo}>
      {photo ? (
        <Image source={photo.uri} accessibilityLabel={name} style={styles.picture} />
      ) : (
        <ListingPicture source={image} label={name} style={styles.picture} />
      )}
      <Pressable
        role="button"
        aria-label={`Remove photo: ${label}`}
        hitSlop={8}
        style={styles.remove}
        onPress={onRemove}
      >
        <Ionicons name="close" size={16} color={Colors.white} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  add: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, minHeight: 40 },
  addText: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.blue },
  photo: { alignSelf: 'flex-start', paddingTop: 10, paddingRight: 10 },
  picture: { width: 100, height: 80, borderRadius: 8 },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.labelColor,
  },
});
