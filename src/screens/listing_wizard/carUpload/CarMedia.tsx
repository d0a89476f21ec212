import type { CarListing } from '@/api/records';
import { mediaUrl } from '@/api/uploads';
import type { TabProps } from '@/kits/listing/frame/wizardTabs';
import { resolved, type Media } from '@/kits/listing/media/mediaParts';
import { MediaTab } from '@/kits/listing/media/MediaTab';
import { logEvent, ScreenNames, SellEvents } from '@/shell/analytics';

const mediaOf = ({ photos, videos, thumbnail }: CarListing): Media => ({
  photos: resolved(photos),
  videos: resolved(videos),
  cover: thumbnail && mediaUrl(thumbnail),
});

const changedCar = ({ cover, ...lists }: Partial<Media>): Partial<CarListing> => ({
  ...lists,
  ...(cover && { thumbnail: cover }),
});

const events = {
  photos: { name: SellEvents.SELL_CAR_MEDIA_IMAGES, operation: 8 },
  videos: { name: SellEvents.SELL_CAR_MEDIA_VIDEOS, operation: 9 },
};

export const CarMedia = ({ listing: car, user, save, onNext }: TabProps) => (
  <MediaTab
    media={mediaOf(car)}
    save={(part, change) => save(part, (held) => changedCar(change(mediaOf(held))))}
    settings={{
      photos: { folder: `carimages/${car.vin}/` },
      videos: {
        folder: `carvideos/${car.vin}/`,
        largest: user.role === 'certifier' ? Infinity : undefined,
      },
    }}
    camera={{ kind: 'car', id: car.carId, vin: car.vin }}
    onUploaded={(part, sent) => {
      const { name, operation } = events[part];
      logEvent(name, ScreenNames.SELL_CAR_UPLOAD_MEDIA, { operation, ...sent });
    }}
    onNext={onNext}
  />
);
