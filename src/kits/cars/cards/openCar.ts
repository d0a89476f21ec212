import type { CarListing, CarSearchHit } from '@/api/records';
import { navigate } from '@/shell/navigation';
import { store } from '@/store';
import { glimpseCar } from '@/store/cars';

/** The listing as far as a card knows it. */
export function toListing({ _id, _source }: CarSearchHit): CarListing {
  const { image, price, location, seller, wishlist: _marks, cart: _cart, ...shown } = _source;
  const { year, make, model, trim, odometerRange, sold, ...car } = shown;
  return {
    ...car,
    carId: _id,
    attributes: { year, make, model, trim, odometerRange, sold },
    thumbnail: image,
    price: { buy_now_price: price },
    location: location && { latitude: location.lat, longitude: location.lon },
    seller,
    sellerDetails: { role: seller?.type, verified: seller?.verified },
  };
}

/** The car's page, about to open, starts with what the card shows. */
export const glimpse = (hit: CarSearchHit) => store.dispatch(glimpseCar(toListing(hit)));

export function openCar(hit: CarSearchHit) {
  glimpse(hit);
  navigate('Car', { carId: hit._id });
}
