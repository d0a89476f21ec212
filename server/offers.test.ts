/*
 * Checks the talks between a car's buyer and its seller through requests to a server object: who
 * may read a talk, how a price and a test drive come to be agreed, what the sockets carry and when
 * a notification is due. The demo data is restored before each test, so tests can name fixed
 * talks, cars and sums. The chat helper binds a signed-in account to one talk, and its changes
 * return the bare status, since what counts here is which step is accepted or refused after which.
 */
import { createServer } from './index';
import { carId, email, threadId } from './seeds/ids';
import { callerOf } from './testing';
import { HOUR } from './time';

const time = Date.now();
/**
 * The clock stands still at the moment the tests were loaded, so a period can be compared to the
 * millisecond: the last test expects exactly time + 4 * HOUR.
 */
const server = createServer({ delay: 0, now: () => time });
const { respond, call, signIn } = callerOf(server);

beforeEach(() => server.reset());

/**
 * Signs in once and keeps the token, so two of these on the same thread id can play the two sides
 * of a talk.
 */
const chat = async (account: string, id: string) => {
  const token = await signIn(account);
  return {
    token,
    read: async () => (await call('GET', `offer?id=${id}`, { token })).Item,
    change: async (body: object) => (await respond('PATCH', `offer?id=${id}`, { token, body })).status,
    // The defaults have the form in which the server keeps a date, so a plain date('accept')
    // answers a proposal for 5/9/2030 at 17:30.
    date: async (methodType: string, scheduleDate = '5/9/2030', scheduleTime = '17:30') => {
      const body = { id, methodType, scheduleDate, scheduleTime };
      return (await respond('POST', 'offer/schedule', { token, body })).status;
    },
  };
};

test('only buyer, seller and staff get into a talk', async () => {
  const statuses = [];
  for (const account of ['buyer', 'seller', 'agent', 'dealer', 'guest9000000002']) {
    const token = await signIn(account);
    statuses.push((await respond('GET', `offer?id=${threadId(2)}`, { token })).status);
  }
  // In the order of the accounts above. An outsider gets 403 for a talk that exists; 404 is for an
  // id that no thread has.
  expect(statuses).toEqual([200, 200, 200, 403, 403]);
  const offers = await respond('GET', `offer/seller?carId=${carId(2)}`, { token: await signIn('buyer') });
  expect(offers.status).toBe(403);
});

describe('agreeing on a price', () => {
  test('only the seller names it, and the buyer accepts only what stands', async () => {
    const buyer = await chat('buyer', threadId(2));
    const seller = await chat('seller', threadId(2));
    // The side is checked before the sum, so the buyer gets 403 whatever amount is sent.
    expect(await buyer.change({ type: 'propose', amount: '1' })).toBe(403);
    expect(await seller.change({ type: 'propose', amount: '970000' })).toBe(200);
    expect(await seller.change({ type: 'accept', amount: '970000' })).toBe(403);
    // The thread holds 970000, so 960000 doesn't match. A refused answer changes nothing, and the
    // right one still works below.
    expect(await buyer.change({ type: 'accept', amount: '960000' })).toBe(409);
    expect(await buyer.change({ type: 'accept' })).toBe(409);
    expect(await buyer.change({ type: 'accept', amount: '970000' })).toBe(200);
    expect(await buyer.read()).toMatchObject({ status: 1, amount: 970000 });

    // Accepting moved the status from 3 to 1, and a price can be answered at status 3 only. That
    // the sum matches doesn't help.
    expect(await buyer.change({ type: 'reject', amount: '970000' })).toBe(409);
    expect(await seller.change({ type: 'propose', amount: '990000' })).toBe(409);
  });

  test('talking on takes a price off the table, but not an agreed one', async () => {
    const open = await chat('buyer', threadId(2));
    // While the status isn't 1, a message makes say set the amount to 0, so no price is left that
    // an accept could match.
    await open.change({ type: 'add', text: 'Let me think.', url: '' });
    expect(await open.change({ type: 'accept', amount: '960000' })).toBe(409);

    const agreed = await chat('buyer', threadId(4));
    // Status 1 protects the amount and isDateConfirmed protects the date, so the same kind of
    // message leaves both as they were.
    await agreed.change({ type: 'add', text: 'See you tomorrow.', url: '' });
    expect(await agreed.read()).toMatchObject({ status: 1, amount: 1120000, isDateConfirmed: true });
  });

  test('the car page shows it as accepted to its buyer only', async () => {
    const read = async (account: string) => {
      const query = `car?id=${carId(4)}&email=${email(account)}&fields=carId`;
      return (await call('GET', query, { token: await signIn(account) })).offer;
    };
    expect(await read('buyer')).toMatchObject({ id: threadId(4), status: 1, amount: 1120000 });
    expect(await read('seller')).toBeUndefined();
  });
});

