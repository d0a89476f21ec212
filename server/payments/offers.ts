/*
 * Decides what a payment buys, what it costs and whether this user may buy it now. `offerFor`
 * picks a special offer by the request's type, or else a plan, and gives back an `Offer` whose
 * `grant` hands over the goods. It is called twice for a successful payment: when the payment
 * starts, for its amount and title, and again once it succeeds, just before `grant`. So checks
 * belong in front of the returned offer, where they run both times, and changes to the world
 * belong inside `grant`.
 */
import dayjs from 'dayjs';
import { randomUUID } from 'node:crypto';

import { assignCertifier } from '../families/carOperations';
import { refuse } from '../http/refusal';
import { mayChange } from '../http/rules';
import { isBeingSold, requireForSale } from '../orders/checkout';
import type { Car, PaymentDetails, Plan, User } from '../records';
import { hasJustSeen, lookUp } from '../registrations';
import { DEFAULT_CERTIFIER } from '../seeds/ids';
import { requireFreeTime, tellBooked } from '../testDrives';
import { biddingIsOpen, biddingOf, bidStatus, FIRST_BIDS } from '../views/bids';
import { findCar, titleOf } from '../views/cars';
import { notify, notifySeller, type World } from '../world';

/**
 * Built anew for the second call from the stored `details`, so an offer can't rely on anything
 * else remembered from the start.
 */
export interface Purchase {
  world: World;
  user: User;
  details: PaymentDetails;
}

interface Offer {
  /** The `type` of the frames that tell the outcome. */
  frame: string;
  amount: number;
  title: string;
  /** Gives what was paid for, and the further fields of the frame. */
  grant: () => object | void;
}

const ALREADY_HELD = 'You have this plan already';
const SLOT_PRICE = 5000;
const BIDS_PRICE = 100;
const TEST_DRIVE_PRICE = 500;
const LOOKUP_PRICE = 10;

/** What can be paid for, by the `type` of the request; every other type is a plan. */
const offers: Record<string, (purchase: Purchase) => Offer> = {
  dealer_wallet: ({ user, details }) => {
    const amount = Number(details.amount);
    // Written as a negation so that NaN, from a missing or unreadable amount, is refused along
    // with zero and negative numbers.
    if (!(amount > 0)) refuse(400, 'Invalid amount');
    return {
      frame: 'dealer',
      amount,
      title: 'Wallet balance',
      grant: () => void (user.wallet_balance += amount),
    };
  },

  bid_token: (purchase) => {
    const car = carOf(purchase);
    const { highestBidder, buyEnabled, invoiceId } = bidStatus(purchase.world, car, purchase.user);
    if (!highestBidder || buyEnabled !== 'Yes') refuse(403, 'Only the winner may book a slot');
    // Also stops a second payment that was opened before the first one was granted.
    if (invoiceId) refuse(409, 'Your slot is booked already');
    return {
      frame: 'bid_token',
      amount: SLOT_PRICE,
      title: `Slot to collect the ${titleOf(car)}`,
      grant: () => bookSlot(purchase, car),
    };
  },

  bids_increment: (purchase) => {
    const { world, user } = purchase;
    const car = carOf(purchase);
    if (!biddingIsOpen(world, car)) refuse(409, 'Bidding is closed');
    return {
      frame: 'bids_increment',
      amount: BIDS_PRICE,
      title: `${FIRST_BIDS} more bids on the ${titleOf(car)}`,
      grant() {
        const { bidsLeft } = biddingOf(world, car.carId);
        // Someone without an entry still has the first `FIRST_BIDS`, so the first purchase leaves
        // twice that number. An entry of 0 is kept by `??` and rises to `FIRST_BIDS`.
        bidsLeft[user.email] = (bidsLeft[user.email] ?? FIRST_BIDS) + FIRST_BIDS;
      },
    };
  },

  auctionEvent: ({ world, user, details }) => {
    const event = world.events.find(({ id }) => id === details.eventId) ?? refuse(404, 'Event not found');
    // An event that ends at this very moment counts as over.
    if (event.endDate <= world.now()) refuse(409, 'Event has ended');
    // `grant` adds the email to this list, so of two open payments for one event only the first
    // can succeed.
    if (event.users.includes(user.email)) refuse(409, 'You have joined this event already');
    return {
      frame: 'auctionEvent',
      amount: Number(event.entryAmount),
      title: `Entry to ${event.name}`,
      grant: () => void event.users.push(user.email),
    };
  },

  test_drive: (purchase) => {
    const { world, user, details } = purchase;
    const car = carOf(purchase);
    // The drive must exist already, chosen by this buyer and not yet paid for. A missing time
    // becomes NaN, which equals nothing, and so leads to the 404.
    const drive = world.testDrives.find(
      ({ carId, buyerId, scheduled, booked }) =>
        carId === car.carId && buyerId === user.email && scheduled === Number(details.scheduled) && !booked,
    );
    if (!drive) return refuse(404, 'Choose a time for the test drive first');
    requireForSale(world, car, user);
    // Checked again when the money arrives, so a time that is no longer free makes the payment
    // fail.
    requireFreeTime(world, car, drive.scheduled);
    return {
      frame: 'test_drive',
      amount: TEST_DRIVE_PRICE,
      title: `Test drive of the ${titleOf(car)} at your place`,
      grant() {
        const { area = '', houseNo = '', latitude, longitude } = details;
        const location = { latitude: Number(latitude), longitude: Number(longitude) };
        // The drive is completed before `tellBooked` receives it.
        Object.assign(drive, { area, houseNo, location, amount: TEST_DRIVE_PRICE, booked: true });
        tellBooked(world, car, drive);
        return { id: drive.id };
      },
    };
  },

  rc_amount: ({ world, user, details: { vin = '' } }) => {
    if (vin === '' || hasJustSeen(world, user, vin)) refuse(409, 'There is nothing to pay for');
    return {
      frame: 'rc_amount',
      amount: LOOKUP_PRICE,
      title: `Registration details of ${vin}`,
      // The lookup waits for the payment; its result reaches the app as a further field of the
      // frame.
      grant: () => ({ rcData: lookUp(world, user, vin) }),
    };
  },
};

