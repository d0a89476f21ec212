/*
 * Checks from outside how the server answers: who is refused and with what status, how sign-ins
 * end, how payments settle, and how an auction runs to its decision. Requests go through the
 * helpers from callerOf: signIn gives a token, respond gives the answer with its status, and call
 * gives the content. The tests share one server, whose data is reset before each of them. Payments
 * need one more round: a key is fetched, control settles the order, and the outcome is read from
 * the frames sent to the account. The auction test makes a server of its own because it has to
 * move the clock.
 */
import dayjs from 'dayjs';

import { createServer } from './index';
import { carId, email, eventId, testDriveId } from './seeds/ids';
import { ADDRESS, callerOf } from './testing';
import { HOUR } from './time';

const server = createServer({ delay: 0 });
const { respond, call, signIn, control } = callerOf(server);
/**
 * Waits ten real milliseconds, so that what the server does after its delay, here 0, has happened
 * before a test reads the frames.
 */
const afterDelay = () => new Promise((resolve) => setTimeout(resolve, 10));

// Tests change the data they share. The payment table buys the boost for car 1 and a later test
// buys it again, which would get 409 if the first purchase were still there.
beforeEach(() => server.reset());

describe('who may do what', () => {
  // The columns are a title, the method, the path, the account and the expected status. Rows with
  // 200 stand beside the refusals to show where a rule ends: the lender reaches seller 1003 but
  // gets 404 for 1001, while the seller does reach 1001.
  test.each([
    ['no token', 'GET', 'user', undefined, 401],
    ["another seller's inventory", 'GET', 'seller/cars?id=1003', 'buyer', 403],
    ['a dealer for the agent', 'GET', 'seller/cars?id=1004', 'agent', 200],
    ["somebody else's car", 'PATCH', `car?id=${carId(1)}`, 'buyer', 403],
    ["a plan for somebody else's car", 'GET', `payments/key?type=boost&carId=${carId(1)}`, 'buyer', 403],
    ['a plan for a car just bought', 'GET', `payments/key?type=boost&carId=${carId(23)}`, 'owner', 409],
    [
      'a slot without the winning bid',
      'GET',
      `payments/key?type=bid_token&carId=${carId(14)}`,
      'dealer',
      403,
    ],
    [
      "somebody else's checkout",
      'GET',
      'buy/resume?method=get&id=b0000000-0000-4000-8000-000000000001',
      'seller',
      404,
    ],
    ["somebody else's invoice", 'GET', 'invoice?id=1c000000-0000-4000-8000-000000000001', 'dealer', 403],
    ['the list of certifiers', 'GET', 'users?role=certifier', 'buyer', 403],
    ['how to reach a seller', 'GET', 'seller?id=1003', 'lender', 200],
    ['how to reach another buyer', 'GET', 'seller?id=1001', 'lender', 404],
    ['how to reach a buyer who has asked', 'GET', 'seller?id=1001', 'seller', 200],
  ])('%s', async (_what, method, path, account, status) => {
    // Without an account the token stays undefined, and the request goes out unsigned.
    const token = account && (await signIn(account));
    // A GET request can't carry a body; the one made here serves the PATCH row.
    const body = method === 'GET' ? undefined : { operation: 9, videos: [] };
    expect((await respond(method, path, { token, body })).status).toBe(status);
  });

  test.each([{ role: 'certifier' }, { wallet_balance: 1e6 }, { userVerified: true }, { email: 'a@b.c' }])(
    'a profile takes no %j from its owner',
    async (foreign) => {
      const token = await signIn('guest9000000002');
      const before = await call('GET', 'user', { token });
      // The foreign field travels with a first name that the owner could change. The comparison
      // below then shows that the whole request was refused, and not just the foreign part of it.
      const change = { token, body: { firstName: 'Anil', ...foreign } };
      expect((await respond('PATCH', 'user', change)).status).toBe(403);
      expect(await call('GET', 'user', { token })).toEqual(before);
    },
  );

  test('a deleted account is gone for good, even for a later one with its id', async () => {
    // Joins by phone as a client would: the first request gives an otpId, the second exchanges it
    // and the code for a token.
    const join = async (phone: string) => {
      const { otpId } = await call('POST', 'auth/login', { body: { type: 'otp', phone } });
      const body = { type: 'mobile', otpId, code: '1234', role: 'user' };
      return (await call('POST', 'auth/login', { body })).token;
    };
    const token = await join('9000000098');
    const { Item } = await call('POST', 'car/vin', { token, body: { vin: 'TS09ZZ0001' } });
    await call('DELETE', 'user', { token });
    // The second account joins before the old token is tried. If the token were tied to an id that
    // is given out again, it would open the newcomer's profile and answer 200 instead of 401.
    await join('9000000099');
    expect((await respond('GET', 'user', { token })).status).toBe(401);
    expect((await respond('GET', `car?id=${Item.carId}`)).status).toBe(404);
  });

  test.each(['buyer', 'owner'])('%s can’t leave in the middle of a handover', async (side) => {
    const token = await signIn(side);
    // The refusal has to come before anything is removed, so the profile is read again afterwards.
    expect((await respond('DELETE', 'user', { token })).status).toBe(409);
    expect((await call('GET', 'user', { token })).email).toBe(email(side));
  });
});

