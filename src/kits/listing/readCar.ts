import { auctionEvent } from '@/api/auctionReaders';
import { required } from '@/api/errors';
import { record } from '@/api/fields';
import { listing } from '@/api/readers';
import type { AuctionEvent, CarListing } from '@/api/records';
import { api } from '@/api/request';

/** A car as its wizard holds it. */
export interface CarRecord extends CarListing {
  /** The event whose id is in `auctionEvent`. */
  auctionDetails?: AuctionEvent;
}

const fields = [
  'attributes,locationData,location,carId,price,vin,photos,videos,equipments,conditions,pricing_history,status',
  'status_history,vehicleDocData,insuranceDocData,drivingLicenseDocData,titleDocData,liens,processingAccounts',
  'titleDocImage,drivingLicenseDocImage,insuranceDocImage,vehicleDocImage,marketPrice,createdAt,badges,seller_id',
  'visible,reportId,reportType,reportFailedReason,thumbnail,additionalInfo,bidsEnabled,bidsStartingPrice',
  'bidsEndingPrice,bidsTimePeriod,bidsDate,bidsTime,auctionHistory,bidsTimeStamp,vehicle_type,views,auctionEvent',
  'certifier',
].join();

interface Reply {
  Item?: object;
  seller?: unknown;
  auctionEvent?: unknown;
}

/** The record as the server has it, with what its answer holds beside it. */
export async function loadCar(id: string) {
  const { Item, seller, auctionEvent: event } = await api.get<Reply>('car', { id, fields });
  return { ...Item, sellerDetails: seller, auctionDetails: event };
}

export const carRecord = record<CarRecord>({ ...listing, auctionDetails: auctionEvent }, 'carId');

export const readCar = async (id: string) => required(carRecord(await loadCar(id)));
