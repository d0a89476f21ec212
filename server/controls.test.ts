import { createServer } from './index';
import { carId, eventId } from './seeds/ids';
import { ADDRESS, callerOf } from './testing';

const server = createServer({ delay: 0 });
const { respond, call, signIn, control } = callerOf(server);

beforeEach(() => server.reset());

test.each([
  ['a tester', ADDRESS, undefined, 'reset', 200],
  ['another site’s page', ADDRESS, 'https://example.com', 'reset', 404],
  ['a site that leads its name here', 'http://example.com:4001', undefined, 'reset', 404],
  ['a phone’s payment page', 'http://192.168.1.5:4001', 'http://192.168.1.5:4001', 'pay', 200],
  ['another site’s page that pays', ADDRESS, 'https://example.com', 'pay', 404],
])('%s at the hand controls', async (_who, address, Origin, control, status) => {
  const token = await signIn('buyer');
  const { url } = await call('GET', 'payments/key?type=auctionEvent&eventId=' + eventId(1), { token });
  const body = JSON.stringify({ id: url.split('id=')[1] });
  const headers = new Headers(Origin ? { Origin } : {});
  const request = new Request(`${address}/_standin/${control}`, { method: 'POST', body, headers });
  expect((await server.fetch(request)).status).toBe(status);
});

test('a tester can lose an answer whose call was carried out', async () => {
  const token = await signIn('seller');
  await control('answer', { call: 'PATCH user', after: true, status: 0 });
  const change = () => respond('PATCH', 'user', { token, body: { firstName: 'Priyanka' } });
  await expect(change()).rejects.toThrow('Network request failed');
  expect((await call('GET', 'user', { token })).firstName).toBe('Priyanka');
  expect((await change()).status).toBe(200);
});

test('the log of requests tells no secret', async () => {
  const token = await signIn('buyer');
  const post = (path: string, body: object) => call('POST', path, { token, body });
  await post('payments/aadhaar/otp', { aadhaar_number: '123412341234' });
  await post('buy/balance', {
    cardDetails: { cardNumber: '4242 4242 4242 4242', cvc: '987' },
    cardMoney: '50',
  });
  await post('payments/account', {
    bank_codes: ['UTIB'],
    name: 'A',
    pan: 'ABCDE1234F',
    mobile: '9000000001',
  });
  await server.fetch(new Request(`${ADDRESS}/service/service-edit/x?userId=1&token=${token}`));
  await server.fetch(
    new Request(`${ADDRESS}/ext/v1/tokens`, { method: 'POST', body: 'card[number]=4242 4242 4242 4242' }),
  );

  const log = await (await server.fetch(new Request(`${ADDRESS}/_standin/log`))).text();
  expect(log).toContain('aadhaar/otp');
  for (const secret of ['Vantrel@123', token, '123412341234', '4242', '987', 'ABCDE1234F']) {
    expect(log).not.toContain(secret);
  }
});

test('told to, the server writes its answers in another way, until it is reset', async () => {
  const token = await signIn('seller');
  const read = async () => (await call('GET', `car?id=${carId(8)}`)).Item;
  const usual = await read();
  await control('dialect', { name: 'loose' });
  expect(await read()).toMatchObject({
    seller_id: Number(usual.seller_id),
    createdAt: new Date(usual.createdAt).toISOString(),
    badges: null,
  });
  const body = { operation: 126 };
  const saved = await respond('PATCH', `car?id=${carId(8)}`, { token, body });
  expect([saved.headers.get('content-type'), await saved.text()]).toEqual(['text/plain', '']);
  server.reset();
  expect(typeof (await read()).createdAt).toBe('number');
});
