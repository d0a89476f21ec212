import { required } from '@/api/errors';
import { flag, label, listOf, record, text } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import type { CarListing, VehicleType } from '@/api/records';
import { carListing } from '@/api/records/car';
import { api, publicApi } from '@/api/request';
import { CURRENT_ENV, S3_URL } from '@/config';
import { vehicleNumberError } from '@/utils/validators';

/** What the seller picks when no register knows the number; each is "" until then. */
export interface Choice {
  year: string;
  make: string;
  model: string;
  trim: string;
}

export const nothingChosen: Choice = { year: '', make: '', model: '', trim: '' };

/** The vehicle that is about to be listed. */
export type Vehicle = Omit<Choice, 'trim'> & { trim?: string };

/** A brand leads to other models, a model to other variants. */
export function choose(before: Choice, change: Partial<Choice>): Choice {
  const after = { ...before, ...change };
  if (after.make !== before.make) return { ...after, model: '', trim: '' };
  if (after.model !== before.model) return { ...after, trim: '' };
  return after;
}

/** The photo of a chassis gives its number in place of the one on the plate. */
const CHASSIS_NUMBER = /^[A-HJ-NPR-Z0-9]{17}$/;

/** While it is typed, its state counts too; a number that the camera has read is looked up in any case. */
export const numberRules = {
  keeps: (typed: string) => typed.toUpperCase(),
  // What was pasted in small letters stands in capitals, and is as good.
  typed: (typed: string) => vehicleNumberError(typed.toUpperCase(), { checkState: true }),
  sent: (given: string) => (CHASSIS_NUMBER.test(given) ? '' : vehicleNumberError(given)),
};

const named = record({ CurrentTextValue: text }, 'CurrentTextValue');
const registered = record(
  {
    RegistrationYear: label,
    CarMake: named,
    CarModel: named,
    attributes: record({ trim: text }),
  },
  'CarMake',
  'CarModel',
);

/** The registered vehicle, or true when it is on sale already. Fails when there is no record of it. */
export async function findVehicle(vin: string): Promise<Vehicle | true> {
  const answer = await publicApi.get('car/vin', {
    vin,
    type: 'source',
  });
  if (flag(answer.isCarExist)) return true;
  const { RegistrationYear = '', CarMake, CarModel, attributes } = required(registered(answer.Item));
  return {
    year: String(RegistrationYear),
    make: CarMake.CurrentTextValue,
    model: CarModel.CurrentTextValue,
    trim: attributes?.trim,
  };
}

export async function isListed(vin: string) {
  return flag((await publicApi.get('car/find', { vin })).isCarExist) === true;
}

/** Starts a listing and gives its id. */
export async function createListing(listing: {
  vin: string;
  userId: string;
  vehicleType: VehicleType;
  chosen?: Choice;
}) {
  const { vin, userId, vehicleType, chosen } = listing;
  const body = { vin, userId, locationData: {}, vehicle_type: vehicleType, promotionCode: '', ...chosen };
  return beginListing(body);
}

/** The same for what another way of finding the vehicle knows of it. */
export function beginListing<Body extends { vin: string; userId: string; location?: unknown }>(body: Body) {
  const { vin, userId } = body;
  const isOwnDraft = ({ seller_id, status }: CarListing) =>
    seller_id === userId && status === 'CAR_UPLOAD_INITIATED';
  return sendOnce(
    // The device may have moved meanwhile.
    ['car/vin', { ...body, location: undefined }],
    async () => {
      const { Item } = await api.post('car/vin', body);
      return required(text(Item?.carId));
    },
    async () => {
      const { Item } = await api.get('car/vin', { vin, type: 'system' });
      return listOf(carListing)(Item)?.find(isOwnDraft)?.carId;
    },
  );
}

export function brandLogo({ make }: Vehicle, vehicleType: VehicleType) {
  const [brand = ''] = make.toLowerCase().split(' ');
  return S3_URL + (vehicleType === 'car' ? `carmakes/${brand}.png` : `bikemakes/${brand}.jpg`);
}

/** The public may leave the variant open; testers are to name it. */
export const isChosen = ({ year, make, model, trim }: Choice) =>
  [year, make, model].every(Boolean) && (CURRENT_ENV === 'prod' || trim !== '');
