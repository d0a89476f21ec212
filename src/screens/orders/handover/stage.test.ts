import type { CarOrder } from '@/api/records';

import { isSellerOf, stageOf } from './stage';

const bought = {
  orderId: 'o1',
  date: 1,
  user_email: 'buyer@example.com',
  sellerSignUrl: '',
  buyerSignUrl: '',
};
const read = { ...bought, odometer: 42000 };
const bySeller = { ...read, sellerSignUrl: 'seller.png' };
const signed = { ...bySeller, buyerSignUrl: 'buyer.png' };
const noon = { date: '4 Mar 2026', time: '12:00' };
const agreed = { ...signed, isDateConfirmed: true, pickupData: { sellerPickupSchedule: noon } };

interface Situation {
  order: Partial<CarOrder>;
  verified?: boolean;
  status?: string;
  seller: string;
  buyer: string;
}

const situations: Record<string, Situation> = {
  'just bought': { order: bought, verified: false, seller: 'identity: act', buyer: 'identity: wait' },
  'the seller is known': { order: bought, seller: 'bank: act', buyer: 'bank: wait' },
  'the odometer is read': { order: read, seller: 'billOfSale: sign', buyer: 'billOfSale: waitForSeller' },
  'read by a seller whose check doesn’t count any more': {
    order: read,
    verified: false,
    seller: 'billOfSale: sign',
    buyer: 'identity: wait',
  },
  'the record lacks the seller’s signature': {
    order: { ...read, sellerSignUrl: undefined },
    seller: 'billOfSale: sign',
    buyer: 'billOfSale: sign',
  },
  'the seller has signed': { order: bySeller, seller: 'billOfSale: signed', buyer: 'billOfSale: sign' },
  'only the buyer has signed': {
    order: { ...read, sellerSignUrl: undefined, buyerSignUrl: 'buyer.png' },
    seller: 'billOfSale: sign',
    buyer: 'billOfSale: signed',
  },
  'both have signed': { order: signed, seller: 'pickup: propose', buyer: 'pickup: propose' },
  'both have signed, whatever else is missing': {
    order: { ...signed, odometer: undefined },
    verified: false,
    seller: 'pickup: propose',
    buyer: 'pickup: propose',
  },
  'the seller proposes a day': {
    order: { ...signed, pickupData: { sellerPickupSchedule: noon } },
    status: 'SCHEDULED',
    seller: 'pickup: proposed',
    buyer: 'pickup: answer',
  },
  'the buyer proposes a day': {
    order: { ...signed, pickupData: { buyerPickupSchedule: noon } },
    status: 'SCHEDULED',
    seller: 'pickup: answer',
    buyer: 'pickup: proposed',
  },
  'both propose one': {
    order: { ...signed, pickupData: { buyerPickupSchedule: noon, sellerPickupSchedule: noon } },
    seller: 'pickup: answer',
    buyer: 'pickup: answer',
  },
  'a day is agreed': { order: agreed, status: 'SCHEDULED', seller: 'pickup: code', buyer: 'pickup: code' },
  'there is a code': {
    order: agreed,
    status: 'OTP_GENERATED',
    seller: 'pickup: codeEntry',
    buyer: 'pickup: codeEntry',
  },
  'the code was right': {
    order: agreed,
    status: 'OTP_VERIFIED',
    seller: 'pickup: confirmation',
    buyer: 'pickup: callToCome',
  },
  'the buyer has confirmed': {
    order: agreed,
    status: 'SIGN_ADDED',
    seller: 'pickup: call',
    buyer: 'pickup: call',
  },
  'all is done': {
    order: agreed,
    status: 'COMPLETED',
    seller: 'pickup: completed',
    buyer: 'pickup: completed',
  },
  'all is done, and the car was deleted': {
    order: { ...agreed, status: 'Completed' },
    seller: 'pickup: completed',
    buyer: 'pickup: completed',
  },
};

test.each(Object.entries(situations))('%s', (_, { order, verified = true, status, seller, buyer }) => {
  const seen = (isSeller: boolean) => {
    const facts = { order: order as CarOrder, status: `CAR_PICKUP_BY_BUYER_${status}`, verified };
    const { step, view } = stageOf({ ...facts, isSeller });
    return `${step}: ${view}`;
  };
  expect({ seller: seen(true), buyer: seen(false) }).toEqual({ seller, buyer });
});

test('whoever isn’t the buyer stands on the seller’s side', () => {
  expect(isSellerOf(bought, { email: 'buyer@example.com' })).toBe(false);
  expect(isSellerOf(bought, { email: 'staff@example.com' })).toBe(true);
});
