import { act, screen } from '@testing-library/react-native';

import { api } from '@/api/request';
import { store } from '@/store';
import { mergeUser } from '@/store/session';
import { getCombinedListRequest } from '@/store/subscriptions';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, findAndType } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { UploadCars } from './UploadCars';

jest.mock('@/platform/mediaPicker', () => {
  const picked = (name: string) => ({ uri: 'data:image/png;base64,AAEC', name, type: 'image/png' });
  return { pickFromLibrary: async () => ['front.png', 'back.png'].map(picked) };
});
jest.mock('@/platform/files', () => ({
  ...jest.requireActual('@/platform/files'),
  isImageFile: async () => true,
  fileSize: async () => 3,
}));

/** The seller's own: complete, and not yet submitted. */
const CAR = carId(8);
const { network, answer } = useLocalServer();

const readCar = async () => (await api.get('car', { id: CAR })).Item!;
const count = (method: string) => network.requests.filter((sent) => sent.startsWith(method)).length;

test('photos whose listing could not be saved are kept, and not sent again', async () => {
  await signIn('seller@example.com');
  renderScreen(UploadCars, { carId: CAR });
  await findAndPress('Media', 'tab');
  const before = Number(/^\d+/.exec((await screen.findByText(/^\d+ uploaded$/)).props.children));

  await answer('PATCH car', 500, {});
  await findAndPress('Upload photos');
  await findAndPress('Choose from library');
  expect(await screen.findByText("Couldn't upload images")).toBeOnTheScreen();
  expect(screen.getByText('2 not uploaded')).toBeOnTheScreen();

  await findAndPress('Try again');
  expect(await screen.findByText(`${before + 2} uploaded`)).toBeOnTheScreen();
  expect(screen.getByText('2/2 Images Uploaded')).toBeOnTheScreen();
  expect(count('PUT')).toBe(2);
});

test('what is typed survives a failed save, and a save leads on', async () => {
  await signIn('seller@example.com');
  renderScreen(UploadCars, { carId: CAR });
  await findAndType('Engine:', '1200 cc');

  network.down = true;
  await findAndPress('Next');
  expect(await screen.findByText('Could not update details.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Engine:')).toHaveProp('value', '1200 cc');

  network.down = false;
  await findAndPress('Next');
  expect(await screen.findByText('Photos')).toBeOnTheScreen();
  await findAndPress('Details', 'tab');
  expect(screen.getByLabelText('Engine:')).toHaveProp('value', '1200 cc');
});

test('another tab asks before it drops an identity check that has begun', async () => {
  await signIn('seller@example.com');
  mergeUser('seller@example.com', { userVerified: false });
  renderScreen(UploadCars, { carId: CAR });
  await findAndPress('More', 'tab');
  await findAndType('Enter Aadhaar Number', '123412341234');
  await findAndPress('Price', 'tab');
  await findAndPress('Back to listing');
  expect(screen.getByLabelText('Enter Aadhaar Number')).toHaveProp('value', '123412341234');
});

test('a typed price outlasts a look at the other method of sale, and at the plans for it', async () => {
  await signIn('seller@example.com');
  renderScreen(UploadCars, { carId: CAR }, 'Selling');
  await findAndPress('Price', 'tab');
  await findAndType('Set your price', '520000');
  await findAndPress('Bid Price', 'radio');
  await findAndPress('Upgrade Your Car');
  await findAndPress('Close');
  await findAndPress('Back to listing');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await findAndPress('Buy Now', 'radio');
  expect(screen.getByLabelText('Set your price')).toHaveProp('value', '520000');
});

test('nobody is asked about what hasn’t changed, nor about what can’t be saved', async () => {
  await signIn('seller@example.com');
  renderScreen(UploadCars, { carId: carId(1) });
  await findAndPress('Details', 'tab');
  await findAndPress('Safety');
  await findAndPress('ABS with EBD', 'checkbox');
  await findAndPress('ABS with EBD', 'checkbox');
  await findAndPress('Condition', 'tab');
  await findAndPress('Torn or stained', 'radio');
  await findAndPress('Price', 'tab');
  expect(screen.getByLabelText('Set your price')).toBeOnTheScreen();
});

test('a link to somebody else’s listing leads to its page, not into the wizard', async () => {
  await signIn('seller@example.com');
  renderScreen(UploadCars, { carId: carId(4) });
  expect(await screen.findByText('Only the owner may change this')).toBeOnTheScreen();
  expect(screen.queryByRole('tab')).toBeNull();
});

