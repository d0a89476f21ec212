import { required } from '@/api/errors';
import { profile } from '@/api/records/account';
import { carListing } from '@/api/records/car';
import { certification, certificationTemplate } from '@/api/records/certification';
import { api, publicApi } from '@/api/request';
import { readReport } from '@/kits/certification/useCertification';
import { logEvent, ScreenNames } from '@/shell/analytics';

import { openChecklist, tabsOf } from './checklist';

const fields = 'attributes,locationData,location,carId,vin,seller,seller_id,bidsEnabled,bidsStartingPrice';

async function readCar(id: string) {
  logEvent('get_car_by_id', ScreenNames.BUYER_CAR_DETAILS, { id });
  const { Item, seller } = await publicApi.get('car', { id, fields });
  return { car: required(carListing(Item)), seller: profile(seller) };
}

/** The last one of each car. Its photos may still be on their way after the certifier has left the checklist. */
const saves = new Map<string, Promise<unknown>>();
export const keepSave = (carId: string, save: Promise<unknown>) =>
  void saves.set(
    carId,
    save.catch(() => undefined),
  );

/** A car that nobody has inspected yet has an empty one; an answer that can't be read is no such car. */
async function readSaved(carId: string) {
  await saves.get(carId);
  return required(certification((await readReport(api, carId)) ?? {}));
}

async function readTemplate() {
  const template = await publicApi.get('car/certifications', { vehicleType: 'car' });
  return required(certificationTemplate(template));
}

/** Fails unless all of it is there: a report that couldn't be read would be overwritten by an empty one. */
export async function readChecklist(carId: string) {
  const [inspected, report, template] = await Promise.all([readCar(carId), readSaved(carId), readTemplate()]);
  logEvent('get_conditions', ScreenNames.ADD_CONDITION);
  return { ...inspected, tabs: tabsOf(template), start: openChecklist(report, template) };
}

export type LoadedChecklist = Awaited<ReturnType<typeof readChecklist>>;
