export type LeadType = 'direct' | 'call' | 'scanned' | 'whatsapp';

export interface LeadNote {
  note: string;
  date: number;
  /** Who wrote it. */
  type: 'seller' | 'buyer';
  /** The recording of a call. */
  file?: string;
  /** The text of a WhatsApp message. */
  message?: string;
}

/** Somebody who is interested in a car. */
export interface Lead {
  id: string;
  leadType: LeadType;
  date: number;
  /** How the seller rates it: good, possible, needs attention. */
  status: 'green' | 'yellow' | 'red';
  carId: string;
  buyer: { firstName?: string; lastName?: string; number: string };
  /** All oldest first. */
  notes: LeadNote[];
  callList: LeadNote[];
  whatsappList: LeadNote[];
}

export interface LoanRequest {
  id: string;
  carId: string;
  userEmail: string;
  amount: number;
  date: number;
  /** Absent until the lender has decided. */
  eligible?: boolean;
}

/** What staff note down about a vehicle, one record for each kind of business with it. */
export interface VehicleLead {
  id: string;
  vin: string;
  leadType: VehicleLeadType;
  /** Oldest first. */
  notes: { note: string; date: number; file?: string }[];
  images: { url: string }[];
}
export type VehicleLeadType = 'procurement' | 'offer' | 'test_drive';

/** What a sales agent keeps about a dealer. */
export interface DealerVisits {
  /** E-mails. */
  dealer: string;
  agent: string;
  visited: boolean;
  notes: { date: number; note: string; images: { url: string }[] }[];
}
