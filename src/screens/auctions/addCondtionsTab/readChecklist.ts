import { required } from '@/api/errors';
import { carListing, certification, certificationTemplate } from '@/api/readers';
import type { SellerProfile } from '@/api/records';
import { api, publicApi } from '@/api/request';
import { logEvent, ScreenNames } from '@/shell/analytics';

import { openChecklist, tabsOf } from './checklist';

const fields = 'attributes,locationData,location,carId,vin,seller,seller_id,bidsEnabled,bidsStartingPrice';

async function readCar(id: string) {
  logEvent('get_car_by_id', ScreenNames.BUYER_CAR_DETAILS, { id });
  const { Item, seller } = await publicApi.get<{ Item?: unknown; seller?: SellerProfile }>('car', {
    id,
    fields,
  });
  return { car: required(carListing(Item)), seller };
}

/** A car that nobody has inspected yet has an empty one; an answer that can't be read is no such car. */
async function readReport(carId: string) {
  const { data } = await api.get<{ data?: unknown }>('car/certifications/car-certifications', { carId });
  return required(certification(data ?? {}));
}

async function readTemplate() {
  const template = await publicApi.get<unknown>('car/certifications', { vehicleType: 'car' });
  return required(certificationTemplate(template));
}

/** Fails unless all of it is there: a report that couldn't be read would be overwritten by an empty one. */
export async function readChecklist(carId: string) {
  const [inspected, report, template] = await Promise.all([
    readCar(carId),
    readReport(carId),
    readTemplate(),
  ]);
  logEvent('get_conditions', ScreenNames.ADD_CONDITION);
  return { ...inspected, tabs: tabsOf(template), start: openChecklist(report, template) };
}

export type LoadedChecklist = Awaited<ReturnType<typeof readChecklist>>;
