/*
 * Checks the selling side by sending requests to a server and comparing status codes and the
 * records read back: changes to listings, events, drafts, dashboard counts, leads, account search,
 * inspections and the way from a notification to its order. The tests share one server, which is
 * reset before each of them, so a test may change or delete cars without upsetting the next.
 * Accounts, cars and events are named by seed numbers, and many expected values depend on what the
 * seeds say about them.
 */
import { createServer } from './index';
import { carId, email, eventId, orderId } from './seeds/ids';
import { callerOf } from './testing';

const server = createServer({ delay: 0 });
const { respond, call, signIn, control } = callerOf(server);

beforeEach(() => server.reset());

describe('changing a listing', () => {
  // Signs in anew on each call and gives back the status alone, so a test that cares about the
  // stored result has to fetch the car afterwards.
  const change = async (account: string, no: number, body: object) =>
    (await respond('PATCH', `car?id=${carId(no)}`, { token: await signIn(account), body })).status;

  // Each body is sent twice: to car 23, which has a pending order in the seeds, and to car 1. The
  // 200 for car 1 shows that the body itself is acceptable and that the 409 comes from the running
  // sale.
  test.each([
    [5, { price: { buy_now_price: '1' } }],
    [7, { status: 'CAR_ONLINE', visible: true }],
    [16, { additionalInfo: 'Call me' }],
    [120, { soldText: 'Sold', soldReason: 0 }],
  ])('operation %i waits while the car is being sold', async (operation, body) => {
    expect(await change('owner', 23, { operation, ...body })).toBe(409);
    expect(await change('seller', 1, { operation, ...body })).toBe(200);
  });

  // Bad values give 400, while a new vehicle number gives 403 although the seller may change this
  // car in other ways. The price is refused for its commas, which Number cannot read.
  test.each([
    ['a price in words', 5, { price: { buy_now_price: '4,35,000' } }, 400],
    ['a starting bid in words', 5, { bidsEnabled: true, bidsStartingPrice: 'low' }, 400],
    [
      'an auction that is over',
      5,
      { bidsEnabled: true, bidsStartingPrice: '9', bidsTimeStamp: '2020-01-01' },
      400,
    ],
    ['another vehicle number', 1, { vin: 'TS09AB1234' }, 403],
  ])('%s is refused', async (_what, operation, body, status) => {
    expect(await change('seller', 1, { operation, ...body })).toBe(status);
  });

  test.each([
    ['a car marked as sold', 'seller', 5, 200],
    ['a car that was bought', 'seller', 24, 409],
    ['a draft', 'seller', 8, 403],
    ['a car under review', 'seller', 9, 403],
    ['a car under review, by staff', 'agent', 9, 200],
    ['a draft without photos, by staff', 'agent', 7, 409],
  ])('back online: %s', async (_what, account, no, status) => {
    expect(await change(account, no, { operation: 7, status: 'CAR_ONLINE', visible: true })).toBe(status);
    const { Item } = await call('GET', `car?id=${carId(no)}`);
    // Holds for refusals as well: the car has to be hidden still, so a rejected request may not
    // have changed it halfway. Only car 24, which was bought, keeps its sold mark; car 5 loses it
    // by going back online.
    expect([Item.visible, Item.attributes.sold ?? false]).toEqual([status === 200, no === 24]);
  });

  // The price is set to 0 first and the bidding switched off, which leaves the car with no way to
  // be bought. Going online is then a conflict with the state of the car, 409, and not a bad
  // request.
  test('a car without a price does not go online', async () => {
    await change('seller', 1, { operation: 5, price: { buy_now_price: '0' }, bidsEnabled: false });
    expect(await change('seller', 1, { operation: 7, status: 'CAR_ONLINE', visible: true })).toBe(409);
  });

  test('what a form does not send stays, and odd values never reach the searches', async () => {
    // One good value among three that must be dropped: a year in words, an object as make, and
    // sold, which a form may not set. The request as a whole still goes through, and make keeps
    // its old value.
    const attributes = { exterior_color: 'Teal', year: 'new', make: {}, sold: true };
    await change('seller', 1, { operation: 1, attributes });
    await change('seller', 1, { operation: 16, locationData: { city: { a: 1 } }, location: null });
    const { Item } = await call('GET', `car?id=${carId(1)}`);
    expect(Item.attributes).toMatchObject({ make: 'Maruti', exterior_color: 'Teal' });
    expect(Item.attributes.sold).toBeUndefined();
    expect(Item.locationData).toEqual({});

    // Asks for the lowest year over the cars in the search. Had the word 'new' been stored as a
    // year, this could come out as something other than a plausible number.
    const aggs = { year: { min: { field: 'year' } } };
    const { body } = await call('POST', 'cars/search/doc', { body: { aggregation: { aggs } } });
    expect(body.aggregations.year.value).toBeGreaterThan(2000);
  });

  // Both values turn into Infinity as numbers: the word itself, and 400 nines, which lie beyond
  // the largest double of about 1.8e308. A check for greater than zero alone would let them
  // through. The bid is answered with 406, the price with 400.
  test('a bid or price without an end counts as none', async () => {
    const token = await signIn('buyer');
    const bid = { carId: carId(11), amount: 'Infinity' };
    expect((await respond('POST', 'car/bid', { token, body: bid })).status).toBe(406);
    expect(await change('seller', 1, { operation: 5, price: { buy_now_price: '9'.repeat(400) } })).toBe(400);
  });

  // The details are read as the seller after the change. The bidders, the seller's agreement and
  // the invoice must be gone together, since any of them left over would belong to an auction that
  // no longer exists.
  test('a price ends the bidding, and with it the bids and the slot that was won', async () => {
    await change('seller', 15, { operation: 5, price: { buy_now_price: '1200000' }, bidsEnabled: false });
    const details = `car/bid?type=details&carId=${carId(15)}`;
    const { carItem, bidDetails } = await call('GET', details, { token: await signIn('seller') });
    expect(carItem).toMatchObject({ bidsEnabled: false, status: 'CAR_ONLINE' });
    expect(bidDetails).toMatchObject({ users: [], sellerAgreed: '', invoiceId: '' });
  });

  // Covers a stranger, an owner whose car is being sold, and an owner who is free to delete. The
  // fetch afterwards needs no token and must find the car unless the deletion succeeded.
  test.each([
    ['buyer', 1, 403],
    ['owner', 23, 409],
    ['seller', 1, 200],
  ])('%s deletes car %i', async (account, no, status) => {
    const token = await signIn(account);
    expect((await respond('DELETE', `car?id=${carId(no)}`, { token })).status).toBe(status);
    expect((await respond('GET', `car?id=${carId(no)}`)).status).toBe(status === 200 ? 404 : 200);
  });

  // The first row is the one that passes, and the others change the car, the event or the account,
  // so each refusal has its own cause.
  test.each([
    ['a certified car', 'seller', 20, eventId(2), 200],
    ['a car without a report', 'seller', 6, eventId(2), 409],
    ['an event that has started', 'seller', 20, eventId(1), 409],
    ["somebody else's car", 'buyer', 20, eventId(2), 403],
  ])('into an event: %s', async (_what, account, no, event, expected) => {
    const body = {
      operation: 5,
      bidsEnabled: true,
      bidsStartingPrice: '9',
      bidsEndingPrice: '10',
      eventId: event,
    };
    expect(await change(account, no, body)).toBe(expected);
    // The event's cars are narrowed to one seller, so the list holds just this car after a success
    // and nothing after a refusal.
    const { cars } = await call('GET', `events/single?id=${event}&sellerId=1003`);
    expect(cars.map(({ _id }: { _id: string }) => _id)).toEqual(expected === 200 ? [carId(no)] : []);
  });

  // Car 20 is accepted into the same event in the table above, so here the sale is what stands in
  // the way.
  test('a sold car goes into no event', async () => {
    await change('seller', 20, { operation: 120, soldText: 'Sold', soldReason: 0 });
    expect(
      await change('seller', 20, {
        operation: 5,
        bidsEnabled: true,
        bidsStartingPrice: '9',
        eventId: eventId(2),
      }),
    ).toBe(409);
  });
});

