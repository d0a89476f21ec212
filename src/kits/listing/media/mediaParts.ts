import type { MediaItem } from '@/api/records';
import { mediaUrl } from '@/api/uploads';

/** What a listing shows of itself. Addresses are whole ones. */
export interface Media {
  photos: MediaItem[];
  videos: MediaItem[];
  /** The address of the photo that stands for the listing. */
  cover?: string;
}

export const resolved = (items: MediaItem[] = []): MediaItem[] =>
  items.map(({ url, validated }) => ({ url: mediaUrl(url), validated: validated === true }));

export type MediaPart = 'photos' | 'videos';

export const MIN_PHOTOS = 2;

export const ONLY_IMAGES = 'Only images are allowed';

export const texts = {
  photos: {
    title: 'Photos',
    advice:
      'You can upload a minimum of 2 images (less than 10MB), but the more you do, the more likely it is your vehicle will sell.',
    item: 'Photo',
    one: 'Image',
    many: 'Images',
    sheet: { title: 'Upload Photo', description: 'Choose option for car media' },
  },
  videos: {
    title: 'Videos',
    advice:
      'For best results, take a video showing the exterior, a video showing the interior, and a video showing the engine.',
    item: 'Video',
    one: 'Video',
    many: 'Videos',
    sheet: { title: 'Upload Videos', description: 'Choose Videos or Take Videos', isVideo: true },
  },
};

/** Those that the listing lacks: an earlier try may have got there unheard. */
const added = (held: MediaItem[], urls: string[]) =>
  urls.filter((url) => !held.some((item) => item.url === url)).map((url) => ({ url, validated: false }));

/** After new photos the operator looks at all of them again. The first one ever becomes the cover. */
export const withPhotos = ({ photos }: Media, urls: string[]): Partial<Media> => ({
  photos: [...photos.map(({ url }) => ({ url, validated: false })), ...added(photos, urls)],
  ...(photos.length === 0 && { cover: urls[0] }),
});

export const withVideos = ({ videos }: Media, urls: string[]): Partial<Media> => ({
  videos: [...videos, ...added(videos, urls)],
});
