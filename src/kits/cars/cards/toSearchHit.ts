import type { CarListing, CarSearchHit } from '@/api/records';

/** Any record of a car in the shape that the car card draws. Some leave the id to the record around them. */
export function toSearchHit(record: Partial<CarListing>, carId = record.carId ?? ''): CarSearchHit {
  const { attributes, price, thumbnail, location, wishlist, cart, ...car } = record;
  return {
    _id: carId,
    _source: {
      ...car,
      ...attributes,
      car_id: carId,
      price: Number(price?.buy_now_price) || undefined,
      image: thumbnail,
      location: location && { lat: location.latitude, lon: location.longitude },
    },
  };
}