test('a changed password ends the other sign-ins', async () => {
  // Two sign-ins of one account give two separate tokens. The password is changed with the first,
  // which must go on working while the second gets 401.
  const [here, elsewhere] = [await signIn('buyer'), await signIn('buyer')];
  const body = { old_password: 'Vantrel@123', password: 'Vantrel@456' };
  expect((await respond('POST', 'user/pass', { token: here, body })).status).toBe(200);
  expect((await respond('GET', 'user', { token: here })).status).toBe(200);
  expect((await respond('GET', 'user', { token: elsewhere })).status).toBe(401);
});

test('a code works once, and only the newest one', async () => {
  const ask = async () =>
    (await call('POST', 'auth/login', { body: { type: 'otp', phone: '9000000001' } })).otpId;
  const enter = async (otpId: string, code = '1234') =>
    (await respond('POST', 'auth/login', { body: { type: 'mobile', otpId, code } })).status;
  const older = await ask();
  const newest = await ask();
  // The elements are awaited from left to right, so the order of the attempts is fixed: the older
  // code is refused, a wrong entry for the newest is refused without using it up, the right one
  // passes, and its repetition fails.
  expect([await enter(older), await enter(newest, '9999'), await enter(newest), await enter(newest)]).toEqual(
    [400, 400, 200, 400],
  );
});

