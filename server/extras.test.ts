import { createServer } from './index';
import { carId, email } from './seeds/ids';
import { ADDRESS, callerOf } from './testing';
import { HOUR, iso, MINUTE } from './time';

let time = Date.now();
const server = createServer({ delay: 0, now: () => time });
const { respond, call, signIn, control } = callerOf(server);

beforeEach(() => server.reset());

/** Pays what a reply asks for and gives the last frame. */
async function pay({ base64Encoded }: { base64Encoded: string }) {
  await control('pay', { id: JSON.parse(atob(base64Encoded)).orderId });
  await new Promise((resolve) => setTimeout(resolve, 10));
  return server.frames().at(-1)?.frame;
}

describe('test drives', () => {
  const book = async (account: string, no: number, scheduled: number, isCarLocation = true) =>
    respond('POST', 'testDrive', {
      token: await signIn(account),
      body: { carId: carId(no), scheduled, isCarLocation },
    });
  const key = (no: number, scheduled: number) =>
    `payments/key?type=test_drive&carId=${carId(no)}&scheduled=${scheduled}&area=Kompally&mobile=true`;

  test('a car drives once at a time; whoever comes second learns until when', async () => {
    const start = time + 30 * HOUR;
    expect((await book('buyer', 3, start)).status).toBe(200);
    const second = await book('dealer', 3, start + 30 * MINUTE);
    expect([second.status, await second.json()]).toEqual([
      409,
      { type: 'scheduleError', message: iso(start + HOUR) },
    ]);
    expect((await book('dealer', 3, start + HOUR)).status).toBe(200);
  });

  test('a drive at home counts once it is paid, unless somebody else took the time', async () => {
    const start = time + 30 * HOUR;
    await book('buyer', 3, start, false);
    const token = await signIn('buyer');
    const status = () => call('GET', `testDrive?type=getStatus&carId=${carId(3)}`, { token });
    expect(await status()).toMatchObject({ isExist: false });
    const seller = await signIn('seller');
    const told = async () => (await call('GET', 'notifications', { token: seller })).totalCounts;
    const before = await told();

    const frame = await pay(await call('GET', key(3, start), { token }));
    expect(frame).toMatchObject({ type: 'test_drive', status: 'success' });
    expect(await status()).toEqual({ isExist: true, driveId: (frame as { id?: string }).id });
    expect(await told()).toBe(before + 1);

    await book('buyer', 2, start, false);
    const late = await call('GET', key(2, start), { token });
    await book('dealer', 2, start);
    expect((await respond('GET', key(2, start), { token })).status).toBe(409);
    expect(await pay(late)).toMatchObject({ type: 'test_drive', status: 'failed' });
  });

  test('a drive that is over can be followed by another', async () => {
    const token = await signIn('buyer');
    const exists = async () =>
      (await call('GET', `testDrive?type=getStatus&carId=${carId(4)}`, { token })).isExist;
    expect(await exists()).toBe(true);
    time += 48 * HOUR;
    expect(await exists()).toBe(false);
  });
});

test.each([5, 10, 23])(
  'nobody starts anything about car %i, which is sold, being sold or off the market',
  async (no) => {
    const token = await signIn('buyer');
    const requests: [path: string, body: object][] = [
      ['offer', { id: carId(no), type: 'message', text: 'Is it still there?' }],
      ['loans', { carId: carId(no), amount: '100000' }],
      ['testDrive', { carId: carId(no), isCarLocation: true }],
      ['buy/resume', { carId: carId(no) }],
    ];
    for (const [path, body] of requests) {
      expect([path, (await respond('POST', path, { token, body })).status]).toEqual([path, 409]);
    }
  },
);

test('the first look-up is free, the next is paid once and then open for a while', async () => {
  const token = await signIn('seller');
  const lookUp = async (vin: string) =>
    (await call('POST', 'car/validate', { token, body: { document_type: 'RC', vin, mobile: true } })).data;
  expect(await lookUp('TS09AB1234')).toMatchObject({
    kycResult: { maker: 'HYUNDAI VELORA', registrationDate: expect.stringMatching(/-2020$/) },
  });
  const asked = await lookUp('KA05MK1234');
  const askedAgain = await lookUp('KA05MK1234');
  expect(asked.kycResult).toBeUndefined();
  const frame = await pay(asked);
  expect(frame).toMatchObject({ type: 'rc_amount', status: 'success' });
  expect(await lookUp('KA05MK1234')).toEqual((frame as { rcData?: object }).rcData);
  expect(await pay(askedAgain)).toEqual({ type: 'rc_amount', status: 'failed' });
  time += 11 * MINUTE;
  expect(await lookUp('KA05MK1234')).toHaveProperty('checksum');

  const wrong = await respond('POST', 'car/validate', { token, body: { vin: 'KA05' } });
  expect([wrong.status, await wrong.json()]).toEqual([400, { Error: 'Invalid Vehicle number' }]);
});

