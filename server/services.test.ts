/*
 * Checks services from the listing to the finished order: searching and moving a listing, talks
 * between buyer and provider, claims, look-ups of a number, and loans at the end. The tests work
 * through as, which binds an account to its token, so that several people can act in turn on the
 * same record. Most follow one pattern: somebody without the right or out of turn is refused, the
 * right person acts, and the record is read back from both sides. Orders add helpers that replay a
 * list of steps. The server is shared, reset before each test, and its clock stands still.
 */
import { createServer } from './index';
import { bankAccountId, carId, email, orderId, serviceId, threadId } from './seeds/ids';
import { callerOf } from './testing';

/**
 * A fixed time lets a stored date be compared exactly, as the look-up of a number does below.
 */
const time = Date.now();
const server = createServer({ delay: 0, now: () => time });
const { respond, call, signIn } = callerOf(server);

beforeEach(() => server.reset());

/**
 * Signs in once and keeps the token. Use get and post where the content matters, and status where
 * a refusal is expected or only the outcome counts.
 */
const as = async (account: string) => {
  const token = await signIn(account);
  return {
    get: (path: string) => call('GET', path, { token }),
    post: (path: string, body: object) => call('POST', path, { token, body }),
    status: async (method: string, path: string, body?: object) =>
      (await respond(method, path, { token, body })).status,
  };
};

test('a listing without a place is as good as the others for whoever searches', async () => {
  // The place is emptied with null in both fields. The search by city afterwards has to cope with
  // such a listing and still give results.
  const body = { operation: 5, locationData: null, location: null, additionalInfo: {} };
  expect(await (await as('provider')).status('PATCH', `vendor?id=${serviceId(1)}`, body)).toBe(200);
  const { cityResults } = await (await as('buyer')).post('services/search/doc', { city: 'Hyderabad' });
  expect(cityResults.length).toBeGreaterThan(0);
});

test('a listing that moves says so on the map and in words', async () => {
  const provider = await as('provider');
  const place = { address: 'Karve Road', city: 'Pune', state: 'MH', zipCode: '411038' };
  const body = { operation: 5, location: { lat: 18.5, lon: 73.8 }, locationData: place };
  await provider.status('PATCH', `vendor?id=${serviceId(1)}`, body);
  const { Item } = await provider.get(`vendor?id=${serviceId(1)}`);
  // The place is expected twice: spread over the listing's own fields and whole under
  // locationData. An update that reached just one of them would show the old city in the other.
  expect(Item).toMatchObject({ ...place, location: body.location, locationData: place });
});

