import { figure, flag, label, listOf, moment, number, oneOf, record, text } from '@/api/fields';
import type { Bid, BidSummary, BuyerOffer, ServiceBuyerOffer } from '@/api/records';

const carTitle = { year: label, make: text, model: text };

export const buyerOffer = record<BuyerOffer>(
  {
    id: text,
    buyerId: text,
    amount: figure,
    date: moment,
    carDetails: record<NonNullable<BuyerOffer['carDetails']>>({
      ...carTitle,
      image: text,
      sold: flag,
      price: figure,
    }),
  },
  'id',
);

export const serviceBuyerOffer = record<ServiceBuyerOffer>(
  { id: text, date: moment, name: text, image: text, serviceType: text, price: figure },
  'id',
);

const bid = record<Bid>({ user: text, amount: number, date: moment }, 'user', 'amount', 'date');

export const bidSummary = record<BidSummary>(
  {
    carId: text,
    user: text,
    timePeriod: moment,
    highestBid: record<NonNullable<BidSummary['highestBid']>>(
      { user: text, amount: number },
      'user',
      'amount',
    ),
    users: listOf(bid),
    bids: listOf((entry) => entry),
    sellerAgreed: oneOf('', 'Yes', 'No'),
    invoiceId: text,
    car: record<NonNullable<BidSummary['car']>>({
      ...carTitle,
      thumbnail: text,
      runNumber: number,
      status: text,
      sold: flag,
    }),
  },
  'carId',
);