/**
 * Special types come before plans, so a plan with the same type as one of them can't be reached.
 * Without a `subType` a car plan is meant.
 */
export function offerFor(purchase: Purchase): Offer {
  const { type = '', subType = 'car' } = purchase.details;
  const special = offers[type];
  if (special) return special(purchase);
  const plan = purchase.world.plans.find((entry) => entry.type === type && entry.subType === subType);
  // A hidden plan gets the same answer as one that doesn't exist.
  if (!plan?.visible) return refuse(404, 'Plan not found');
  return plan.subType === 'car' ? carPlan(purchase, plan) : subscription(purchase, plan);
}

function carOf({ world, details }: Purchase): Car {
  return findCar(world, details.carId ?? '') ?? refuse(404, 'Car not found');
}

function carPlan(purchase: Purchase, { type, name, amount }: Plan): Offer {
  const { world, user } = purchase;
  const car = carOf(purchase);
  mayChange(user, car.seller_id);
  if (isBeingSold(world, car)) refuse(409, 'This car is being sold');
  // A certified car may be known by its certifier alone, without the badge, so both are looked at.
  if (car.badges.includes(type) || (type === 'certified' && car.certifier)) refuse(409, ALREADY_HELD);
  const title = `${name} plan for the ${titleOf(car)}`;
  if (type === 'certified') {
    return {
      frame: 'certifier',
      amount,
      title,
      grant() {
        assignCertifier(world, car, DEFAULT_CERTIFIER);
        return { certifier: DEFAULT_CERTIFIER, badge: type };
      },
    };
  }
  return {
    frame: 'paymentCar',
    amount,
    title,
    grant() {
      // The set keeps a badge from appearing twice.
      car.badges = [...new Set([...car.badges, type])];
      return { badge: type };
    },
  };
}

/** A dealer's or service provider's plan. */
function subscription({ world, user }: Purchase, { type, subType, name, amount, months }: Plan): Offer {
  if (user.role !== subType) refuse(403, 'This plan is not for your kind of account');
  // A missing end date parses to NaN, and no comparison with NaN is true. Such a plan never counts
  // as over and can't be bought again.
  const isOver = Date.parse(user.subscriptionEndDate ?? '') <= world.now();
  if (user.subscriptionType === type && !isOver) refuse(409, ALREADY_HELD);
  return {
    frame: subType === 'dealer' ? 'dealer_subscribe' : 'serviceProvider',
    amount,
    title: name,
    grant() {
      // The same object updates the user and goes into the frame, so the app sees just what was
      // stored. The term counts from now: three months bought on 1 January end on 1 April, and
      // time left on an earlier plan is not added. A plan without `months` gets no end date.
      const plan: Partial<User> = {
        subscribed: true,
        subscriptionType: type,
        subscriptionSubType: subType,
        subscriptionEndDate: months ? dayjs(world.now()).add(months, 'month').toISOString() : '',
      };
      Object.assign(user, plan);
      notify(world, user.email, 'Your plan has changed', `You are now on ${name}.`, { type: 'Dealer' });
      return { badge: type, user: plan };
    },
  };
}

/**
 * Files the invoice and notes its id on the car's bidding before either side is told, as the
 * buyer's notice already refers to that invoice.
 */
function bookSlot({ world, user, details }: Purchase, car: Car) {
  const { slotDay: day = '', slotTime: time = '' } = details;
  const id = randomUUID();
  world.invoices.push({ id, carId: car.carId, user: user.email, slot: { day, time }, amount: SLOT_PRICE });
  biddingOf(world, car.carId).invoiceId = id;

  const when = `${titleOf(car)}: ${day}, ${time}`;
  notify(world, user.email, 'Slot booked', when, { type: 'Booked Slot', userType: 'buyer', invoiceId: id });
  notifySeller(world, car, 'The buyer has booked a slot', when, { type: 'Bids', carId: car.carId });
}
