import type { CarListing, CarSearchHit } from '@/api/records';

/** Any record of a car in the shape that the car card draws. */
export function toSearchHit({
  attributes,
  price,
  thumbnail,
  location,
  wishlist,
  cart,
  ...car
}: CarListing): CarSearchHit {
  return {
    _id: car.carId,
    _source: {
      ...car,
      ...attributes,
      car_id: car.carId,
      price: Number(price?.buy_now_price) || undefined,
      image: thumbnail,
      location: location && { lat: location.latitude, lon: location.longitude },
    },
  };
}
