import { createServer } from './index';
import { carId } from './seeds/ids';
import { callerOf } from './testing';

const server = createServer({ delay: 0 });
const { respond, call, signIn } = callerOf(server);

beforeEach(() => server.reset());

test('a loan is asked for once per car, first with documents, and decided by a lender', async () => {
  const token = await signIn('seller');
  const ask = async (fields: object) =>
    (await respond('POST', 'loans', { token, body: { carId: carId(4), amount: '300000', ...fields } }))
      .status;
  expect(await ask({})).toBe(400);
  expect(await ask({ panCard: 'pan', aadharCard: 'aadhaar' })).toBe(200);
  expect(await ask({})).toBe(409);
  expect(await ask({ carId: carId(20) })).toBe(200);
  expect((await call('GET', 'user', { token })).loanDocs).toBe(true);

  const own = () => call('GET', 'loans?user=seller@example.com', { token });
  const [{ id }] = await own();
  const body = { id, eligible: true };
  expect((await respond('PATCH', 'loans', { token, body })).status).toBe(403);
  await call('PATCH', 'loans', { token: await signIn('lender'), body });
  expect(await own()).toMatchObject([{ id, eligible: true, attributes: { make: 'Skoda' } }, {}]);
  expect((await respond('GET', 'loans', { token })).status).toBe(403);
});

test('one test drive at a time; one at home counts once it is paid', async () => {
  const token = await signIn('buyer');
  const scheduled = Date.now() + 86_400_000;
  const book = (fields: object) =>
    call('POST', 'testDrive', { token, body: { carId: carId(28), scheduled, ...fields } });
  const status = () => call('GET', `testDrive?type=getStatus&carId=${carId(28)}`, { token });

  await book({ isCarLocation: false });
  expect(await status()).toMatchObject({ isExist: false });
  const { driveId } = await book({ isCarLocation: true });
  expect(await status()).toEqual({ isExist: true, driveId });
  expect(await book({ isCarLocation: true })).toMatchObject({ type: 'scheduleError' });
});
