import { listOf, moment, record, type Found } from '../fields';
import { contactFields } from './common';

export type LeadType = 'direct' | 'call' | 'scanned' | 'whatsapp';
export type VehicleLeadType = 'procurement' | 'offer' | 'test_drive';

const lead = record({ ...contactFields, date: moment });
/** Somebody who asked for the number of a car's seller or of a service. */
export interface ContactLead extends Found<typeof lead> {}

/** Those who have asked for a number; the server may leave out an empty list. */
export const contactLeads = (list: unknown) => listOf(lead)(list ?? []);