test('a test drive needs both sides, and the same date', async () => {
  const buyer = await chat('buyer', threadId(1));
  const seller = await chat('seller', threadId(1));
  // Sent with leading zeros and a 12-hour time but kept as 5/9/2030 and 17:30. Dates are compared
  // with ===, so without this the seller's accept in the other form would get 409.
  expect(await buyer.date('propose', '05/09/2030', '05:30 PM')).toBe(200);
  // An accept is held against the other side's proposal, and the seller has made none.
  expect(await buyer.date('accept')).toBe(409);
  expect(await seller.date('accept', '6/9/2030')).toBe(409);
  expect(await seller.date('accept')).toBe(200);
  const agreed = { buyerSchedule: { date: '5/9/2030', time: '17:30' }, sellerSchedule: null };
  expect(await buyer.read()).toMatchObject({ isDateConfirmed: true, ...agreed });

  // A new proposal undoes the agreement: isDateConfirmed turns false first, so say then clears the
  // buyer's schedule, where the agreed date stood.
  await seller.date('propose', '7/9/2030');
  expect(await buyer.read()).toMatchObject({ isDateConfirmed: false, buyerSchedule: null });
  // The buyer's message clears the seller's pending date, and the accept that follows finds
  // nothing to match.
  await buyer.change({ type: 'add', text: 'Not that day.', url: '' });
  expect(await buyer.date('accept', '7/9/2030')).toBe(409);
});

test('the car page opens one talk, whatever is sent from there', async () => {
  const token = await signIn('buyer');
  const post = async (body: object) =>
    (await call('POST', 'offer', { token, body: { id: carId(28), ...body } })).id;
  // It has no type, which is what makes the server look for a sum behind the rupee sign: here
  // 200000.
  const price = { text: "I'd like to offer ₹200000 for this vehical.", message: '' };
  // The elements are awaited one after another, so the talk's list, newest first, shows them in
  // reverse. The schedule comes with an empty text and adds a single entry.
  const ids = [
    await post({ type: 'message', text: 'Is it still there?' }),
    await post(price),
    await post({ type: 'schedule', scheduleDate: '5/9/2030', scheduleTime: '05:30 pm', text: '' }),
  ];
  expect(new Set(ids).size).toBe(1);
  const { Item } = await call('GET', `offer?id=${ids[0]}`, { token });
  expect(Item).toMatchObject({
    status: 3,
    buyerSchedule: { date: '5/9/2030', time: '17:30' },
    list: [
      { type: 'schedule', scheduleTime: '17:30', userType: 'Buyer' },
      { type: 'message', text: price.text },
      { type: 'message', text: 'Is it still there?' },
    ],
  });
  // This amount is the buyer's offer: the thread's own amount is still 0, as the seller has named
  // no price.
  const [newest] = (await call('GET', 'offer/buyer?size=5&from=0', { token })).Item;
  expect(newest).toMatchObject({ id: ids[0], amount: 200000, carDetails: { sold: false, price: 215000 } });
});

