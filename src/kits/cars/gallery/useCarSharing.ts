import type { CarListing } from '@/api/records';
import { mediaUrl } from '@/api/uploads';
import { errorToast } from '@/components/overlays/toasts';
import { shareText } from '@/platform/share';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { shareMessage, shareOnWhatsapp } from '@/shell/shareOnWhatsapp';
import { carShareLink } from '@/utils/shareLinks';
import { useAction } from '@/utils/useAction';

export interface CarSharing {
  onShare: () => void;
  onWhatsappShare: () => void;
  /** Its photos are being made ready. */
  whatsAppLoading: boolean;
}

/** The two ways to pass a car on from its page. `failure` is what the user is told where neither may fail quietly. */
export function useCarSharing(car: CarListing, failure?: string): CarSharing {
  const { carId, attributes = {}, locationData, photos = [] } = car;
  const { year, make, model, trim } = attributes;
  const link = carShareLink({ id: carId, year, make, model, locationData });

  const share = useAction(
    async () => {
      const title = ['Share', year, make, model, trim].filter(Boolean).join(' ');
      const sent = await shareText({ title, message: shareMessage(link) });
      if (sent) logEvent('share_car_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
    },
    (error) => {
      console.warn('Error sharing the car:', error);
      if (failure) errorToast(failure);
    },
  );
  const whatsapp = useAction(
    async () => {
      const pictures = async () => photos.map(({ url }) => mediaUrl(url));
      await shareOnWhatsapp({ link, title: 'Share Via WhatsApp', pictures });
      logEvent('whatsapp_share_car_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
    },
    () => errorToast(failure ?? "Couldn't share images"),
  );
  return { onShare: share.run, onWhatsappShare: whatsapp.run, whatsAppLoading: whatsapp.busy };
}
