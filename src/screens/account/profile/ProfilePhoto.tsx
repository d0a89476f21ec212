import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, View } from 'react-native';

import { usePhotoSource, type PhotoSource } from '@/components/media/usePhotoSource';
import { PhotoPickerSheet } from '@/components/overlays/PhotoPickerSheet';
import type { PickedFile } from '@/platform/mediaPicker';
import { Colors } from '@/theme';

import { Avatar } from '../Avatar';

interface ProfilePhotoProps {
  /** As the user's record holds it. */
  image?: string;
  /** Takes its place once the form is saved. */
  picked?: PickedFile;
  onPicked: (photo: PickedFile, source: PhotoSource) => void;
}

export function ProfilePhoto({ image, picked, onPicked }: ProfilePhotoProps) {
  const source = usePhotoSource(onPicked);
  return (
    <View style={styles.photo}>
      <Avatar image={image} picked={picked?.uri} />
      <Pressable role="button" aria-label="Change photo" style={styles.pencil} onPress={source.open}>
        <Ionicons name="pencil" size={18} color={Colors.white} />
      </Pressable>
      <PhotoPickerSheet
        {...source.sheet}
        title="Upload Photo"
        description="Choose your profile picture"
        snapPoints={[1, 450]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { alignSelf: 'center' },
  pencil: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.orange,
  },
});