describe('payments', () => {
  // Takes one payment from start to end: the key carries the order id in base64-encoded JSON,
  // control settles that order with the given status, and after the delay the frames are
  // collected.
  const pay = async (account: string, query: string, status = 'success') => {
    const token = await signIn(account);
    const { base64Encoded } = await call('GET', `payments/key?mobile=true&${query}`, { token });
    const { orderId: id } = JSON.parse(atob(base64Encoded));
    await control('pay', { id, status });
    await afterDelay();
    // Frames of all accounts lie in one list, so those addressed to the payer are picked out.
    const frames = server.frames().filter(({ to }) => to === email(account));
    return { token, frames: frames.map(({ frame }) => frame) };
  };

  // Each row gives the payer, the query for the key and what the successful frame must contain.
  // The end of the yearly subscription is compared by its first ten characters, the UTC day one
  // year ahead, because the time of day can't be known beforehand.
  test.each([
    ['seller', `type=boost&carId=${carId(1)}`, { type: 'paymentCar', badge: 'boost' }],
    [
      'seller',
      `type=certified&subType=car&carId=${carId(1)}`,
      { type: 'certifier', certifier: email('certifier'), badge: 'certified' },
    ],
    [
      'smalldealer',
      'type=dealer_saver&subType=dealer',
      { type: 'dealer_subscribe', user: { subscriptionType: 'dealer_saver' } },
    ],
    [
      'provider',
      'type=service_saver&subType=service',
      {
        type: 'serviceProvider',
        user: {
          subscriptionType: 'service_saver',
          subscriptionEndDate: expect.stringContaining(dayjs().add(1, 'year').toISOString().slice(0, 10)),
        },
      },
    ],
    ['smalldealer', 'type=dealer_wallet&subType=dealer_wallet&amount=700', { type: 'dealer' }],
    ['buyer', `type=bid_token&carId=${carId(14)}&slotDay=today&slotTime=5`, { type: 'bid_token' }],
    ['buyer', `type=bids_increment&carId=${carId(11)}`, { type: 'bids_increment' }],
    ['buyer', `type=auctionEvent&eventId=${eventId(1)}`, { type: 'auctionEvent' }],
  ])('%s pays for %s', async (account, query, expected) => {
    const { frames } = await pay(account, query);
    // Exactly two frames are allowed, pending first. The user is matched partially as well:
    // spreading expected alone would demand a user with no other fields than the ones in the row.
    expect(frames).toEqual([
      { type: expected.type, status: 'pending' },
      expect.objectContaining({
        status: 'success',
        ...expected,
        ...('user' in expected && { user: expect.objectContaining(expected.user) }),
      }),
    ]);
  });

  test('what was paid for is there when the frame comes, and nothing of it after a failure', async () => {
    const { token } = await pay('smalldealer', 'type=dealer_wallet&subType=dealer_wallet&amount=700');
    expect((await call('GET', 'user', { token })).wallet_balance).toBe(2200);

    // The same amount is tried again as a failure: the balance has to stay at 2200 and not become
    // 2900, and the frame carries nothing besides its type and status.
    const failed = await pay('smalldealer', 'type=dealer_wallet&subType=dealer_wallet&amount=700', 'failed');
    expect(failed.frames.at(-1)).toEqual({ type: 'dealer', status: 'failed' });
    expect((await call('GET', 'user', { token })).wallet_balance).toBe(2200);
  });

  test('a certification assigns the inspector; the badge waits for the report', async () => {
    await pay('seller', `type=certified&carId=${carId(1)}`);
    const { Item } = await call('GET', `car?id=${carId(1)}`);
    expect(Item).toMatchObject({ certifier: email('certifier'), badges: [] });
  });

  test('what somebody has already is sold once, however many payments were started', async () => {
    const query = `type=boost&carId=${carId(1)}`;
    const token = await signIn('seller');
    // This payment is started before the boost is bought and settled after it. A check made only
    // when the key is given out would let it through.
    const late = await call('GET', `payments/key?mobile=true&${query}`, { token });
    await pay('seller', query);
    expect((await respond('GET', `payments/key?${query}`, { token })).status).toBe(409);
    // No failure is asked for here; the payment fails because the car has its boost by now.
    await control('pay', { id: JSON.parse(atob(late.base64Encoded)).orderId });
    await afterDelay();
    expect(server.frames().at(-1)?.frame).toEqual({ type: 'paymentCar', status: 'failed' });
  });

  test('a home test drive has to be booked before it is paid', async () => {
    const token = await signIn('buyer');
    const query = `type=test_drive&carId=${carId(2)}&scheduled=1&id=${testDriveId(9)}`;
    expect((await respond('GET', `payments/key?${query}`, { token })).status).toBe(404);
  });
});

// The limit depends on the path: 1.1 megabytes are too much for the login but fine for reading an
// image, where 21 are refused.
test.each([
  ['api/auth/login', 1.1, 413],
  ['api/ocr/vin', 1.1, 200],
  ['api/ocr/vin', 21, 413],
])('%s, sent %d megabytes, answers %i', async (path, megabytes, status) => {
  // The repeat count is cut to a whole number: 1.1 megabytes make 1153433 characters, to which the
  // JSON around them adds a few.
  const body = JSON.stringify({ type: 'otp', image: 'a'.repeat(megabytes * 1024 * 1024) });
  const answer = await server.fetch(new Request(`${ADDRESS}/${path}`, { method: 'POST', body }));
  expect(answer.status).toBe(status);
});