// The number is sent first in small letters and then in capitals. Getting the same carId back
// shows that case is ignored and that the draft is continued, with the new trim replacing SX and
// the make kept. For another account the same number is a conflict, even though the listing is
// still a draft.
test('a seller goes on with the own draft; nobody lists a vehicle twice', async () => {
  const list = async (account: string, vin: string, trim?: string) =>
    respond('POST', 'car/vin', { token: await signIn(account), body: { vin, trim } });
  const first = await (await list('buyer', 'ts09ab1234')).json();
  const again = await (await list('buyer', 'TS09AB1234', 'E')).json();
  expect(first.Item).toMatchObject({ status: 'CAR_UPLOAD_INITIATED', attributes: { trim: 'SX' } });
  expect(again.Item).toMatchObject({ carId: first.Item.carId, attributes: { make: 'Hyundai', trim: 'E' } });
  expect((await list('seller', 'TS09AB1234')).status).toBe(409);
  expect((await list('seller', 'TS09CD5678')).status).toBe(409);
});

test('the tiles count what the lists behind them hold', async () => {
  const token = await signIn('agent');
  const counts = await call('POST', 'dashboard', { token, body: { userId: '1004', type: 'dealer' } });
  // Fetches the total of the list behind a tile, so these three counts follow the seeds. The lead
  // and finance counts below are fixed numbers and have to be adjusted when the seeds change.
  const total = async (query: string) =>
    (await call('GET', `seller/cars?id=1004&from=0&version=v2&${query}`, { token })).total;
  expect(counts).toMatchObject({
    carCount: await total('visible=true&sold=false'),
    notVisible: await total('visible=false&sold=false'),
    soldCount: await total('visible=false&sold=true'),
    totalLeads: 6,
    followCount: 3,
    callLeads: 1,
    testDriveCount: 1,
    auctionCount: 2,
    financeCount: 3,
  });
  const seller = await signIn('seller');
  expect(await call('POST', 'dashboard', { token: seller, body: { type: 'private' } })).toMatchObject({
    inventoryCount: (await call('GET', 'seller/cars?from=0&visible=true&sold=false', { token: seller }))
      .total,
  });
  // An account with no cars for sale still counts what it did as a buyer, its test drives and
  // loans.
  expect(
    await call('POST', 'dashboard', { token: await signIn('buyer'), body: { type: 'private' } }),
  ).toMatchObject({
    inventoryCount: 0,
    testDriveCount: 3,
    loansCount: 3,
  });
});

