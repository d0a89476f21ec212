import type { MediaItem } from '@/api/records';

export interface ShownMedia {
  kind: 'image' | 'video';
  url: string;
  /** For screen readers. */
  name: string;
}

/** The photos in their order, then the videos. */
export const mediaItems = (photos: MediaItem[] = [], videos: MediaItem[] = []): ShownMedia[] => [
  ...photos.map(({ url }, index) => ({ kind: 'image' as const, url, name: `Photo ${index + 1}` })),
  ...videos.map(({ url }, index) => ({ kind: 'video' as const, url, name: `Video ${index + 1}` })),
];
