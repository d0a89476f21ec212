import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/queryClient';
import { api } from '@/api/request';
import { holds } from '@/api/updateListing';
import { useListing } from '@/kits/listing/frame/useListing';
import { Car } from '@/screens/car_detail/car/Car';
import { UploadCars } from '@/screens/listing_wizard/carUpload/UploadCars';
import { CarBids } from '@/screens/offers/carBids/CarBids';
import { NewOrder } from '@/screens/orders/newOrder/NewOrder';
import { isEditable } from '@/screens/seller_inventory/selling/cardRules';
import { Selling } from '@/screens/seller_inventory/selling/Selling';
import { ServiceOrder } from '@/screens/service_provider/serviceOrder/ServiceOrder';
import { TestDriveListScreen } from '@/screens/value_added/testDriveList/TestDriveList';
import { store } from '@/store';
import { glimpseCar } from '@/store/cars';
import { signOut } from '@/store/session';
import { getCombinedListRequest } from '@/store/subscriptions';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { useLocalSockets } from '@/testing/localSockets';
import { findAndPress, findAndType } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId, eventId } from '../../server/seeds/ids';

jest.mock('@/shell/navigation', () => ({ ...jest.requireActual('@/shell/navigation'), navigate: jest.fn() }));
const { server, control, answer, network } = useLocalServer();
useLocalSockets(server);
afterEach(() => signOut());

const MINE = carId(8);
const readCar = async (id: string): Promise<any> =>
  ((await api.get<{ Item?: any }>('car', { id })) as any).Item;
const settled = (ms = 500) => act(async () => new Promise((done) => setTimeout(done, ms)));
const comeBack = async () => {
  act(() => void store.dispatch(backInTouch()));
  await settled();
};

test('1 a car with "0" bids can be edited', async () => {
  await signIn('dealer@example.com');
  const { userId } = store.getState().user.user!;
  const row = {
    carId: 'a',
    seller_id: userId,
    thumbnail: 't',
    bidsEnabled: true,
    visible: false,
    bidsCounts: '0',
  };
  await answer('GET seller/cars', 200, { Item: [row], total: 1 }, 3);
  renderScreen(Selling, {});
  await screen.findByRole('button', { name: 'Edit' });
  expect(isEditable({ ...row, bidsCounts: 1 }, 'dealer')).toBe(false);
});

test('2 an open form keeps up with what others change, and takes nothing back', async () => {
  await signIn('seller@example.com');
  renderScreen(UploadCars, { carId: MINE });
  await findAndPress('Details', 'tab');
  await screen.findByLabelText('Engine:');
  const { vin, attributes } = await readCar(MINE);
  await api.patch(
    'car',
    { operation: 1, vin, attributes: { ...attributes, engine: '1999 cc' } },
    { id: MINE },
  );
  await comeBack();
  await findAndType('Variant:', 'DELTA');
  await findAndPress('Next');
  await settled();
  expect((await readCar(MINE)).attributes).toMatchObject({ engine: '1999 cc', trim: 'DELTA' });

  await findAndPress('Price', 'tab');
  await screen.findByLabelText('Set your price');
  const price = { buy_now_price: '111000', reserve_price: 0, open_price: 0 };
  const pricing_history = [{ ...price, date: Date.now() }];
  await api.patch('car', { operation: 5, price, pricing_history, bidsEnabled: false }, { id: MINE });
  await comeBack();
  await findAndPress('Next');
  await settled();
  expect((await readCar(MINE)).price.buy_now_price).toBe('111000');
});

test('2 an upload stays, though the answer shows the listing as it was', async () => {
  await signIn('seller@example.com');
  const before = await readCar(MINE);
  const { result } = renderHook(() => useListing('car', MINE, readCar), {
    wrapper: ({ children }: any) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  });
  await waitFor(() => expect(result.current.query.data).toBeDefined());
  const add = (url: string) =>
    act(async () => {
      await result.current.save('photos', ({ photos = [] }) => ({
        photos: [...photos, { url, validated: false }],
      }));
    });
  await answer('PATCH car', 200, { Item: before }, 1, true);
  await add('first.jpg');
  await add('second.jpg');
  expect((await readCar(MINE)).photos).toHaveLength(before.photos.length + 2);
});

