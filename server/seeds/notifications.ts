/*
 * Writes the notifications of four accounts and gives them ids, dates and a read state. The texts
 * are listed by account name, newest first, and the position in the list decides the rest: the
 * first few are unread and hours old, later ones are read and days old. The data of an entry
 * points to other seeds by number while its text describes them in words, so a change to such a
 * car, lead or order has to be made in the text as well.
 */
import type { Notification } from '../records';
import { DAY, HOUR } from '../time';
import {
  carId,
  email,
  eventId,
  invoiceId,
  leadId,
  notificationId,
  orderId,
  testDriveId,
  threadId,
} from './ids';
import { runningOrderDate } from './orders';

/**
 * The third part says what the notification is about; its `type` decides which further fields go
 * with it.
 */
type Row = [title: string, subTitle: string, data: Notification['notificationData']];

/**
 * Up to 8 keeps the dates in order. With 9, the last unread one would be 8 * 3 + 1 = 25 hours old,
 * and the first read one, a day old, would come out newer.
 */
const UNREAD = 5;

/**
 * Short form for notices about one car of the seller: the number 8 becomes the type 'CarUpload'
 * with the id of car 8.
 */
const aboutDrafts = (...rows: [title: string, subTitle: string, car: number][]): Row[] =>
  rows.map(([title, subTitle, no]) => [title, subTitle, { type: 'CarUpload', carId: carId(no) }]);

/** They open the account's menu. */
const aboutAccount = (...rows: [title: string, subTitle: string][]): Row[] =>
  rows.map(([title, subTitle]) => [title, subTitle, { type: 'Dealer' }]);

/**
 * A function, because the date of the running order depends on `now`. The keys are account names
 * and become the email addresses. Some entries are two sides of one record: buyer and seller both
 * refer to thread 2, buyer and dealer both to test drive 1. A new entry at the top of a list moves
 * the others down, which makes them older and turns the fifth one read.
 */
const rows = (now: number): Record<string, Row[]> => ({
  buyer: [
    [
      'New price for your offer',
      'Priya answered about the 2020 Hyundai Velora.',
      { type: 'ChatBox', offerId: threadId(2), userType: 'Buyer' },
    ],
    [
      'Your order moved on',
      '2019 Hyundai Tarano: the seller is up next.',
      { type: 'Order', orderId: orderId(1), orderDate: runningOrderDate(now) },
    ],
    [
      'Test drive tomorrow',
      '2021 Tata Vindhya at Deccan Motors.',
      { type: 'Test Drive', id: testDriveId(1) },
    ],
    [
      'Slot booked',
      'Collect your 2016 Ford Endura.',
      { type: 'Booked Slot', userType: 'buyer', invoiceId: invoiceId(1) },
    ],
    [
      'You have been outbid before',
      'You lead again on the 2019 Hyundai Nira.',
      { type: 'Bids', carId: carId(12) },
    ],
    ...aboutAccount(
      ['Loan limit approved', 'You may borrow up to ₹8.00 Lakh.'],
      ['Bank account connected', 'It is ready for your next purchase.'],
      ['Your identity is confirmed', 'You can now pay, bid and buy.'],
      ['Monsoon Clearance has ended', 'Thank you for taking part.'],
      ['Documents received', 'Your PAN and Aadhaar cards are on file.'],
      ['Password changed', 'If this was not you, please reset it.'],
      ['Promotion code', 'Share AARAV24 and earn up to ₹4,500.'],
      ['Profile completed', 'Sellers now see whom they deal with.'],
      ['Welcome to Vantrel', 'Find your next vehicle, or sell the one you have.'],
    ),
  ],
  seller: [
    [
      'New question',
      'Aarav asks about your 2020 Hyundai Velora.',
      { type: 'ChatBox', offerId: threadId(2), userType: 'Seller' },
    ],
    ['New bid', '2019 Hyundai Nira: Aarav leads now.', { type: 'Bids', carId: carId(12) }],
    ['New lead', 'Somebody is interested in your 2019 Honda Cirrus.', { type: 'lead', id: leadId(11) }],
    [
      'Certification finished',
      'The report on your 2020 Skoda Kodara is ready.',
      { type: 'Certification Successful', userType: 'user' },
    ],
    [
      'Pictures rejected',
      '2016 Maruti Zenia: please take them in daylight.',
      { type: 'CarUpload', carId: carId(10) },
    ],
    ['Some vehicles are not live yet', 'Finish them, and buyers will find them.', { type: 'MyVehicles' }],
    [
      'Test drive booked',
      'Aarav would like to try your 2020 Hyundai Velora.',
      { type: 'Test Drive', id: testDriveId(2) },
    ],
    [
      'Weekend Car Carnival',
      'Your certified 2020 Skoda Kodara can take part: see Auction under its price.',
      { type: 'CarUpload', carId: carId(20) },
    ],
    ...aboutDrafts(
      ['One step left', 'Add a location to your 2018 Volkswagen Polara.', 8],
      ['Finish your listing', '2017 Skoda Octara still has no pictures.', 7],
      ['Under review', 'We are checking your 2021 Nissan Magnus.', 9],
      ['Bidding has ended', '2018 Volkswagen Ventra: accept or reject.', 13],
      ['No bids this time', 'List your 2019 Maruti Vistaro again.', 17],
    ),
    ...aboutAccount(['Welcome to Vantrel', 'Find your next vehicle, or sell the one you have.']),
  ],
  dealer: [
    ['New lead', 'Aarav is interested in your 2021 Tata Vindhya.', { type: 'lead', id: leadId(1) }],
    [
      'Test drive tomorrow',
      'Aarav comes to try your 2021 Tata Vindhya.',
      { type: 'Test Drive', id: testDriveId(1) },
    ],
    ['Weekend Car Carnival', '2018 Audi Aventa takes part.', { type: 'CAR_EVENT_ADD', eventId: eventId(2) }],
  ],
  certifier: [
    [
      'New car to certify',
      'The 2020 Kia Solis waits for you.',
      { type: 'Certification', userType: 'certifier', carId: carId(6) },
    ],
  ],
});

/**
 * Each account has its own hundred of ids: the buyer starts at 1, the seller at 101, the dealer at
 * 201, the certifier at 301. A list of more than 100 would run into the next account's ids, and
 * reordering the accounts changes them. Within a list, the unread ones are 1, 4, 7, 10 and 13
 * hours old; the sixth is one day old, the seventh two. Lists of five or fewer, like the dealer's,
 * are unread throughout.
 */
export const notifications = (now: number): Notification[] =>
  Object.entries(rows(now)).flatMap(([account, list], part) =>
    list.map(([title, subTitle, notificationData], index) => ({
      id: notificationId(part * 100 + index + 1),
      email: email(account),
      title,
      subTitle,
      date: now - (index < UNREAD ? index * 3 * HOUR + HOUR : (index - UNREAD + 1) * DAY),
      read: index >= UNREAD,
      notificationData,
    })),
  );
