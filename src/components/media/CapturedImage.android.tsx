import type { ImageProps } from 'expo-image';
// eslint-disable-next-line no-restricted-imports -- for `Image` only
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

const modes = {
  cover: 'cover',
  contain: 'contain',
  fill: 'stretch',
  none: 'none',
  'scale-down': 'center',
} as const;

/**
 * Maps draw each marker into a picture of its own, as does a capture of the screen. What `expo-image` shows may lie in
 * graphics memory, from where nothing can be drawn so: Android would end the app.
 */
export const CapturedImage = ({ source, contentFit = 'cover', style, ...props }: ImageProps) => (
  <Image
    source={typeof source === 'string' ? { uri: source } : (source as ImageSourcePropType)}
    resizeMode={modes[contentFit]}
    style={style as StyleProp<ImageStyle>}
    // A marker is drawn for the last time as soon as its picture has loaded.
    fadeDuration={0}
    accessibilityLabel={props.accessibilityLabel}
    onLoad={() => props.onLoad?.(undefined as never)}
    onLoadEnd={props.onLoadEnd}
    onError={() => props.onError?.(undefined as never)}
  />
);
