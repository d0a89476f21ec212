import { listOf } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import type { CarListing } from '@/api/records';
import { carListing } from '@/api/records/car';
import { contactLeads } from '@/api/records/leads';
import { api } from '@/api/request';

export interface CarChoice {
  Name: string;
  value: string;
}

const toChoice = ({ vin, attributes = {}, carId }: CarListing): CarChoice => {
  const { year, make, model, trim } = attributes;
  return { Name: `${vin ?? ''}-${[year, make, model, trim].join(' ')}`, value: carId };
};

export async function findCars(sellerId: string, searchText: string) {
  const query = { searchText, id: sellerId, version: 'v2' };
  const { Item } = await api.get('seller/cars', query);
  return (listOf(carListing)(Item) ?? []).map(toChoice);
}

interface NewLead {
  number: string;
  carId: string;
  note: string;
  /** The seller's. */
  userId: string;
}

/** Whose answer gets lost is looked for among the car's buyers, or a second try would add them again. */
export function addCarLead(lead: NewLead) {
  const { carId, number } = lead;
  return sendOnce<unknown>(
    ['add_lead', lead],
    () => api.post('car/direct-deal', { type: 'add_lead', ...lead }),
    async ({ since }) => {
      const { list } = await api.get('car/direct-deal', { carId });
      return contactLeads(list)?.find((buyer) => buyer.number === number && (buyer.date ?? 0) >= since);
    },
  );
}
