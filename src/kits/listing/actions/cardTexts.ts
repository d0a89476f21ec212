import { moment } from '@/api/fields';
import type { Figure } from '@/api/records';
import { priceText } from '@/kits/cars/cards/cardRules';
import { Colors } from '@/theme';
import { getFullDateWithDashInverted2 } from '@/utils/schedule';

/** What the cards of sellers and staff have in common. */

export function listedOn(date?: Figure) {
  const day = moment(date);
  return day ? `Listed on ${getFullDateWithDashInverted2(day)}` : 'Not listed yet';
}

export function priceLine(...[car, options]: Parameters<typeof priceText>) {
  const hasBid = car.highestBid && !options?.skipHighestBid;
  const label = car.bidsEnabled ? (hasBid ? 'Highest Bid' : 'Bid Price') : 'Price';
  return `${label}: ${priceText(car, options)}`;
}

export const stateBands = (sold?: boolean, live?: boolean) => [
  sold && { text: 'Sold', color: Colors.purple },
  live && { text: 'Live', color: Colors.green },
];
