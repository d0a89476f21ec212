import { asIs, figure, flag, listOf, number, oneOf, record, text } from './fields';
import { carHit, place } from './readers';
import type {
  AuctionEvent,
  AuctionEventDetails,
  AuctionEventHit,
  CarBidStatus,
  SlotInvoice,
} from './records';

const event = {
  name: text,
  banner: text,
  startDate: number,
  endDate: number,
  locationData: place,
  entryAmount: figure,
  users: listOf(text),
  views: number,
  dealerOnly: flag,
};

export const eventHit = record<AuctionEventHit>(
  { _id: text, _source: record<AuctionEvent>({ ...event, cars: listOf(text) }) },
  '_id',
  '_source',
);

export const eventDetails = record<AuctionEventDetails>({ ...event, cars: listOf(carHit) });

type Invoice = SlotInvoice['invoice'];
export const slotInvoice = record<SlotInvoice>(
  {
    invoice: record<Invoice>({
      id: text,
      slot: record<NonNullable<Invoice['slot']>>(
        { day: oneOf('today', 'tomorrow'), time: text },
        'day',
        'time',
      ),
      amount: number,
    }),
    carId: text,
    car: asIs,
  },
  'invoice',
);

export const bidStatus = record<CarBidStatus>({
  startingTimer: text,
  timer: text,
  startingPrice: number,
  highestBid: number,
  bidExists: flag,
  highestBidder: flag,
  buyEnabled: oneOf('', 'Yes', 'No'),
  invoiceId: text,
  isPaidUser: flag,
  bidsLeft: number,
});