describe('a loan limit', () => {
  const identity = {
    step: 0,
    fullName: 'Anil Rao',
    day: '7',
    month: '3',
    year: '1990',
    panNumber: 'ABCDE1234F',
    gender: 'Male',
    pincode: '500067',
  };
  const address = { step: 1, houseType: 'owned', address: 'Suchitra Road', city: 'Hyderabad' };
  const income = (monthlyIncome: string, existingEmi: string) => ({
    step: 2,
    employmentType: 'salaried',
    monthlyIncome,
    existingEmi,
  });

  test.each([
    ['50000', '10000', 800000],
    ['10000', '10000', '0'],
    ['0', '0', '0'],
  ])('income %s, instalments %s: %s', async (monthlyIncome, existingEmi, creditLimit) => {
    const token = await signIn('guest9000000002');
    const send = (body: object) => respond('POST', 'loans/generate', { token, body });
    expect((await send(address)).status).toBe(409);
    await send(identity);
    expect((await send(income('1', '0'))).status).toBe(409);
    await send(address);
    const { data } = await (await send(income(monthlyIncome, existingEmi))).json();
    expect(data).toEqual({ creditLimit, creditScore: expect.any(Number) });
    expect(await call('GET', 'user', { token })).toMatchObject(data);
  });
});

test('an insurance request shows its vehicle; identity cards are asked for once', async () => {
  const token = await signIn('guest9000000002');
  const address = (name: string) => `${ADDRESS}/media/documents/users/9000000002/insurance/${name}.png`;
  const apply = async (numberPlate: string, documents = {}) =>
    (
      await respond('POST', 'insurance', {
        token,
        body: { rc: address('rc'), numberPlate, ...documents },
      })
    ).status;
  expect(await apply('TS09CD5678')).toBe(400);
  expect(await apply('TS09CD5678', { panCard: address('pan'), aadharCard: address('aadhaar') })).toBe(200);
  expect(await apply('KA05MK1234')).toBe(200);
  const rows = await call('GET', `insurance?user=${email('guest9000000002')}`, { token });
  expect(rows).toMatchObject([
    { numberPlate: 'KA05MK1234', attributes: { make: expect.any(String) } },
    {
      numberPlate: 'TS09CD5678',
      rc: address('rc'),
      attributes: { year: '2018', make: 'Maruti', model: 'Sparo' },
      thumbnail: expect.stringContaining(carId(1)),
    },
  ]);
  expect(rows[0]).not.toHaveProperty('approved');
});

test.each([
  ['17.55,78.5', true],
  ['18.559,73.7868', false],
  ['', false],
])('the way from home to %j', async (destination, exists) => {
  const query = `origin=17.54,78.49&destination=${destination}&key=local`;
  const reply = await server.fetch(new Request(`${ADDRESS}/ext/maps/api/directions/json?${query}`));
  const { status, routes } = await reply.json();
  expect(status).toBe('OK');
  if (!exists) return expect(routes).toEqual([]);
  const points = decode(routes[0].overview_polyline.points);
  expect(points.length).toBeGreaterThan(4);
  expect([points[0], points.at(-1)]).toEqual([
    [17.54, 78.49],
    [17.55, 78.5],
  ]);
});

/** Reads a line as map clients do. */
function decode(line: string) {
  const steps: number[] = [];
  let [value, shift] = [0, 0];
  for (const sign of line) {
    const bits = sign.charCodeAt(0) - 63;
    value |= (bits & 31) << shift;
    shift += 5;
    if (bits >= 32) continue;
    steps.push(value & 1 ? ~(value >> 1) : value >> 1);
    [value, shift] = [0, 0];
  }
  let [south, east] = [0, 0];
  const points: number[][] = [];
  for (let index = 0; index < steps.length; index += 2) {
    south += steps[index] ?? 0;
    east += steps[index + 1] ?? 0;
    points.push([south / 1e5, east / 1e5]);
  }
  return points;
}
