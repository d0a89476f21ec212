import type { ComponentProps } from 'react';

import { figure, flag, label, moment, record, number, text, type Found } from '@/api/fields';
import { OFFER_STATUS } from '@/kits/contact/offerStatus';
import { Colors } from '@/theme';

import type { StateChip } from '../leads/LeadHead';

/** A buyer's offer as the seller's list has it. */
export const receivedOffer = record(
  {
    id: text,
    date: moment,
    status: number,
    /** An e-mail. */
    sellerId: text,
    thumbnail: text,
    attributes: record({ make: text, model: text, trim: text, year: label }),
    bidsEnabled: flag,
    bidsStartingPrice: figure,
    price: record({ buy_now_price: figure }),
  },
  'id',
);
export type ReceivedOffer = Found<typeof receivedOffer>;

type State = ComponentProps<typeof StateChip>;

const { ACCEPTED, REJECTED, PROCESSING, COMPLETED } = OFFER_STATUS;
const rejected: State = { text: 'Rejected', icon: 'close-circle', color: Colors.red };
const states: Record<number, State> = {
  [ACCEPTED]: { text: 'Accepted', icon: 'warning', color: Colors.yellow },
  [REJECTED]: rejected,
  [PROCESSING]: { text: 'Processing', icon: 'warning', color: Colors.yellow },
  [COMPLETED]: { text: 'Completed', icon: 'checkmark-circle', color: Colors.green },
};

export const stateOf = ({ status = REJECTED }: ReceivedOffer) => states[status] ?? rejected;

/** To filter by. */
export const offerStatuses = Object.entries(states).map(([value, { text: name }]) => ({
  label: name,
  value: Number(value),
}));