describe('a talk about a service', () => {
  test('is one per buyer, open to both sides, and known to the service page', async () => {
    const [buyer, provider, stranger] = [await as('buyer'), await as('workshop'), await as('seller')];
    const id = serviceId(15);
    const first = await buyer.post('servicesoffer', { id, type: 'message', text: 'Open on Sunday?' });
    const date = { type: 'schedule', scheduleDate: '05/09/2030', scheduleTime: '5:30 PM' };
    // A message of another type from the same buyer gives the same answer as the first, so it
    // joined the existing talk and opened no second one.
    expect(await buyer.post('servicesoffer', { id, ...date })).toEqual(first);
    // A browser sends it again when the connection breaks.
    await buyer.post('servicesoffer', { id, ...date });
    expect((await buyer.get(`vendor?id=${id}`)).offer).toEqual(first);
    expect((await provider.get(`vendor?id=${id}`)).offer).toBeUndefined();

    const path = `servicesoffer?id=${first.id}`;
    const said: { type: string }[] = (await buyer.get(path)).Item.list;
    // The date was sent twice in the same words, yet it may stand in the talk once.
    expect(said.filter(({ type }) => type === 'schedule')).toHaveLength(1);
    expect(await stranger.status('GET', path)).toBe(403);
    expect(await stranger.status('GET', `servicesoffer/seller?serviceId=${id}`)).toBe(403);
    expect(await provider.status('PATCH', path, { type: 'propose', amount: '500' })).toBe(400);
    // The provider's answer writes the proposed date differently: 5/9/2030 for 05/09/2030 and
    // 17:30 for 5:30 PM. They have to be recognised as the same appointment. The buyer gets 409
    // for the same answer, since nobody can accept a proposal of their own.
    const answer = { id: first.id, methodType: 'accept', scheduleDate: '5/9/2030', scheduleTime: '17:30' };
    expect(await buyer.status('POST', 'servicesoffer/schedule', answer)).toBe(409);
    expect(await provider.status('POST', 'servicesoffer/schedule', answer)).toBe(200);

    const agreed = { isDateConfirmed: true, buyerSchedule: { date: '5/9/2030', time: '17:30' } };
    // An array in toMatchObject must also agree in length, so this proves that the provider has
    // exactly one talk about the service.
    expect((await provider.get(`servicesoffer/seller?serviceId=${id}`)).Item).toMatchObject([
      { id: first.id, firstName: 'Aarav', ...agreed },
    ]);
    expect((await buyer.get(path)).Item).toMatchObject({
      ...agreed,
      serviceId: id,
      serviceLocation: { latitude: expect.any(Number) },
      userLocation: { latitude: 17.54 },
    });
    // Bookings of cars and services stand together, in the order of their days.
    const { Items } = await buyer.get('services/schedule');
    // The booking lies in 2030 and therefore comes last. Here the date has its leading zeros and
    // the time is in 24 hours, unlike either side's spelling as a whole.
    expect(Items.at(-1)).toMatchObject({
      type: 'service',
      serviceId: id,
      buyerSchedule: { date: '05/09/2030', time: '17:30' },
    });
    expect(Items).toContainEqual(expect.objectContaining({ type: 'car', carId: carId(4) }));
  });

  test('has a price that the buyer accepts only as it stands', async () => {
    const buyer = await as('buyer');
    const path = `servicesoffer?id=${threadId(13)}`;
    // The price stands at 1800. Accepting 1700 is refused with 409, so a buyer can't settle on an
    // amount that isn't the current one.
    expect(await buyer.status('PATCH', path, { type: 'accept', amount: 1700 })).toBe(409);
    expect(await buyer.status('PATCH', path, { type: 'accept', amount: 1800 })).toBe(200);
    expect((await buyer.get(path)).Item).toMatchObject({ status: 1, amount: 1800 });
  });

  test('goes to several providers at once, but not twice, nor to oneself', async () => {
    const provider = await as('provider');
    // Service 1 belongs to the provider who is asking, so three ids lead to two talks.
    const serviceIds = [1, 15, 16].map((no) => ({ id: serviceId(no) }));
    await provider.post('services/offer', { serviceIds });
    await provider.post('services/offer', { serviceIds });
    const { Item } = await provider.get('servicesoffer/buyer');
    expect(Item.map(({ name }: { name: string }) => name).sort()).toEqual([
      'Foam & Shine',
      'Suchitra Steam Wash',
    ]);
    // The second round added no message to the talk that the first one had opened.
    expect((await provider.get(`servicesoffer?id=${Item[0].id}`)).Item.list).toHaveLength(1);
  });

  test('passes to whoever claims the service, by a code to its own number', async () => {
    const [buyer, provider] = [await as('buyer'), await as('provider')];
    const id = serviceId(6);
    const talk = await buyer.post('servicesoffer', { id, type: 'message', text: 'Is it in stock?' });
    const path = `servicesoffer?id=${talk.id}`;
    // Before the claim the provider is a stranger to this talk. The same path is read again after
    // it, which shows that the existing talk changed hands.
    expect(await provider.status('GET', path)).toBe(403);
    expect(await provider.status('GET', `service/claim?phone=9000000008&serviceId=${id}`)).toBe(403);
    // The code goes out for the number that belongs to the service; the provider's attempt with
    // another number was refused just before.
    const { otpId } = await provider.get(`service/claim?phone=9100000006&serviceId=${id}`);
    await provider.post('service/claim', { otpId, code: '1234' });
    expect((await provider.get(path)).Item).toMatchObject({
      sellerId: email('provider'),
      sellerData: { firstName: 'Lakshmi' },
    });
    expect((await provider.get(`vendor?id=${id}`)).Item.email).toBe(email('provider'));
  });

  test('is nothing a stranger can listen to', async () => {
    const peer = { receive: () => undefined, close: () => undefined };
    // The token has to be sent here: connect lets a client without one in, and a missing token
    // would make both accounts look admitted.
    const listen = async (account: string) =>
      server.connect(
        `/ws/service-offer?offerId=${threadId(11)}&type=Seller`,
        peer,
        `Bearer ${await signIn(account)}`,
      );
    expect(await listen('provider')).toBeDefined();
    expect(await listen('seller')).toBeUndefined();
  });
});

