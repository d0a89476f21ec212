import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  url: string;
  label: string;
  /** Fills its box, cut at the edges, instead of showing whole. */
  fills?: boolean;
  /** The player's own buttons to play and seek. Without them it's a still picture. */
  controls?: boolean;
  autoplay?: boolean;
  /** Starts over at its end. */
  loops?: boolean;
  /** Stops when it goes out of sight. */
  onView?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Video({
  url,
  label,
  fills,
  controls = false,
  autoplay,
  loops = false,
  onView = true,
  style,
}: VideoProps) {
  const player = useVideoPlayer(url, (made) => {
    made.loop = loops;
  });
  useEffect(() => {
    if (!onView) player.pause();
    else if (autoplay) player.play();
  }, [player, onView, autoplay]);
  return (
    <VideoView
      player={player}
      nativeControls={controls}
      contentFit={fills ? 'cover' : 'contain'}
      accessibilityLabel={label}
      style={style}
    />
  );
}
