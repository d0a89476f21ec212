import { ApiError, required } from '@/api/errors';
import { asked, record, type Found } from '@/api/fields';
import { auctionEvent } from '@/api/records/bidding';
import { listing } from '@/api/records/car';
import { api } from '@/api/request';

const fields = [
  'attributes,locationData,location,carId,price,vin,photos,videos,equipments,conditions,pricing_history,status',
  'status_history,vehicleDocData,insuranceDocData,drivingLicenseDocData,titleDocData,liens,processingAccounts',
  'titleDocImage,drivingLicenseDocImage,insuranceDocImage,vehicleDocImage,marketPrice,createdAt,badges,seller_id',
  'visible,reportId,reportType,reportFailedReason,thumbnail,additionalInfo,bidsEnabled,bidsStartingPrice',
  'bidsEndingPrice,bidsTimePeriod,bidsDate,bidsTime,auctionHistory,bidsTimeStamp,vehicle_type,views,auctionEvent',
  'certifier',
].join();

/** The record as the server has it, with what its answer holds beside it. */
export async function loadCar(id: string) {
  const { Item, seller, auctionEvent: event } = await api.get('car', { id, fields });
  // Taken for the car's word, this would empty all that is known of it.
  if (Object.keys(Item ?? {}).length === 0) throw new ApiError('The answer holds no car');
  return { ...asked(fields), ...Item, sellerDetails: seller, auctionDetails: event };
}

/** A car as its wizard holds it. */
export const carRecord = record(
  {
    ...listing,
    /** The event whose id is in `auctionEvent`. */
    auctionDetails: auctionEvent,
  },
  'carId',
);
export interface CarRecord extends Found<typeof carRecord> {}

export const readCar = async (id: string) => required(carRecord(await loadCar(id)));
