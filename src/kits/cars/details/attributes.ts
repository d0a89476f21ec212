import { TYPE_2_DOOR, TYPE_4_DOOR, TYPE_HATCHBACK, TYPE_MINIVAN, TYPE_SUV, TYPE_TRUCK } from '@/assets';
import type { CarAttributes } from '@/api/records';
import { exteriorColors } from '@/store/carFilter';

const bodyTypes = [
  ['2-door', TYPE_2_DOOR],
  ['4-door', TYPE_4_DOOR],
  ['hatchback', TYPE_HATCHBACK],
  ['minivan', TYPE_MINIVAN],
  ['suv', TYPE_SUV],
  ['truck', TYPE_TRUCK],
] as const;

/** There are drawings of a few body types; a hatchback stands for the others. */
export function bodyPicture(type?: string) {
  const known = bodyTypes.find(([name]) => type !== undefined && name.includes(type.toLowerCase()));
  return known ? known[1] : TYPE_HATCHBACK;
}

/** On a page of its own, silver needs a darker start than among the filter's colours. */
const silver = 'linear-gradient(#dbe1e6, #f9fafb)';

export function colourOf(name?: string) {
  const colour = exteriorColors.find(({ color }) => color === name);
  return colour?.color === 'Silver' ? { gradient: silver } : colour;
}

export function insuranceText({ insurance, insurance_expiry_date: expiry }: CarAttributes) {
  const date = new Date(expiry ?? '');
  if (insurance !== 'Yes' || Number.isNaN(date.getTime())) return 'N/A';
  return `Expires: ${date.getDate()}/${date.getMonth() + 1}/${date.getFullYear()}`;
}