test.each([{ auctionEvent: null }, {}])(
  '2 a card’s old event is gone where the listing says %j',
  async (told) => {
    await signIn();
    const { auctionEvent: _none, ...Item } = await readCar(carId(11));
    const status = await api.get<object>('car/bid', { carId: carId(11), user: 'buyer@example.com' });
    await answer('GET car/bid', 200, { ...status, isPaidUser: false }, 5);
    await answer('GET car', 200, { Item: { ...Item, ...told } }, 5);
    store.dispatch(glimpseCar({ carId: carId(11), bidsEnabled: true, auctionEvent: eventId(1) }));
    renderScreen(Car, { carId: carId(11) });
    await screen.findByText('Place a Bid');
  },
);

test('2 a new round of bids begins without the old ones', async () => {
  await signIn('seller@example.com');
  renderScreen(Selling, { index: 2 });
  await screen.findByText('Highest Bid: ₹5.38 Lakh');
  const ends = new Date(Date.now() + 7 * 86_400_000).toISOString();
  const bids = { bidsEnabled: true, bidsStartingPrice: '123000', bidsEndingPrice: '999000' };
  const expiry = { eventId: '', bidsDate: ends.slice(0, 10), bidsTime: '10:00', bidsTimeStamp: ends };
  await api.patch('car', { operation: 5, ...bids, ...expiry }, { id: carId(13) });
  for (const button of screen.getAllByRole('button', { name: 'Bids' })) {
    fireEvent.press(button);
    await comeBack();
  }
  screen.getByText('Bid Price: ₹1.23 Lakh');
});

test('3 a handover goes on where its car has no id', async () => {
  const signs = { odometer: 42000, sellerSignUrl: '', buyerSignUrl: '' };
  const order = { orderId: 'o1', date: 1, user_email: 'buyer@example.com', bankPaymentAmount: 5, ...signs };
  const car = { vin: 'TS01AB1234', status: 'CAR_SALE_PENDING', attributes: { make: 'Tata' } };
  await answer(
    'GET buy/car',
    200,
    { Item: { order: { Item: order }, car: { Item: car }, seller: { verified: true } } },
    3,
  );
  await answer('GET payments/status/car', 200, { bankStatus: { merchant: 'success', seller: 'success' } }, 3);
  await signIn('seller@example.com');
  renderScreen(NewOrder, { orderId: 'o1', orderDate: 1 });
  await screen.findByText('Please sign using your finger:');
});

test('3 the bids on a car show where its record has no id', async () => {
  await signIn('seller@example.com');
  store.dispatch(getCombinedListRequest());
  const query = { carId: carId(13), type: 'details', user: 'seller@example.com' };
  const { carItem, ...reply } = await api.get<{ carItem?: object }>('car/bid', query);
  await answer('GET car/bid', 200, { ...reply, carItem: { ...carItem, carId: undefined } }, 3);
  renderScreen(CarBids, { carId: carId(13) });
  await screen.findByText('Accept Bid');
});

test('3 an order of a service shows without its own name and date', async () => {
  await signIn('seller@example.com');
  const orderItem = { status: 'ORDER_SCHEDULED', serviceTime: 1, user_email: 'buyer@example.com' };
  await answer('GET service/order', 200, { orderItem, serviceItem: { id: 's', name: 'Steam Wash' } }, 3);
  renderScreen(ServiceOrder, { orderId: 'o1', date: 1 });
  await screen.findByText(/Steam Wash/);
});

test('3 a page of test drives whose cars are gone is not the end', async () => {
  await signIn();
  const gone = [1, 2, 3, 4, 5].map((no) => ({ _id: `d${no}`, _source: { scheduled: 1 } }));
  await answer('GET testDrive', 200, gone);
  renderScreen(TestDriveListScreen, {});
  await waitFor(() => expect(network.requests).toContainEqual(expect.stringContaining('from=5')));
});

test('4 a time of 0 is none, and what isn’t there is false', async () => {
  const order = {
    orderId: 'o1',
    date: 1,
    user_email: 'buyer@example.com',
    bankPaymentAmount: 5,
    odometerDate: 0,
  };
  const Item = {
    order: { Item: order },
    car: { Item: { carId: 'c1', vin: 'TS01AB1234' } },
    seller: { verified: true },
  };
  await answer('GET buy/car', 200, { Item }, 3);
  await answer('GET payments/status/car', 200, {}, 3);
  await signIn('seller@example.com');
  renderScreen(NewOrder, { orderId: 'o1', orderDate: 1 });
  await screen.findAllByText('Pending');
  expect(screen.queryByText('Transferred')).toBeNull();
  expect(screen.queryByText(/2000/)).toBeNull();
  expect(holds({}, { bidsEnabled: false })).toBe(true);
  await control('reset', {});
});
