import { family, type SignedCall } from '../http/family';
import { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { dataOwner, mayChange } from '../http/rules';
import type { Car, User } from '../records';
import { bidsRoom } from '../sockets';
import { biddingIsOpen, biddingIsOver, biddingOf, bidStatus, bidSummary, currentStatus } from '../views/bids';
import { findCar, shownCar, titleOf } from '../views/cars';
import { notify, notifySeller, type World } from '../world';
import { updateProfile } from './user';

export const bidsFamily = family('message', (anyone, signedIn) => {
  anyone.get('car/bid', (call) => {
    const { world, user, query } = call;
    const car = findCar(world, query.text('carId')) ?? refuse(404, 'Car not found');
    if (query.text('type') !== 'details') return bidStatus(world, car, user);
    if (!user) return refuse(401, 'Please sign in');
    return { carItem: shownCar(world, car), bidDetails: bidSummary(world, car, user) };
  });

  signedIn.post('car/bid', (call) => {
    const { world, user, body } = call;
    const car = biddingCar(world, body, 'carId');
    placeBid(call, car);
    if (body.text('firstName'))
      updateProfile(world, user, new Fields(body.pick<User>('firstName', 'lastName')));
    tellWatchers(world, car);
    notifySeller(world, car, 'New bid', `${user.firstName ?? 'Somebody'} leads on your ${titleOf(car)}.`, {
      type: 'Bids',
      carId: car.carId,
    });
  });

  signedIn.patch('car/bid', ({ world, user, query, body }) => {
    const car = biddingCar(world, query, 'id');
    mayChange(user, car.seller_id);
    const bidding = biddingOf(world, car.carId);
    const [highest] = bidSummary(world, car, user).users;
    if (!biddingIsOver(world, car)) refuse(409, 'Bidding is still open');
    if (!highest || currentStatus(world, car) !== 'CAR_BID_EXPIRED')
      refuse(409, 'There is nothing left to decide');

    const agreed = body.number('sellerAgreed') === 1;
    bidding.sellerAgreed = agreed ? 'Yes' : 'No';
    car.status = agreed ? 'CAR_BID_ACCEPTED' : 'CAR_BID_REJECTED';
    tellWatchers(world, car);
    const title = agreed ? 'Your bid was accepted' : 'Your bid was rejected';
    notify(world, highest.user, title, titleOf(car), { type: 'Bids', carId: car.carId });
  });

  signedIn.get('car/bids', (call) => {
    const { world, query } = call;
    const user = dataOwner(call, query.text('dealerId'));
    const eventId = query.text('eventId');
    const rows = world.cars
      .filter((car) => car.bidsEnabled && (eventId === '' || car.auctionEvent === eventId))
      .map((car) => ({ ...bidSummary(world, car, user), car: rowCar(world, car), seller: car.seller_id }));
    const own = (bids: { user: string }[]) => bids.filter((bid) => bid.user === user.email);
    return {
      buyer: rows
        .filter(({ users }) => own(users).length > 0)
        .map(({ seller: _seller, users, ...row }) => ({ ...row, bids: own(users) })),
      seller: rows.filter(({ seller }) => seller === user.userId).map(({ seller: _seller, ...row }) => row),
    };
  });
});

function biddingCar(world: World, request: Fields, name: string): Car {
  const car = findCar(world, request.text(name)) ?? refuse(404, 'Car not found');
  return car.bidsEnabled ? car : refuse(409, 'This car takes no bids');
}

function placeBid({ world, user, body }: SignedCall, car: Car) {
  const amount = body.number('amount');
  const { highestBid, startingPrice, isPaidUser, bidsLeft } = bidStatus(world, car, user);
  if (car.seller_id === user.userId) refuse(403, "You can't bid on your own car");
  if (!biddingIsOpen(world, car)) refuse(409, 'Bidding is closed');
  if (!isPaidUser) refuse(402, 'Join the event to place a bid');
  if (!car.auctionEvent && bidsLeft <= 0) refuse(402, 'You have no bids left');
  if (amount <= (highestBid || startingPrice)) refuse(406, 'Bid amount should be more than current bid');

  const bidding = biddingOf(world, car.carId);
  bidding.bids.push({ user: user.email, amount, date: world.now() });
  if (!car.auctionEvent) bidding.bidsLeft[user.email] = bidsLeft - 1;
}

const tellWatchers = (world: World, { carId }: Car) =>
  world.sockets.tell(bidsRoom(carId), { type: 'add', carId });

function rowCar(world: World, car: Car) {
  const { thumbnail, runNumber, status, attributes } = shownCar(world, car);
  const { year, make, model, sold = false } = attributes;
  return { thumbnail, runNumber, year, make, model, status, sold };
}
