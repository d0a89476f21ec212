import type { CarAttributes } from '@/api/records';
import { TYPE_2_DOOR, TYPE_4_DOOR, TYPE_HATCHBACK, TYPE_MINIVAN, TYPE_SUV, TYPE_TRUCK } from '@/assets';
import { exteriorColors } from '@/store/carFilter';
import { getFullDate } from '@/utils/schedule';

const bodyTypes = [
  { names: ['2-door', 'coupe', 'convertible', 'roadster'], picture: TYPE_2_DOOR },
  { names: ['4-door', 'sedan', 'limousine'], picture: TYPE_4_DOOR },
  { names: ['hatchback'], picture: TYPE_HATCHBACK },
  { names: ['minivan', 'muv', 'mpv'], picture: TYPE_MINIVAN },
  { names: ['suv', 'jeep'], picture: TYPE_SUV },
  { names: ['truck', 'pickup'], picture: TYPE_TRUCK },
];

/** Sellers name finer types than there are pictures of, such as "Compact SUV". A hatchback stands for what is unknown. */
export function bodyPicture(type?: string) {
  const wanted = type?.toLowerCase() ?? 'hatchback';
  const isIt = (name: string) => name.includes(wanted) || wanted.includes(name);
  return bodyTypes.find(({ names }) => names.some(isIt))?.picture ?? TYPE_HATCHBACK;
}

/** On a page of its own, silver needs a darker start than among the filter's colours. */
const silver = 'linear-gradient(#dbe1e6, #f9fafb)';

export function colourOf(name?: string) {
  const colour = exteriorColors.find(({ color }) => color === name);
  return colour?.color === 'Silver' ? { gradient: silver } : colour;
}

export function insuranceText({ insurance, insurance_expiry_date: expiry }: CarAttributes) {
  return insurance === 'Yes' && expiry ? `Expires: ${getFullDate(expiry)}` : 'N/A';
}
