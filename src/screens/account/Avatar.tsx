import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { mediaUrl } from '@/api/uploads';
import { DEFAULT_USER } from '@/assets';
import { Image } from '@/components/media/Image';
import { Colors } from '@/theme';

interface AvatarProps {
  /** As the user's record holds it. */
  image?: string;
  /** The local address of a photo that is to take its place. */
  picked?: string;
}

export function Avatar({ image, picked }: AvatarProps) {
  // A photo may have been replaced under its address, so each visit asks for it anew.
  const [opened] = useState(() => new Date().toUTCString());
  const stored = image && `${mediaUrl(image)}?time=${encodeURIComponent(opened)}`;
  return (
    <Image
      source={picked || stored || DEFAULT_USER}
      placeholder={DEFAULT_USER}
      // Nothing of the user stays on the device after signing out.
      cachePolicy="none"
      placeholderContentFit="cover"
      accessibilityLabel="Profile photo"
      style={styles.photo}
    />
  );
}

const styles = StyleSheet.create({
  photo: { width: 150, height: 150, borderRadius: 75, backgroundColor: Colors.lightBackground },
});