// Sixty more cars take the seller past 40 in a single answer. The set drops repeated vehicle
// numbers, so equal sizes mean that no two cars share one.
test('further cars make long lists, with numbers of their own', async () => {
  await control('cars', { email: email('seller'), count: 60 });
  const token = await signIn('seller');
  const { Item } = await call('GET', 'seller/cars?visible=true', { token });
  expect(Item.length).toBeGreaterThan(40);
  expect(new Set(Item.map(({ vin }: { vin: string }) => vin)).size).toBe(Item.length);
});

test('who asks for a seller is a lead once, and the seller never', async () => {
  const [buyer, seller] = [await signIn('buyer'), await signIn('seller')];
  const ask = (token: string) => call('POST', 'car/direct-deal', { token, body: { carId: carId(21) } });
  // One after the other, not at once, so the buyer's second request meets the lead made by the
  // first. toMatchObject also compares the length of an array, so a second lead or one for the
  // seller would fail.
  for (const token of [buyer, seller, buyer]) await ask(token);
  const { list } = await call('GET', `car/direct-deal?carId=${carId(21)}`, { token: seller });
  expect(list).toMatchObject([{ firstName: 'Aarav', number: '9000000001' }]);
  expect((await respond('GET', `car/direct-deal?carId=${carId(21)}`, { token: buyer })).status).toBe(403);
});

test('an agent finds accounts by role and number, and those assigned', async () => {
  const token = await signIn('agent');
  // Defaults come first and the body is spread over them, so a search may set its own from or
  // size.
  const search = async (body: object) => {
    const { users } = await call('POST', 'user/search', { token, body: { from: 0, size: 8, ...body } });
    return users.map(({ _source }: { _source: { email: string } }) => _source.email);
  };
  // Ascending by last update, which makes the order of the two dealers part of the check.
  const sort = { field: 'updatedAt', type: 'asc' };
  expect(await search({ role: 'dealer', sort })).toEqual([email('dealer'), email('smalldealer')]);
  expect(await search({ number: '9000000003' })).toEqual([email('seller')]);
  expect(await search({ smAgent: email('agent'), searchTerm: 'suchitra car' })).toEqual([
    email('smalldealer'),
  ]);
  expect((await respond('POST', 'user/search', { token: await signIn('buyer'), body: {} })).status).toBe(403);
});

test('a finished inspection brings the badge, a half one does not', async () => {
  const token = await signIn('certifier');
  const { list } = await call('GET', 'car/certifications?vehicleType=car');
  const certifications = list.map(({ _source }: { _source: object }) => _source);
  // Sends back the full list of checks each time, so the two saves differ in their status alone:
  // left out for a half-done inspection, completed for a finished one.
  const save = (status?: string) =>
    call('POST', 'car/certifications/car-certifications', {
      token,
      body: { carId: carId(6), data: { certifications, repairs: [], imperfections: [] }, status },
    });
  const listed = async (type: string) => {
    const { Item } = await call('GET', `seller/cars?version=certifier&size=5&from=0${type}`, { token });
    return Item.some((car: { carId: string }) => car.carId === carId(6));
  };
  await save();
  // The car must be in exactly one of the two lists, first the open one and after the second save
  // the completed one. Checking both sides catches a car that is added to the new list without
  // leaving the old.
  expect([await listed(''), await listed('&type=completed')]).toEqual([true, false]);
  await save('completed');
  expect([await listed(''), await listed('&type=completed')]).toEqual([false, true]);
});

// The order is fetched by id and date together, so the notification has to carry the very date of
// the order. The seeds provide for this with runningOrderDate, which dates the first car order.
test('the buyer’s notification leads to the running order', async () => {
  const token = await signIn('buyer');
  const { list } = await call('GET', 'notifications?size=10&from=0', { token });
  const { notificationData } = list
    .map(({ _source }: { _source: object }) => _source)
    .find((entry: { notificationData: { type: string } }) => entry.notificationData.type === 'Order');
  expect(notificationData.orderId).toBe(orderId(1));
  const { orderId: id, orderDate } = notificationData;
  expect((await respond('GET', `buy/car?id=${id}&date=${orderDate}`, { token })).status).toBe(200);
});