describe('the socket', () => {
  // Opens a socket on talk 2 for one side and collects what it hears. A refused connection is
  // undefined; a listener without any authorization is let in.
  const listen = (type: string, authorization?: string, origin = '') => {
    const heard: string[] = [];
    const peer = { receive: (text: string) => heard.push(text), close: () => undefined };
    const address = `${origin}/ws/offer?offerId=${threadId(2)}&type=${type}`;
    return { heard, connection: server.connect(address, peer, authorization) };
  };
  const frame = (author: string, url = '') =>
    JSON.stringify({ action: 'sendMessage', message: { author: { id: email(author) }, url } });

  test('carries a message to the other side only, under the address that works there', async () => {
    const buyer = listen('Buyer', `Bearer ${await signIn('buyer')}`, 'ws://192.168.1.20:4001');
    const [seller, sameSide] = [listen('Seller'), listen('Buyer')];
    // Neither this nor the next frame may get through: the first is no message, the second names
    // the seller as its author on the buyer's socket.
    buyer.connection?.send('ping');
    buyer.connection?.send(frame('seller'));
    // The url starts with the host under which the sender connected. The listener gave no host and
    // gets the same path under localhost.
    buyer.connection?.send(frame('buyer', 'http://192.168.1.20:4001/media/Offer/1/a.png'));
    expect(seller.heard.map((text) => JSON.parse(text))).toEqual([
      { message: { author: { id: email('buyer') }, url: 'http://localhost:4001/media/Offer/1/a.png' } },
    ]);
    expect([...buyer.heard, ...sameSide.heard]).toEqual([]);
  });

  test('lets nobody listen who is known not to belong there', async () => {
    expect(listen('Seller', `Bearer ${await signIn('buyer')}`).connection).toBeUndefined();
    expect(listen('Buyer', 'Bearer wrong').connection).toBeUndefined();
  });

  test('spares whoever has the chat open the notification', async () => {
    const seller = await chat('seller', threadId(2));
    const unread = async () =>
      (await call('GET', 'notifications', { token: await signIn('buyer') })).totalCounts;
    // The count is taken first, so the test doesn't depend on how many notifications the demo data
    // has.
    const before = await unread();
    const { connection } = listen('Buyer');
    await seller.change({ type: 'add', text: 'Hello?', url: '' });
    expect(await unread()).toBe(before);
    // Leaving empties the buyer's room, so notifyOther no longer returns early and the next
    // message adds one notification.
    connection?.left();
    await seller.change({ type: 'add', text: 'Still there?', url: '' });
    expect(await unread()).toBe(before + 1);
  });

  test('tells both sides that the car is sold', async () => {
    const [buyer, seller] = [listen('Buyer'), listen('Seller')];
    const token = await signIn('seller');
    const body = { operation: 120, soldText: '', soldReason: 0 };
    await call('PATCH', `car?id=${carId(2)}`, { token, body });
    for (const { heard } of [buyer, seller])
      expect(JSON.parse(heard[0] ?? '')).toMatchObject({ message: { type: 'sold' } });
    // Besides being pushed to both sockets, the entry is stored at the front of the list, for
    // whoever opens the chat later.
    expect((await (await chat('buyer', threadId(2))).read()).list[0]).toMatchObject({ type: 'sold' });
  });
});

test('the seller sets how long an offer stands', async () => {
  const set = async (account: string, period: string) => {
    const options = { token: await signIn(account), body: { time: period } };
    return (await respond('PATCH', `offer/time?id=${threadId(2)}`, options)).status;
  };
  // Just the last of the three may change the period: the buyer is refused for the side they are
  // on, '3 weeks' for what it says.
  expect([
    await set('buyer', '2 Day'),
    await set('seller', '3 weeks'),
    await set('seller', '4 hours'),
  ]).toEqual([403, 400, 200]);
  const { timePeriod } = await (await chat('buyer', threadId(2))).read();
  expect(Date.parse(timePeriod)).toBe(time + 4 * HOUR);
});
