// eslint-disable-next-line no-restricted-imports -- the one place
import { Image as ExpoImage, type ImageProps } from 'expo-image';

/** A picture. Without a name it's decoration, which screen readers pass over; they would read out its file's name. */
export const Image = ({ accessibilityLabel = '', ...picture }: ImageProps) => (
  <ExpoImage accessibilityLabel={accessibilityLabel} {...picture} />
);