test('bidding: the rules, the new leader, and the decision once it is over', async () => {
  let time = Date.now();
  // The clock is a closure over time, so adding to the variable moves the server ahead without any
  // waiting.
  const auction = createServer({ now: () => time });
  // These names hide the outer ones on purpose: a request through the shared server would miss
  // both the moved clock and the bids made here.
  const { call, respond, signIn } = callerOf(auction);
  const [buyer, seller] = [await signIn('buyer'), await signIn('seller')];
  const bid = async (token: string, amount: number) =>
    (await respond('POST', 'car/bid', { token, body: { carId: carId(11), amount: String(amount) } })).status;
  const heard: string[] = [];
  auction.connect(`/ws/bids?carId=${carId(11)}`, {
    receive: (text) => heard.push(text),
    close: () => undefined,
  });

  const { highestBid } = await call('GET', `car/bid?carId=${carId(11)}&user=`);
  // The bids run one after the other. The seller is refused whatever the amount, a bid equal to
  // the highest gets 406, and one more than that is enough.
  expect([
    await bid(seller, highestBid + 1),
    await bid(buyer, highestBid),
    await bid(buyer, highestBid + 1),
  ]).toEqual([403, 406, 200]);
  // One frame for three attempts: the refused bids are not announced.
  expect(heard).toEqual([JSON.stringify({ type: 'add', carId: carId(11) })]);

  const decide = async () =>
    (await respond('PATCH', `car/bid?id=${carId(11)}`, { token: seller, body: { sellerAgreed: 1 } })).status;
  // The seller can't decide while the auction runs. The same request passes once 49 hours have
  // gone by and the car counts as expired.
  expect(await decide()).toBe(409);
  time += 49 * HOUR;
  expect((await call('GET', `car?id=${carId(11)}`)).Item.status).toBe('CAR_BID_EXPIRED');
  expect(await decide()).toBe(200);

  // A higher amount doesn't help any more after the decision.
  expect(await bid(buyer, highestBid + 2)).toBe(409);

  const status = (token: string) => call('GET', `car/bid?carId=${carId(11)}`, { token });
  expect(await status(buyer)).toMatchObject({
    highestBid: highestBid + 1,
    highestBidder: true,
    buyEnabled: 'Yes',
  });
  expect(await status(await signIn('dealer'))).toMatchObject({ highestBidder: false, buyEnabled: 'No' });
});

test.each([
  ['smalldealer', 11, 402],
  ['buyer', 19, 402],
  ['buyer', 18, 409],
  ['dealer', 13, 409],
  ['buyer', 1, 409],
])('%s may not bid on car %i', async (account, no, status) => {
  // The amount is the same in every row, so the status depends on the account and the car: the
  // buyer gets 402 for car 19 but 409 for car 18.
  const body = { carId: carId(no), amount: '9000000' };
  expect((await respond('POST', 'car/bid', { token: await signIn(account), body })).status).toBe(status);
});

test('who bids, and the slot that was booked, are for those whom it concerns', async () => {
  const read = async (account: string, no: number) =>
    (await call('GET', `car/bid?type=details&carId=${carId(no)}`, { token: await signIn(account) }))
      .bidDetails;
  const names = async (account: string) =>
    (await read(account, 14)).users.map(({ user }: { user: string }) => user);
  expect(await names('seller')).toEqual([email('buyer'), email('dealer')]);
  // The other bidder's address is blanked and the entry stays, so the dealer still sees how many
  // people bid and at which place.
  expect(await names('dealer')).toEqual(['', email('dealer')]);
  const slots = [];
  // Read one after another, so the three results below stand for buyer, seller and dealer in that
  // order.
  for (const account of ['buyer', 'seller', 'dealer']) slots.push((await read(account, 15)).invoiceId !== '');
  expect(slots).toEqual([true, true, false]);
});

test.each([
  ['buyer', 1, []],
  ['dealer', 1, [email('dealer')]],
])('%s learns of event %i only whether the own account has joined', async (account, no, users) => {
  const token = await signIn(account);
  const { body } = await call('POST', 'events/search', { token, body: { visible: true } });
  // The whole answer is searched as text, which finds the address at whatever depth it might
  // appear.
  expect(JSON.stringify(body)).not.toContain(email('smalldealer'));
  expect((await call('GET', `events/single?id=${eventId(no)}`, { token })).users).toEqual(users);
  expect((await call('GET', `events/single?id=${eventId(no)}`)).users).toEqual([]);
});
