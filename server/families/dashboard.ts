/*
 * Counts what a seller's start page shows, worked out afresh from the world's records on each
 * request. The kind of account in the body picks one of two sets of counts. Both start from the
 * seller's cars and the leads on them, and share the counts in listCounts. Cars are matched by the
 * user's id, but offers, bids, loans of private users and test drives by email.
 */
import { family } from '../http/family';
import { dataOwner } from '../http/rules';
import type { Car, User } from '../records';
import { DAY } from '../time';
import type { World } from '../world';

/** A tile's count is the length of the list that the tile opens. */
export const dashboardFamily = family('Error', (_anyone, signedIn) => {
  signedIn.post('dashboard', (call) => {
    const { world, body } = call;
    const owner = dataOwner(call, body.text('userId'));
    // Whatever isn't "private" gets the dealer's counts.
    return body.text('type') === 'private' ? privateCounts(world, owner) : dealerCounts(world, owner);
  });
});

function dealerCounts(world: World, dealer: User) {
  const { cars, unsold, leads } = ownRecords(world, dealer);
  // Leads on sold cars count as well, since they are gathered from all of the dealer's cars.
  const ofType = (type: string) => leads.filter(({ leadType }) => leadType === type).length;
  // These first three always add up to all cars: of 10 cars with 3 sold and 5 of the rest visible,
  // they are 5, 2 and 3.
  return {
    carCount: unsold.filter(({ visible }) => visible).length,
    notVisible: unsold.filter(({ visible }) => !visible).length,
    soldCount: cars.length - unsold.length,
    withoutLeads: unsold.filter((car) => !leads.some(({ carId }) => carId === car.carId)).length,
    totalLeads: ofType('direct'),
    numberOfViews: cars.reduce((sum, { views }) => sum + views, 0),
    voiceLeads: ofType('scanned'),
    callLeads: ofType('call'),
    whatsappLeads: ofType('whatsapp'),
    followCount: leads.filter(({ status }) => status === 'yellow').length,
    ...listCounts(world, dealer, cars),
    offersCount: world.offers.filter(({ sellerId }) => sellerId === dealer.email).length,
    auctionCount: world.events.filter(
      (event) => event.endDate > world.now() && cars.some(({ carId }) => event.cars.includes(carId)),
    ).length,
    financeCount: world.loans.filter((loan) => cars.some(({ carId }) => carId === loan.carId)).length,
    chartData: daysOnline(world, unsold),
  };
}

function privateCounts(world: World, user: User) {
  const { cars, unsold, leads } = ownRecords(world, user);
  // Private users are buyers too, so their offers count on both sides, and their loans are the
  // ones they asked for themselves. A dealer's offers are those received, and a dealer's loans are
  // those on the dealer's cars.
  return {
    inventoryCount: unsold.filter(({ visible }) => visible).length,
    totalLeads: leads.filter(({ leadType }) => leadType === 'direct').length,
    ...listCounts(world, user, cars),
    offerCount: world.offers.filter(({ buyerId, sellerId }) => [buyerId, sellerId].includes(user.email))
      .length,
    loansCount: world.loans.filter(({ userEmail }) => userEmail === user.email).length,
  };
}

function ownRecords(world: World, { userId }: User) {
  const cars = world.cars.filter((car) => car.seller_id === userId);
  // A car counts as unsold until its attribute says otherwise, whatever its status. Leads have no
  // seller of their own here and are found through the cars.
  return {
    cars,
    unsold: cars.filter(({ attributes }) => !attributes.sold),
    leads: world.leads.filter((lead) => cars.some(({ carId }) => carId === lead.carId)),
  };
}

/** What dealers and private sellers have in common; the lists of bids and test drives hold both sides. */
function listCounts(world: World, { email }: User, cars: Car[]) {
  // A bidding counts once for a user, however many bids that user has placed in it.
  const bidOn = world.biddings.filter(({ bids }) => bids.some(({ user }) => user === email));
  // The count of bids adds two lists: with 2 own cars open to bids and bids placed in 3 biddings
  // it is 5. The certified count goes by an assigned certifier, so cars still waiting for their
  // report are in it.
  return {
    certifiedCount: cars.filter(({ certifier }) => certifier !== '').length,
    bidsCount: cars.filter(({ bidsEnabled }) => bidsEnabled).length + bidOn.length,
    testDriveCount: world.testDrives.filter(
      ({ buyerId, sellerId, booked }) => booked && [buyerId, sellerId].includes(email),
    ).length,
  };
}

/** How long the cars have waited for a buyer; names of digits would lose their order in JSON. */
function daysOnline(world: World, cars: Car[]) {
  // Ages keep their fractions of a day, so a car of 30.5 days already belongs to the second group.
  const ages = cars.map(({ createdAt }) => (world.now() - createdAt) / DAY);
  // The lower end is left out and the upper one included, so that neighbouring groups never share
  // a car: exactly 30 days falls into the first. That group starts at -1 because a car created
  // this very moment has the age 0 and would be left out if it started there.
  const between = (from: number, to: number) => ages.filter((age) => age > from && age <= to).length;
  return {
    upTo30: between(-1, 30),
    upTo60: between(30, 60),
    upTo90: between(60, 90),
    older: between(90, Infinity),
  };
}
