/*
 * Assembles all tables of a fresh world from the seed modules. Accounts and cars are made first,
 * because other tables are derived from them and have to refer to the same records. The small
 * tables for saved items, checkouts and invoices are kept here. As these are constants declared
 * below `seed`, it can only be called once this module has finished loading.
 */
import { keepPassword } from '../passwords';
import type { Checkout, Invoice, SavedItem, Tables } from '../records';
import { DAY, HOUR } from '../time';
import { PASSWORD, users } from './accounts';
import { insurances, lookups } from './applications';
import { bankAccounts } from './bankAccounts';
import { cars } from './cars';
import { biddings } from './carSituations';
import { reports } from './certifications';
import { events } from './events';
import { carId, checkoutId, email, invoiceId, savedId, serviceId } from './ids';
import { dealerVisits, leads, loans, testDrives, vehicleLeads } from './leads';
import { notifications } from './notifications';
import { orders, serviceOrders } from './orders';
import { plans, referralTiers } from './plans';
import { categories, serviceLeads, services } from './services';
import { carThreads, serviceThreads } from './threads';

/** All times count from `now`, so that the data never gets old. */
export function seed(now: number): Tables {
  const accounts = users(now);
  // Computed once, outside the loop over the accounts, so all of them hold the same stored value.
  const password = keepPassword(PASSWORD);
  // Made once and passed on, so that biddings, orders, insurances and vehicle leads are built from
  // the very cars in the table.
  const listings = cars(now, accounts);
  // Sold cars count as reviewed from the start. Sessions, codes, payments, limit applications,
  // media and uploads begin empty.
  return {
    users: accounts,
    passwords: new Map(accounts.map((user) => [user.userId, password])),
    sessions: new Map(),
    codes: [],
    notifications: notifications(now),

    cars: listings,
    reviewed: new Set(listings.filter(({ attributes }) => attributes.sold).map(({ carId }) => carId)),
    biddings: biddings(now, listings),
    invoices,
    reports: reports(),
    events: events(now),
    testDrives: testDrives(now),
    leads: leads(now),
    vehicleLeads: vehicleLeads(now, listings),
    loans: loans(now),
    limitApplications: [],
    insurances: insurances(now, listings),
    lookups: lookups(now),
    dealerVisits: dealerVisits(now),
    offers: carThreads(now, accounts),
    serviceOffers: serviceThreads(now, accounts),

    categories: categories(),
    services: services(now),
    serviceLeads: serviceLeads(now),

    saved: saved(now),
    checkouts: checkouts(now),
    orders: orders(now, listings, accounts),
    serviceOrders: serviceOrders(now, listings, accounts),
    plans: plans(),
    referralTiers: referralTiers(),
    bankAccounts: bankAccounts(),
    payments: [],

    media: new Map(),
    uploads: new Map(),
  };
}

/**
 * The type goes by position: the first two ids are cars, the third a service. A further car has to
 * go before the service and the 2 be raised. Dates run back one day per item, so the newest comes
 * first.
 */
const saved = (now: number): SavedItem[] =>
  [carId(3), carId(11), serviceId(1)].map((itemId, index) => ({
    list: 'wishlist',
    id: savedId(index + 1),
    date: now - (index + 1) * DAY,
    itemId,
    itemType: index < 2 ? 'car' : 'service',
    email: email('buyer'),
  }));

/**
 * One belongs to the buyer and has a service selected, the other to a guest and has none.
 */
const checkouts = (now: number): Checkout[] => {
  // Shared start of both: unfinished, at position 0 and five hours old.
  const checkout = { createdAt: now - 5 * HOUR, position: 0, show: true, finished: false };
  return [
    {
      ...checkout,
      id: checkoutId(1),
      email: email('buyer'),
      carId: carId(2),
      selectedServices: [{ id: serviceId(1), serviceTime: 1 }],
    },
    {
      ...checkout,
      id: checkoutId(2),
      email: email('guest9000000002'),
      carId: carId(3),
      selectedServices: [],
    },
  ];
};

/**
 * Needs no `now`, since the slot names its day by a word. A notification of the buyer refers to
 * this invoice by its number.
 */
const invoices: Invoice[] = [
  {
    id: invoiceId(1),
    carId: carId(15),
    user: email('buyer'),
    slot: { day: 'tomorrow', time: '11:00 AM' },
    amount: 5000,
  },
];
