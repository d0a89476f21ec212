import { WEB_APP_URL } from '@/config';

export interface SharedCar {
  id: string;
  year?: string | number;
  make?: string;
  model?: string;
  locationData?: { city?: string; state?: string; zipCode?: string };
}

/** These part an address, so inside a name they would cut the link short. */
const encodeName = (text: string) => encodeURI(text).replace(/[?#&+]/g, encodeURIComponent);

const link = ({ id, year, make, model, locationData: { city, state, zipCode } = {} }: SharedCar) => {
  const slug = [year, make, model, city, state, zipCode, id].filter(Boolean).join('-');
  return `${WEB_APP_URL}products/buy/${encodeName(slug)}`;
};

/** The web address of a car. The app finds the id in it by its five groups, so that comes last. */
export const carShareLink = ({ make, model, locationData, ...car }: SharedCar) =>
  link({
    ...car,
    make: make?.toLowerCase(),
    model: model?.toLowerCase().replaceAll('/', ''),
    locationData: {
      ...locationData,
      city: locationData?.city?.toLowerCase(),
      state: locationData?.state?.toLowerCase(),
    },
  });

interface SharedService {
  id: string;
  name?: string;
  city?: string;
}

/** The web address of a service; WhatsApp gets it in small letters. */
export function serviceShareLink({ id, name, city }: SharedService, { forWhatsapp = false } = {}) {
  const whole = [name, city].filter(Boolean).join('-');
  const title = forWhatsapp ? whole.toLowerCase().replaceAll('/', '') : whole;
  return `${WEB_APP_URL}services/${encodeName(title ? `${title}-${id}` : id)}`;
}

/** The address on a car's poster, which opens the page with the read-out on. */
export const carPosterLink = (car: SharedCar) => `${link(car)}?voiceEnabled=true`;