test('a provider sees who looked up the number, each once', async () => {
  const [buyer, provider] = [await as('buyer'), await as('provider')];
  const path = `service/direct-deal?serviceId=${serviceId(1)}`;
  const before = (await provider.get(path)).list.length;
  // Three look-ups add one entry: the buyer's second is not counted again, and the provider's own
  // is left out.
  for (const who of [buyer, buyer, provider]) {
    await who.post('service/direct-deal', { serviceId: serviceId(1) });
  }
  const { list } = await provider.get(path);
  expect(list).toHaveLength(before + 1);
  // The new entry stands at the front of the list.
  expect(list[0]).toEqual({ firstName: 'Aarav', lastName: 'Mehta', number: '9000000001', date: time });
  expect(await buyer.status('GET', path)).toBe(403);
});

describe('a service order', () => {
  const accounts = ['provider', 'owner', 'buyer', 'seller', 'agent'];
  // The third element names the account whose turn it is; take uses it unless told otherwise.
  type Step = [method: string, path: string, by: string, body?: object];

  /** Everybody but the one whose turn it is gets 403, and whoever comes too early or twice 409. */
  async function open(no: number) {
    const people = Object.fromEntries(
      await Promise.all(accounts.map(async (name) => [name, await as(name)] as const)),
    );
    // An order is addressed by its id together with its date, and the date is looked up in the
    // provider's own list.
    const { date } = (await people.provider!.get('service/orders/user')).find(
      (order: { orderId: string }) => order.orderId === orderId(no),
    );
    // The paths read the address under different names, such as orderId with date or orderId with
    // orderDate, so all of them are sent along.
    const address = { id: orderId(no), orderId: orderId(no), date, orderDate: date };
    return {
      read: async (who: string) =>
        (await people[who]!.get(`service/order?orderId=${orderId(no)}&date=${date}`)).orderItem,
      // A GET step carries the address in its query, the others in the body, where the step's own
      // fields win over the address.
      take: ([method, path, by, body]: Step, who = by) => {
        const query = method === 'GET' ? `?id=${orderId(no)}&date=${date}` : '';
        return people[who]!.status(method, path + query, body && { ...address, ...body });
      },
    };
  }

  test('goes its way step by step, each by its own side', async () => {
    const { read, take } = await open(11);
    const appointment = { scheduleDate: '5/9/2030', scheduleTime: '18:00' };
    // The order of this list is the order the server must enforce. The code of the fifth step is
    // unknown until the fourth has been taken, so its body starts empty.
    const steps: Step[] = [
      ['POST', 'service/order/bank', 'provider', { processingAccount: { id: bankAccountId(3) } }],
      ['POST', 'buy/schedule', 'owner', { ...appointment, type: 2 }],
      ['POST', 'buy/schedule', 'provider', { ...appointment, type: 1 }],
      ['GET', 'service/order/otp', 'owner'],
      ['POST', 'service/order/otp', 'provider', {}],
      ['POST', 'service/order/sign', 'provider', { signUrl: 'sign.jpg', sellerNotes: 'Fine' }],
      ['POST', 'service/order/report', 'provider', { reportDoc: 'report.jpg' }],
    ];
    for (const [index, step] of steps.entries()) {
      const [method, path, by] = step;
      // The four other accounts are tried before the step is done. For the code step they send an
      // empty body and still get 403, so the right to act is checked ahead of the code.
      for (const who of accounts.filter((name) => name !== by)) expect(await take(step, who)).toBe(403);
      const next = steps[index + 1];
      // The account may be named at any time, also after the date was proposed.
      if (next && index > 0) expect(await take(next)).toBe(409);

      if (method === 'POST' && path.endsWith('otp')) {
        // The owner reads the code and hands it over; the provider's view of the order must not
        // contain it.
        const { otp } = await read('owner');
        expect((await read('provider')).otp).toBeUndefined();
        // One less than the real code is certainly wrong. The attempt gets 400 and leaves the code
        // usable for the step itself.
        expect(await take([method, path, by, { otp: otp - 1 }])).toBe(400);
        // Changes the step in place, so both requests below carry the right code and the second
        // one's 409 comes from the order having moved on.
        step[3] = { otp };
      }
      expect(await take(step)).toBe(200);
      expect(await take(step)).toBe(409);
    }
    const told = server.frames().filter(({ frame }) => frame.type === 'serviceOrder');
    // Seven steps told to three people make 21 frames. The many refused attempts in between must
    // add none.
    expect(told).toHaveLength(steps.length * 3);
    expect(new Set(told.map(({ to }) => to))).toEqual(new Set(['provider', 'owner', 'buyer'].map(email)));
    expect(await read('buyer')).toMatchObject({
      status: 'SERVICE_COMPLETED',
      ownerSchedule: { date: '05/09/2030', time: '18:00' },
      reportDocUrl: 'report.jpg',
    });
  });

  test('of a transport ends with the buyer, whose licence nobody else sees', async () => {
    const { read, take } = await open(13);
    const urls = { licenseUrl: 'licence.jpg', deliverySignUrl: 'sign.jpg', deliveryImageUrl: 'car.jpg' };
    const delivery: Step = ['POST', 'service/order/verification', 'provider', urls];
    // Tried too early on purpose: the delivery waits for the signature, and the signature waits
    // for the pictures of the car.
    expect(await take(delivery)).toBe(409);
    const sign: Step = [
      'POST',
      'service/order/sign',
      'provider',
      { signUrl: 'sign.jpg', sellerNotes: 'No scratches' },
    ];
    expect(await take(sign)).toBe(409);
    expect(await take(['POST', 'service/order/images', 'provider', { carImages: ['car.jpg'] }])).toBe(200);
    expect(await take(sign)).toBe(200);
    expect((await read('seller')).status).toBe('SERVICE_TRANSPORTATION_DELIVERY_PENDING');
    expect(await take(delivery)).toBe(200);
    expect((await read('seller')).status).toBe('SERVICE_COMPLETED');
    // Searching the whole order as text also catches the licence in a field that nobody thought
    // of.
    expect(JSON.stringify(await read('seller'))).not.toContain('licence.jpg');
  });

  test('is paid to an account of the provider only', async () => {
    const { take } = await open(11);
    // The provider could name account 3 in the walk through the steps; account 1 is refused for
    // the same order with 400.
    const processingAccount = { id: bankAccountId(1) };
    expect(await take(['POST', 'service/order/bank', 'provider', { processingAccount }])).toBe(400);
  });

  test('that comes before the sale can still get its date when the odometer has been read', async () => {
    const [buyer, seller] = [await as('buyer'), await as('seller')];
    const { orderId: id, orderDate } = await buyer.post('buy/car', {
      carId: carId(2),
      account: bankAccountId(1),
      bankMoney: 985451,
    });
    // The service order is fetched before the odometer is read, so its id and date are the ones
    // known at that time.
    const [order] = await seller.get('service/orders/user');
    const reading = { orderId: id, date: orderDate, odometer: 41000, sellerTermsSign: 'sign.png' };
    await seller.post('buy/odometer', { ...reading, currentAccount: bankAccountId(2) });
    const proposal = { type: 2, scheduleDate: '5/9/2030', scheduleTime: '18:00' };
    // The proposal is addressed to the service order, whose id and date are taken from the
    // seller's list and not from the purchase.
    const address = { orderId: order.orderId, orderDate: order.date };
    expect(await seller.status('POST', 'buy/schedule', { ...address, ...proposal })).toBe(200);
  });
});

test('a request for a loan tells whether the applicant is verified, and can be answered', async () => {
  const [loan] = await (await as('lender')).get('loans');
  expect(loan).toMatchObject({
    userVerified: true,
    panCard: expect.stringContaining('/media/documents/users/9000000001/loan/pan.jpeg'),
  });
  expect(loan).not.toHaveProperty('visible');
  // The stored picture is fetched by the very address in the loan and without a token, as an image
  // element would do it.
  expect((await server.fetch(new Request(loan.panCard))).status).toBe(200);
});
