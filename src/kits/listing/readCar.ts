import { required } from '@/api/errors';
import { carListing } from '@/api/readers';
import type { AuctionEvent, CarListing, SellerProfile } from '@/api/records';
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
  Item?: unknown;
  seller?: SellerProfile;
  auctionEvent?: AuctionEvent;
}

export async function readCar(id: string): Promise<CarRecord> {
  const { Item, seller, auctionEvent } = await api.get<Reply>('car', { id, fields });
  return { ...required(carListing(Item)), sellerDetails: seller, auctionDetails: auctionEvent };
}
