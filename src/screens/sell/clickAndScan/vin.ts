import { required } from '@/api/errors';
import { flag, label, record, text, type Found } from '@/api/fields';
import { findPoint } from '@/api/places';
import type { UserAccount } from '@/api/records';
import { publicApi, send } from '@/api/request';
import { VIN_AUDIT_KEY, VIN_AUDIT_URL } from '@/config';
import { convertImageToBase64 } from '@/platform/files';
import type { GeoPoint } from '@/platform/position';

/** Makers use neither I, O nor Q, which look like digits. */
const VIN = /\b[A-HJ-NPR-Z0-9]{17,18}\b/;

/** The first chassis number that stands in a text as a word of its own. */
export const findVin = (content: string) => VIN.exec(content)?.[0];

export const vinError = (typed: string) => (findVin(typed) ? '' : 'Invalid Vin');

/** What the server reads in a photo; nothing when it holds no text. */
export async function readPhoto(photo: string) {
  const image = `data:image/jpg;base64,${required(await convertImageToBase64(photo))}`;
  const answer = await publicApi.post('ocr/vin', { image });
  return Object.keys(answer).length > 0 ? (text(answer.Text) ?? '') : undefined;
}

const specification = record({
  success: flag,
  attributes: record({ year: label, make: text, model: text, trim: text }),
});
export type Specification = Found<typeof specification>;

/** What the maker has built under this number. */
export async function findSpecification(vin: string) {
  const include = 'attributes,equipment,colors,recalls,warranties,photos';
  const query = { key: VIN_AUDIT_KEY, format: 'json', include, vin };
  const request = { method: 'GET', path: 'specifications', query, headers: {} };
  return required(specification(await send(VIN_AUDIT_URL, request)));
}

const COUNTRY = { code: 'IN', name: 'India' };

/** The vehicle stands where its seller lives, or else where the device is. */
export async function placeOf({ address, city, state }: UserAccount, device: GeoPoint | undefined) {
  const home = address && city ? await findPoint([address, city, state].join(), COUNTRY.code) : undefined;
  return { location: home ?? device ?? null, locationData: { address, city, state, country: COUNTRY.name } };
}
