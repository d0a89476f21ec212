import type { CarListing } from '@/api/records';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useSharing } from '@/shell/useSharing';
import { carShareLink } from '@/utils/shareLinks';

const events = { share: 'share_car_mobile_click', whatsapp: 'whatsapp_share_car_mobile_click' };

/** The two ways to pass a car on from its page. `failure` is what the user is told where neither may fail quietly. */
export function useCarSharing(car: CarListing, failure?: string) {
  const { carId, attributes = {}, locationData, photos } = car;
  const { year, make, model, trim } = attributes;
  return useSharing({
    title: ['Share', year, make, model, trim].filter(Boolean).join(' '),
    link: carShareLink({ id: carId, year, make, model, locationData }),
    photos,
    onShared: (way) => logEvent(events[way], ScreenNames.BUYER_CAR_DETAILS),
    failure,
    whatsappFailure: failure,
  });
}
