import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { VideoProps } from './Video';

export function Video({ url, label, fills, controls, autoplay, loops, onView = true, style }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (!onView) video.current?.pause();
    // Browsers refuse a video with sound that nobody has pressed; its buttons are there then.
    else if (autoplay) video.current?.play().catch(() => {});
  }, [onView, autoplay]);
  return (
    <View style={style}>
      <video
        ref={video}
        // Browsers on phones load nothing of a resting video; the fragment has them show its first picture.
        src={`${url}#t=0.001`}
        aria-label={label}
        controls={controls}
        loop={loops}
        preload="metadata"
        playsInline
        style={{ width: '100%', height: '100%', objectFit: fills ? 'cover' : 'contain' }}
      />
    </View>
  );
}
