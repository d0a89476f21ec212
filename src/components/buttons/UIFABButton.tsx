/*
 * Draws a round button at the right edge, with a title tab beside it when there is a `text`. The
 * hooks from `floating` give the circle's size and its distance from the bottom, which depends on
 * `others`. The remaining props are spread last, so a caller's `aria-label` wins over the `text`.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  Text,
  View,
  type ImageSourcePropType,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Colors } from '@/theme';

import { Image } from '../media/Image';
import { useButtonHeight, useButtonSize } from '../page/floating';
import { styles } from './UIFABButton.styles';

interface UIFABButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  text?: string;
  /**
   * Puts a spinner in place of the picture; it doesn't disable the button by itself.
   */
  loading?: boolean;
  icon?: ReactNode;
  /** Wins over `icon`. */
  image?: ImageSourcePropType;
  /** How many others stand between it and the live chat's bubble. */
  others?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the circle, after its size, and so can change it; `containerStyle` can likewise move
   * the whole button.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  titleViewStyle?: StyleProp<ViewStyle>;
}

/** Floats over a list or a map. Without a `text` it needs an `aria-label`. */
export function UIFABButton({
  text = '',
  loading = false,
  icon,
  image,
  others = 0,
  containerStyle,
  buttonStyle,
  titleViewStyle,
  ...pressable
}: UIFABButtonProps) {
  const size = useButtonSize();
  const picture = image ? <Image source={image} style={styles.image} /> : icon;
  return (
    <Pressable
      role="button"
      aria-label={text || undefined}
      aria-busy={loading}
      style={[styles.container, { bottom: useButtonHeight(others) }, containerStyle]}
      {...pressable}
    >
      {text ? (
        <View style={[styles.titleTab, titleViewStyle]}>
          <Text style={styles.title}>{text}</Text>
        </View>
      ) : null}
      <View style={[styles.circle, { width: size, height: size }, buttonStyle]}>
        {loading ? <ActivityIndicator color={Colors.white} /> : picture}
      </View>
    </Pressable>
  );
}
