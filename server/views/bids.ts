/*
 * Works out where a car's bidding stands from its stored bids, its time stamps and the world's
 * clock. Nothing here changes a record: the checks and views start from `biddingOf` or the car and
 * are computed anew on each call. What a view gives away depends on who asks, by email or by staff
 * role and ownership.
 */
import { isStaff } from '../http/rules';
import type { Bid, Bidding, Car, User } from '../records';
import type { World } from '../world';

export const FIRST_BIDS = 5;

export const newBidding = (carId: string): Bidding => ({
  carId,
  bids: [],
  sellerAgreed: '',
  invoiceId: '',
  bidsLeft: {},
});

/**
 * A car without a stored bidding gets a fresh one that isn't in `world.biddings`; whoever changes
 * it must also store it, or the change is lost.
 */
export const biddingOf = (world: World, carId: string) =>
  world.biddings.find((bidding) => bidding.carId === carId) ?? newBidding(carId);

/**
 * Sorts a copy, since `sort` works in place and would reorder the stored bids. Equal amounts keep
 * their stored order, so the one stored first leads.
 */
const highestFirst = (bids: Bid[]) => [...bids].sort((one, other) => other.amount - one.amount);

export const highestBid = (world: World, carId: string): Bid | undefined =>
  highestFirst(biddingOf(world, carId).bids)[0];

/**
 * A missing stamp counts as 0, the start of 1970: a missing end means that bidding is over, a
 * missing start that it has begun.
 */
const time = (stamp?: string) => (stamp ? Date.parse(stamp) : 0);

/**
 * The end itself is already outside the window: with an end at 12:00:00.000, bidding is over at
 * exactly that millisecond.
 */
export const biddingIsOver = (world: World, car: Car) =>
  car.bidsEnabled && time(car.bidsTimeStamp) <= world.now();

export const biddingIsOpen = (world: World, car: Car) =>
  car.bidsEnabled &&
  car.visible &&
  !biddingIsOver(world, car) &&
  time(car.bidsStartingTimeStamp) <= world.now();

/** Nobody changes a record when a window closes, so the status follows the clock. */
export function currentStatus(world: World, car: Car) {
  // Only 'CAR_ONLINE' gives way to the clock; any other stored status stays. Cars without bids
  // enabled are never over, so they keep theirs too.
  return car.status === 'CAR_ONLINE' && biddingIsOver(world, car) ? 'CAR_BID_EXPIRED' : car.status;
}

/** The bidding as one buyer sees it. */
export function bidStatus(world: World, car: Car, user?: User) {
  const { bids, sellerAgreed, invoiceId, bidsLeft } = biddingOf(world, car.carId);
  const email = user?.email ?? '';
  const highest = highestFirst(bids)[0];
  const bidExists = bids.some((bid) => bid.user === email);
  const highestBidder = bidExists && highest?.user === email;
  const event = world.events.find((entry) => entry.id === car.auctionEvent);
  // `buyEnabled` passes the seller's answer to the leader alone. With bids of 900 by A and 1000 by
  // B and the answer 'Yes', B reads 'Yes', A reads 'No' and somebody without a bid reads ''.
  // Before the seller answers, all three read ''.
  return {
    startingTimer: car.bidsStartingTimeStamp ?? '',
    timer: car.bidsTimeStamp ?? '',
    startingPrice: Number(car.bidsStartingPrice ?? 0),
    highestBid: highest?.amount ?? 0,
    bidExists,
    highestBidder,
    buyEnabled: highestBidder ? sellerAgreed : bidExists && sellerAgreed ? 'No' : '',
    invoiceId: highestBidder ? invoiceId : '',
    isPaidUser: !event || event.entryAmount === '0' || event.users.includes(email),
    bidsLeft: bidsLeft[email] ?? FIRST_BIDS,
  };
}

/** All bids on a car. Only its owner and staff learn who the bidders are. */
export function bidSummary(world: World, car: Car, viewer: User) {
  const { bids, sellerAgreed, invoiceId } = biddingOf(world, car.carId);
  const seesAll = isStaff(viewer) || viewer.userId === car.seller_id;
  // `user` must come after the spread, or the bidder's email would stay in the row. Amounts remain
  // visible to everybody.
  const users = highestFirst(bids).map((bid) => ({
    ...bid,
    user: seesAll || bid.user === viewer.email ? bid.user : '',
  }));
  // Taken from the blanked rows, so `highestBid` doesn't name a leader whom the list hides. A
  // viewer who leads still matches below, as their own email isn't blanked.
  const highest = users[0];
  const mayCollect = seesAll || highest?.user === viewer.email;
  return {
    carId: car.carId,
    user: world.users.find((user) => user.userId === car.seller_id)?.email ?? '',
    timePeriod: car.bidsTimeStamp ?? '',
    ...(highest && { highestBid: { user: highest.user, amount: highest.amount } }),
    users,
    sellerAgreed,
    invoiceId: mayCollect ? invoiceId : '',
  };
}
