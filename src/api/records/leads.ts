import type { CarListing } from './car';
import type { CarTitle, Contact } from './common';

export type LeadType = 'direct' | 'call' | 'scanned' | 'whatsapp';

export type LeadStatus = 'green' | 'yellow' | 'red';

export interface LeadNote {
  date: number;
  note?: string;
  /** "seller" for what the seller's side wrote. */
  type?: string;
  /** The recording of a call. */
  file?: string;
  /** The text of a WhatsApp message. */
  message?: string;
}

/** Somebody's interest in a car. The lists have the oldest entry first. */
export interface DirectDealLead {
  id?: string;
  date?: number;
  status?: LeadStatus;
  carId?: string;
  car?: Pick<CarListing, 'attributes' | 'price' | 'thumbnail' | 'badges' | 'certifier'>;
  buyer?: Contact;
  seller?: Pick<Contact, 'number'>;
  notes?: LeadNote[];
  callList?: LeadNote[];
  whatsappList?: LeadNote[];
}

export interface DirectDealLeadHit {
  _id: string;
  _source: Pick<DirectDealLead, 'date' | 'status' | 'carId' | 'notes'> & { id: string };
  car?: CarTitle &
    Pick<CarListing, 'bidsEnabled' | 'bidsStartingPrice' | 'badges' | 'seller_id'> & {
      image?: string;
      price?: number;
    };
}

/** Somebody who asked for the number of a car's seller or of a service. */
export interface ContactLead extends Contact {
  date?: number;
}

export type VehicleLeadType = 'procurement' | 'offer' | 'test_drive';

/** The staff's log on one vehicle. */
export interface VehicleLead {
  id: string;
  notes?: LeadNote[];
  images?: { url: string }[];
}
