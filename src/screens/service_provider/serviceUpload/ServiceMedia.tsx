import type { ServiceListing } from '@/api/records';
import { mediaUrl } from '@/api/uploads';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { resolved, type Media } from '@/kits/listing/media/mediaParts';
import { MediaTab } from '@/kits/listing/media/MediaTab';
import { MEGABYTE } from '@/kits/listing/media/useUploads';

const mediaOf = ({ photos, videos, image }: ServiceListing): Media => ({
  photos: resolved(photos),
  videos: resolved(videos),
  cover: image && mediaUrl(image),
});

const changedService = ({ cover, ...lists }: Partial<Media>): Partial<ServiceListing> => ({
  ...lists,
  ...(cover && { image: cover }),
});

const common = { largest: 20 * MEGABYTE, clearsMarks: true };
const photoWords = {
  advice: 'You must upload a minimum of 2 images (less than 10MB)',
  sheet: { title: 'Upload Photo', description: 'Choose option for service media' },
};
const videoWords = {
  advice: 'For best results, take a video showing the exterior and a video showing the interior',
};

export const ServiceMedia = ({ listing, save, onNext }: TabProps<'service'>) => (
  <MediaTab
    media={mediaOf(listing)}
    save={(part, change) => save(part, (held) => changedService(change(mediaOf(held))))}
    settings={{
      photos: { ...common, folder: `serviceMedia/images/${listing.id}/`, words: photoWords },
      videos: { ...common, folder: `serviceMedia/videos/${listing.id}/`, words: videoWords },
    }}
    camera={{ kind: 'service', id: listing.id }}
    onNext={onNext}
  />
);
