import { act, screen, waitFor } from '@testing-library/react-native';

import { fetchCertification } from '@/kits/certification/useCertification';
import { readCar } from '@/kits/listing/readCar';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { AddCondtionsTab } from './AddCondtionsTab';

const PHOTO = { uri: 'data:image/png;base64,AAEC', name: 'papers.png', type: 'image/png' };
jest.mock('@/platform/mediaPicker', () => ({ pickFromLibrary: async () => [PHOTO] }));

const { network, answer } = useLocalServer();
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  return signIn('certifier@example.com');
});
afterEach(() => signOut());

const REPORTS = 'car/certifications/car-certifications';
const saves = () => network.requests.filter((request) => request === `POST ${REPORTS}`).length;
const report = (id: string) => fetchCertification(id);
const badges = async (id: string) => (await readCar(id)).badges;
const open = (id: string) => renderScreen(AddCondtionsTab, { carId: id }, 'CertifierScreen');
const isClosed = () => waitFor(() => expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull());

/** The last tab asks for no more. */
async function fillDocuments() {
  press('Yes', 'checkbox');
  press(/^Add Image/);
  await findAndPress('Choose from library');
  await screen.findByRole('button', { name: /^Remove photo/ });
}

test('a saved report that can’t be read is asked for again, never replaced', async () => {
  await answer(`GET ${REPORTS}`, 500, {});
  open(carId(4));
  await findAndPress('Try again');
  await screen.findByLabelText('Finding 1');
  expect(screen.getByLabelText('Finding 1')).toHaveProp('value', 'Light scratch on the rear bumper');

  const before = await report(carId(4));
  press('Next');
  await screen.findByText('Conditions Updated !!');
  expect(await report(carId(4))).toMatchObject({
    imperfections: before!.imperfections,
    certifications: [{ rating: 4.5 }, { rating: 4.5 }, {}, {}],
  });
});

test.each([
  [404, { Error: 'Not found' }],
  [200, {}],
])('a car without a report, by an answer %s %j, opens an empty one', async (status, body) => {
  await answer(`GET ${REPORTS}`, status, body);
  open(carId(4));
  await screen.findByRole('tab', { name: 'Documents' });
});

test('a car turns certified once its last photo has arrived, by one save for each press', async () => {
  const id = carId(6);
  open(id);
  await findAndPress('Documents', 'tab');
  press('Submit');
  await screen.findByText('Please select all options');
  expect(saves()).toBe(0);

  await fillDocuments();
  await answer('POST media/presigned', 500, {});
  press('Submit');
  press('Submit');
  await screen.findByText(/Couldn't upload all photos/);
  expect(saves()).toBe(1);
  expect(await report(id)).toMatchObject({ certifications: { 3: { list: [{ list: [{ image: true }] }] } } });
  expect(await badges(id)).not.toContain('certified');

  press('Submit');
  await isClosed();
  expect(await badges(id)).toContain('certified');
  expect((await report(id))?.certifications?.[3]?.list[0]?.list[0]?.image).toMatch(
    /carcertification\/.+papers\.png$/,
  );
});

test('a refused last save certifies nothing, though an earlier one has stored all answers', async () => {
  const id = carId(6);
  open(id);
  await findAndPress('Documents', 'tab');
  await fillDocuments();
  press('Imperfections', 'tab');
  press('Next');
  await screen.findByText('Conditions Updated !!');

  press('Documents', 'tab');
  await answer(`POST ${REPORTS}`, 500, {}, 2);
  press('Submit');
  await screen.findByText('Something went wrong');
  expect(await badges(id)).not.toContain('certified');

  press('Submit');
  await isClosed();
  expect(await badges(id)).toContain('certified');
});

test('whoever signs out while a photo is on its way leaves no report to the next user', async () => {
  open(carId(6));
  await findAndPress('Documents', 'tab');
  await fillDocuments();
  const { fetch } = global;
  let goOn = () => {};
  global.fetch = async (...request) => {
    await new Promise<void>((resolve) => (goOn = resolve));
    return fetch(...request);
  };
  press('Submit');
  await act(async () => {});
  await act(() => signOut());
  global.fetch = fetch;
  goOn();
  await waitFor(() => expect(network.requests).toContain('POST media/presigned'));
  await act(() => signIn('certifier@example.com'));
  expect(saves()).toBe(0);
});
