import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { MediaStrip } from '@/components/media/MediaStrip';
import { registerScreen, ScreenNames } from '@/shell/analytics';
import { useStore } from '@/store';
import { useSaved } from '@/store/useSaved';
import { Colors, Shadows } from '@/theme';

import { BadgeComponent } from '../badges/BadgeComponent';
import type { BadgeSheetProps } from '../badges/badgeSheet';
import { logHeart } from './logHeart';
import type { CarSharing } from './useCarSharing';

interface CarImageSectionProps extends BadgeSheetProps, CarSharing {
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
  const { thumbnail, badges, videos, photos = thumbnail ? [{ url: thumbnail }] : [] } = carItem;
  const signedIn = useStore((state) => Boolean(state.user.user));

  const hasPhotos = photos.length > 0;
  useEffect(() => {
    if (hasPhotos) registerScreen(ScreenNames.BUYER_CAR_IMAGES);
  }, [hasPhotos]);

  return (
    <MediaStrip photos={photos} videos={videos}>
      <BadgeComponent badges={badges} {...sheet} />
      {signedIn && onSpeak && <RoundButton slot={3} label="Listen" icon="volume-high" onPress={onSpeak} />}
      {signedIn && !isSeller && <Heart car={carItem} />}
      <RoundButton slot={1} label="Share" icon="share-social" onPress={onShare} />
      <RoundButton
        slot={0}
        label="Share on WhatsApp"
        icon="logo-whatsapp"
        busy={whatsAppLoading}
        onPress={onWhatsappShare}
      />
    </MediaStrip>
  );
}

interface RoundButtonProps {
  /** From the right edge on; the others keep their places when one isn't there. */
  slot: number;
  label: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  busy?: boolean;
  onPress: () => void;
}

const RoundButton = ({ slot, icon, ...button }: RoundButtonProps) => (
  <View style={[styles.button, { right: 10 + 40 * slot }]}>
    <CardButton {...button}>
      <Ionicons name={icon} size={20} color={Colors.primary_Color} />
    </CardButton>
  </View>
);

function Heart({ car }: { car: CarListing }) {
  const { saved, busy, toggle } = useSaved(car.carId, { mark: car.wishlist });
  const press = () => {
    const action = toggle();
    if (action) logHeart(action, car);
  };

  return (
    <RoundButton
      slot={2}
      label={saved ? 'Remove from wishlist' : 'Add to wishlist'}
      icon={saved ? 'heart' : 'heart-outline'}
      busy={busy}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 15,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
});
