import type { Contact } from './common';

export type LeadType = 'direct' | 'call' | 'scanned' | 'whatsapp';

/** Somebody who asked for the number of a car's seller or of a service. */
export interface ContactLead extends Contact {
  date?: number;
}

export type VehicleLeadType = 'procurement' | 'offer' | 'test_drive';
