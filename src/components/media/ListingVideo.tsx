import { View } from 'react-native';

import { mediaUrl } from '@/api/uploads';
import type { VideoProps } from '@/platform/heavy/Video';
import { Colors } from '@/theme';

import { ErrorBoundary } from '../states/ErrorBoundary';
import { later } from '../states/later';

const Video = later(() => import('@/platform/heavy/Video').then((m) => m.Video), null);

/** A listing's video. The player is loaded with the first one; if it can't be, only this box is without it. */
export const ListingVideo = ({ url, ...video }: VideoProps) => (
  <ErrorBoundary
    instead={(notice) => (
      <View style={[video.style, { backgroundColor: Colors.white }]}>{video.controls && notice}</View>
    )}
  >
    <Video url={mediaUrl(url)} {...video} />
  </ErrorBoundary>
);
