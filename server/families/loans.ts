/*
 * Takes requests for a loan on a car and lets lenders mark them as eligible or not. A stored
 * request holds only the car's id and the applicant's email besides its own data; shownLoan adds
 * the person and the car each time it is read. Which requests a caller gets is decided by
 * isWanted.
 */
import { randomUUID } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import { dataOwner, findUser, requireRole } from '../http/rules';
import { keepDocuments } from '../identityDocuments';
import { requireForSale } from '../orders/checkout';
import type { LoanRequest } from '../records';
import { findCar, sellerCar } from '../views/cars';
import type { World } from '../world';

export const loansFamily = family('message', (_anyone, signedIn) => {
  signedIn.get('loans', (call) =>
    call.world.loans.filter(isWanted(call)).map((loan) => shownLoan(call.world, loan)),
  );

  signedIn.post('loans', ({ world, user, body }) => {
    const car = findCar(world, body.text('carId')) ?? refuse(404, 'Car not found');
    requireForSale(world, car, user);
    const amount = body.number('amount');
    if (amount <= 0) refuse(400, 'Invalid amount');
    // One request per user and car, whatever the amount.
    const isKnown = world.loans.some((loan) => loan.carId === car.carId && loan.userEmail === user.email);
    if (isKnown) refuse(409, 'You have already applied for a loan on this car');
    keepDocuments(user, body);
    const { carId } = car;
    world.loans.unshift({ id: randomUUID(), carId, userEmail: user.email, amount, date: world.now() });
  });

  signedIn.patch('loans', ({ world, user, body }) => {
    requireRole(user, 'loan');
    const loan = world.loans.find(({ id }) => id === body.text('id')) ?? refuse(404, 'Loan not found');
    loan.eligible = body.flag('eligible');
  });
});

/** One's own requests, those on the cars of the dealer one works for, or for lenders all of them. */
function isWanted(call: SignedCall): (loan: LoanRequest) => boolean {
  // The caller's rights are settled here, before the filter is returned, so they are checked even
  // when there are no loans. A dealerUser in the query wins over a user.
  const { world, user, query } = call;
  const dealer = query.text('dealerUser');
  if (dealer) {
    if (user.dealerUser !== dealer) refuse(403, "You may only see your own account's data");
    const seller = findUser(world, dealer);
    return ({ carId }) => findCar(world, carId)?.seller_id === seller?.userId;
  }
  if (query.has('user')) {
    const { email } = dataOwner(call, query.text('user'));
    return ({ userEmail }) => userEmail === email;
  }
  requireRole(user, 'loan');
  return () => true;
}

function shownLoan(world: World, loan: LoanRequest) {
  const car = findCar(world, loan.carId);
  const user = findUser(world, loan.userEmail);
  // Spreading a missing user or car adds nothing, so the loan stays in the list with its own
  // fields.
  return {
    ...loan,
    ...(user && {
      firstName: user.firstName,
      lastName: user.lastName,
      number: user.number,
      address: user.address,
      city: user.city,
      panCard: user.panCard,
      aadharCard: user.aadharCard,
      userVerified: user.userVerified,
    }),
    ...(car && carOf(world, car)),
  };
}

/** Without `visible`: the app takes no answer to a request on a car that is. */
function carOf(...car: Parameters<typeof sellerCar>) {
  // Picked one by one, so a field added to sellerCar does not reach this answer until it is named
  // here.
  const { thumbnail, attributes, price, bidsEnabled, bidsStartingPrice, highestBid } = sellerCar(...car);
  return { thumbnail, attributes, price, bidsEnabled, bidsStartingPrice, highestBid };
}
