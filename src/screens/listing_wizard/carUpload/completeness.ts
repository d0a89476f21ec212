import type { CarListing } from '@/api/records';
import { MIN_PHOTOS } from '@/kits/listing/media/mediaParts';
import { statuses } from '@/utils/listingStatus';

type Car = Partial<CarListing>;

/** Whether buyers can tell what vehicle it is. Only cars have a body type. */
export function getCarDetailsCheck({ vin, vehicle_type = 'car', attributes = {} }: Car) {
  const { make, model, type, year, odometerRange, exterior_color, fuel_type, trim } = attributes;
  const bodyStyle = vehicle_type === 'car' ? type : 'none';
  const distance = [odometerRange?.min, odometerRange?.max];
  return [vin, make, model, bodyStyle, year, ...distance, exterior_color, fuel_type, trim].every(Boolean);
}

export const hasPhotos = ({ photos = [] }: Car) => photos.length >= MIN_PHOTOS;

export const hasConditions = ({ conditions = [] }: Car) => conditions.length > 0;

/** A price counts once it has been saved here, to buy now or to start the bidding. */
export const checkPriceData = ({ price, pricing_history = [], auctionHistory = [] }: Car) =>
  Boolean(price?.buy_now_price && pricing_history.length > 0) || auctionHistory.length > 0;

export const isUnderReview = ({ status }: Car) => status === statuses.CAR_REVIEW_SUBMIT.key;