test('two saves in a row change what was typed, and nothing else of the record', async () => {
  await signIn('seller@example.com');
  const car = await readCar();
  const attributes = { ...car.attributes, year: 2018, awards: ['Best colour'] };
  await answer('GET car', 200, { Item: { ...car, attributes } });
  await answer('PATCH car', 200, '', 2);

  renderScreen(UploadCars, { carId: CAR });
  for (const typed of [{ Engine: '1400 cc' }, { Variant: 'DELTA' }]) {
    await findAndPress('Details', 'tab');
    for (const [name, text] of Object.entries(typed)) await findAndType(`${name}:`, text);
    await findAndPress('Next');
    await screen.findByText('Photos');
  }
  const saves = network.bodies.filter((_, at) => network.requests[at]?.startsWith('PATCH car'));
  expect(saves.map((body) => JSON.parse(String(body)).attributes)).toMatchObject([
    { year: 2018, awards: ['Best colour'], engine: '1400 cc' },
    { year: 2018, awards: ['Best colour'], engine: '1400 cc', trim: 'DELTA' },
  ]);
});

test('an open tab takes over what others change meanwhile, but for what was typed', async () => {
  await signIn('seller@example.com');
  const { vin, attributes } = await readCar();
  const changeElsewhere = async (operation: number, fields: object) => {
    await api.patch('car', { operation, ...fields }, { id: CAR });
    await act(async () => void store.dispatch(backInTouch()));
  };
  renderScreen(UploadCars, { carId: CAR });
  await findAndType('Variant:', 'DELTA');
  const changed = { ...attributes, trim: 'ALPHA', engine: '1999 cc' };
  const equipments = [{ group: 'Comfort', name: 'Sunroof', selected: true }];
  await changeElsewhere(1, { vin, attributes: changed, equipments });
  await screen.findByDisplayValue('1999 cc');
  await findAndPress('Next');
  await screen.findByText('Photos');
  expect(await readCar()).toMatchObject({
    attributes: { engine: '1999 cc', trim: 'DELTA' },
    equipments,
  });

  await findAndPress('Price', 'tab');
  await screen.findByLabelText('Set your price');
  const price = { buy_now_price: '111000', reserve_price: 0, open_price: 0 };
  await changeElsewhere(5, { price, pricing_history: [{ ...price, date: 1 }], bidsEnabled: false });
  await screen.findByDisplayValue('111000');
});

test('the form of an auction takes over the end that was chosen elsewhere meanwhile', async () => {
  await signIn('seller@example.com');
  store.dispatch(getCombinedListRequest());
  const id = carId(17);
  renderScreen(UploadCars, { carId: id });
  await findAndPress('Price', 'tab');
  await screen.findByLabelText('Expiration Date:');
  const bids = { bidsEnabled: true, bidsStartingPrice: '500000', bidsEndingPrice: '600000', eventId: '' };
  const end = { bidsDate: '2030-03-04', bidsTime: '18:00', bidsTimeStamp: '2030-03-04T12:30:00.000Z' };
  await api.patch('car', { operation: 5, ...bids, ...end }, { id });
  await act(async () => void store.dispatch(backInTouch()));
  await screen.findByText('04/03/2030');
  screen.getByText('06:00 PM');
});

test('a car whose event is over can join another one, which opens the next tab whatever the answer holds', async () => {
  await signIn('seller@example.com');
  store.dispatch(getCombinedListRequest());
  const { Item } = await api.get('car', { id: carId(20) });
  await answer('GET car', 200, {
    Item: { ...Item, price: {}, bidsStartingPrice: '0', pricing_history: [], auctionEvent: 'former' },
    auctionEvent: { id: 'former', startDate: 1, endDate: 2 },
  });
  renderScreen(UploadCars, { carId: carId(20) });
  await findAndPress('Price', 'tab');
  expect(screen.getByRole('tab', { name: 'More' })).toBeDisabled();
  await findAndPress('Bid Price', 'radio');
  screen.getByLabelText(/^Expiration Date:/);
  // A record's "0" means that none is set: the market's price is proposed.
  expect(screen.getByLabelText('Starting Bid Price:').props.value).toMatch(/^[1-9]/);
  await findAndPress('Add To Event');
  await findAndPress(/Weekend Car Carnival/);
  await answer('PATCH car', 200, '', 1, true);
  await findAndPress('Save');
  await screen.findByText('Change Event');
  expect(screen.getByRole('tab', { name: 'More' })).toBeEnabled();
});
