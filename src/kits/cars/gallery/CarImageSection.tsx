import type { CarListing } from '@/api/records';
import { MediaStrip } from '@/components/media/MediaStrip';
import { StripButton } from '@/components/media/StripButton';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { ShareButtons } from '@/shell/ShareButtons';
import type { Sharing } from '@/shell/useSharing';
import { useStore } from '@/store';
import { useSaved } from '@/store/useSaved';

import { BadgeComponent } from '../badges/BadgeComponent';
import type { BadgeSheetProps } from '../badges/badgeSheet';
import { logHeart } from './logHeart';

interface CarImageSectionProps extends BadgeSheetProps, Sharing {
  /** Until its photos are known, the cover stands for them. */
  carItem: CarListing;
  /** Nobody saves a car of their own. */
  isSeller?: boolean;
  /** Opens the read-out; without it there is no button for it. */
  onSpeak?: () => void;
}

/** The head of a car's page: its pictures, its badges and what can be done with the car at once. */
export function CarImageSection(props: CarImageSectionProps) {
  const { carItem, isSeller = false, onSpeak, onShare, onWhatsappShare, whatsAppLoading, ...sheet } = props;
  const sharing = { onShare, onWhatsappShare, whatsAppLoading };
  const { thumbnail, badges, videos, photos = thumbnail ? [{ url: thumbnail }] : [] } = carItem;
  const signedIn = useStore((state) => Boolean(state.user.user));

  const hasPhotos = photos.length > 0;
  useRegisterScreen(hasPhotos ? ScreenNames.BUYER_CAR_IMAGES : undefined);

  return (
    <MediaStrip photos={photos} videos={videos}>
      <BadgeComponent badges={badges} {...sheet} />
      {signedIn && onSpeak && <StripButton slot={3} label="Listen" icon="volume-high" onPress={onSpeak} />}
      {signedIn && !isSeller && <Heart car={carItem} />}
      <ShareButtons {...sharing} />
    </MediaStrip>
  );
}

function Heart({ car }: { car: CarListing }) {
  const { saved, busy, toggle } = useSaved(car.carId, { mark: car.wishlist });
  const press = () => {
    const action = toggle();
    if (action) logHeart(action, car);
  };

  return (
    <StripButton
      slot={2}
      label={saved ? 'Remove from wishlist' : 'Add to wishlist'}
      icon={saved ? 'heart' : 'heart-outline'}
      busy={busy}
      onPress={press}
    />
  );
}
