import type { ServiceOrderItem, ServiceOrderRecord } from '@/api/records';

import { stepsOf } from './steps';

const people = {
  provider: { email: 'provider@example.com', userId: '1' },
  seller: { email: 'seller@example.com', userId: '2' },
  buyer: { email: 'buyer@example.com', userId: '3' },
  stranger: { email: 'stranger@example.com', userId: '4' },
};

const schedule = { date: '11/03/2022', time: '18:00' };
const account = { id: 'a1' };
const images = ['front.png'];
const read = { odometer: 42000 };
const sold = { odometer: 42000, status: 'Completed' };

interface Situation {
  order: Partial<ServiceOrderItem>;
  carOrder?: ServiceOrderRecord['carOrder'];
  serviceType?: string;
  /** By who is offered them. */
  offered: Partial<Record<keyof typeof people, string>>;
}

const situations: Record<string, Situation> = {
  'before the sale, nothing is done yet': {
    order: { serviceTime: 1 },
    carOrder: {},
    offered: { provider: 'account', seller: 'proposal' },
  },
  'before the sale, without an order of the car': {
    order: { serviceTime: 1 },
    offered: { provider: 'account', seller: 'proposal' },
  },
  'before the sale, the odometer is read already': {
    order: { serviceTime: 1, processingAccount: account },
    carOrder: read,
    offered: { seller: 'proposal' },
  },
  'during the sale, the odometer isn’t read yet': {
    order: { serviceTime: 2, processingAccount: account },
    carOrder: {},
    offered: {},
  },
  'during the sale': {
    order: { serviceTime: 2, processingAccount: account },
    carOrder: read,
    offered: { seller: 'proposal' },
  },
  'during the sale, by its other number': {
    order: { serviceTime: 4, processingAccount: account },
    carOrder: read,
    offered: { seller: 'proposal' },
  },
  'after the sale, which isn’t over': {
    order: { serviceTime: 3, processingAccount: account },
    carOrder: read,
    offered: {},
  },
  'after the sale': {
    order: { serviceTime: 3, processingAccount: account },
    carOrder: sold,
    offered: { buyer: 'proposal' },
  },
  'a date is proposed, but nobody knows where the money goes': {
    order: { serviceTime: 1, userSchedule: schedule },
    offered: { provider: 'account' },
  },
  'a date is proposed': {
    order: { serviceTime: 1, userSchedule: schedule, processingAccount: account },
    offered: { provider: 'answer' },
  },
  'a date is agreed, without an account': {
    order: { serviceTime: 3, status: 'ORDER_SCHEDULED', isDateConfirmed: true },
    carOrder: sold,
    offered: { provider: 'account', buyer: 'code' },
  },
  'there is a code': {
    order: { status: 'OTP_GENERATED', isDateConfirmed: true, processingAccount: account },
    offered: { provider: 'codeEntry', seller: 'shownCode' },
  },
  'the code was right': {
    order: { status: 'OTP_VERIFIED', isDateConfirmed: true, processingAccount: account },
    offered: { provider: 'sign' },
  },
  'a transport without pictures': {
    order: { status: 'OTP_VERIFIED', isDateConfirmed: true, processingAccount: account },
    serviceType: 'Transportation',
    offered: { provider: 'carImages' },
  },
  'a transport with pictures': {
    order: { status: 'OTP_VERIFIED', isDateConfirmed: true, processingAccount: account, carImages: images },
    serviceType: 'Transportation',
    offered: { provider: 'sign' },
  },
  'a transport whose pictures the server has noted': {
    order: {
      status: 'SERVICE_TRANSPORTATION_CAR_IMAGES_ADDED',
      isDateConfirmed: true,
      processingAccount: account,
      carImages: images,
    },
    serviceType: 'Car Transport',
    offered: { provider: 'sign' },
  },
  'the car is on its way': {
    order: {
      status: 'SERVICE_TRANSPORTATION_DELIVERY_PENDING',
      isDateConfirmed: true,
      processingAccount: account,
    },
    serviceType: 'Transport',
    offered: { provider: 'delivery' },
  },
  'all is done but the report': {
    order: { status: 'SERVICE_COMPLETED', isDateConfirmed: true, processingAccount: account },
    offered: {
      provider: 'report, invoiceFile',
      seller: 'invoiceFile',
      buyer: 'invoiceFile',
      stranger: 'invoiceFile',
    },
  },
  'the report is there': {
    order: {
      status: 'SERVICE_COMPLETED',
      isDateConfirmed: true,
      processingAccount: account,
      reportDocUrl: 'report.jpg',
    },
    offered: {
      provider: 'invoiceFile, reportFile',
      seller: 'invoiceFile, reportFile',
      buyer: 'invoiceFile, reportFile',
      stranger: 'invoiceFile, reportFile',
    },
  },
};

const recordOf = ({
  order,
  carOrder,
  serviceType = 'Wash',
}: Omit<Situation, 'offered'>): ServiceOrderRecord => ({
  orderItem: {
    orderId: 'o1',
    date: 1,
    owner: people.seller.userId,
    user_email: people.buyer.email,
    serviceOwnerId: people.provider.email,
    serviceTime: 2,
    ...order,
  },
  serviceItem: { id: 's1', serviceType },
  carOrder,
});

test.each(Object.entries(situations))('%s', (_, { offered, ...situation }) => {
  const record = recordOf(situation);
  const found = Object.entries(people).map(([name, person]) => [name, stepsOf(record, person).join(', ')]);
  expect(Object.fromEntries(found.filter(([, steps]) => steps))).toEqual(offered);
});
