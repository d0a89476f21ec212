import { render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';

import type { CarSearchHit } from '@/api/records';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { ToastHost } from '@/components/overlays/ToastHost';
import * as navigation from '@/shell/navigation';
import { store } from '@/store';
import { searchCars } from '@/store/search';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { press } from '@/testing/press';
import { signIn } from '@/testing/signIn';

import { callerOf } from '../../../../server/testing';
import { CarCard, type CarCardProps } from './CarCard';
import { readRecentlyViewed, saveToRecentlyViewed } from './recentlyViewed';

const { server, network, answer } = useLocalServer();
const navigate = jest.spyOn(navigation, 'navigate');
let car: CarSearchHit;

beforeEach(async () => {
  navigate.mockClear();
  const { hits } = await searchCars({ from: 0, size: 1, excludeSold: true, visible: true });
  car = hits[0]!;
});
beforeEach(() => signOut());

const show = (props?: Partial<CarCardProps>) =>
  render(
    <Provider store={store}>
      <CarCard item={car} carID={car._id} {...props} />
      <ToastHost />
    </Provider>,
  );

describe('the heart', () => {
  const changes = () => network.requests.filter((request) => /(POST|DELETE) wishlist/.test(request));

  test('asks who is signed out to sign in, and sends nothing', async () => {
    await signOut();
    show();
    press('Add to wishlist');
    await screen.findByText('Login Required!');
    expect(network.requests.filter((request) => request.includes('wishlist'))).toEqual([]);
  });

  test('saves and removes, one request at a time', async () => {
    await signIn();
    show();
    press('Add to wishlist');
    expect(screen.getByRole('button', { name: 'Add to wishlist' })).toBeBusy();
    press('Add to wishlist');
    await screen.findByRole('button', { name: 'Remove from wishlist', busy: false });
    expect(changes()).toEqual(['POST wishlist']);

    press('Remove from wishlist');
    await screen.findByRole('button', { name: 'Add to wishlist', busy: false });
    expect(changes()).toHaveLength(2);
  });

  test('and the banner agree after a lost answer', async () => {
    await signIn();
    await answer('POST wishlist', 504, {}, 1, true);
    show();
    press('Add to wishlist');
    await screen.findByText('Car Added To Wishlist');
    await screen.findByRole('button', { name: 'Remove from wishlist', busy: false });
  });

  test('ends as the server has it: here the car was taken off the list on another device', async () => {
    await signIn();
    show();
    press('Add to wishlist');
    await screen.findByRole('button', { name: 'Remove from wishlist', busy: false });

    const other = callerOf(server);
    const { id } = store.getState().wishlist.wishlist.find(({ itemId }) => itemId === car._id)!;
    await other.respond('DELETE', `wishlist?id=${id}`, { token: await other.signIn('buyer') });
    press('Remove from wishlist');
    await screen.findByText("Couldn't Delete Item");
    await screen.findByRole('button', { name: 'Add to wishlist', busy: false });
  });

  test.each<Partial<CarCardProps>>([{ cardType: 'auction' }, { cardType: 'certifier' }])(
    'is missing with %j',
    (props) => {
      show(props);
      expect(screen.queryByRole('button', { name: 'Add to wishlist' })).toBeNull();
    },
  );
});

describe('a press on the card', () => {
  test('opens the car and keeps it among those viewed lately', async () => {
    show();
    press('2018 Maruti Sparo');
    expect(navigate).toHaveBeenCalledWith('Car', { carId: car._id });
    await waitFor(async () => expect((await readRecentlyViewed())[0]?._id).toBe(car._id));
  });

  test("opens a certifier's checklist, which is no visit", async () => {
    await saveToRecentlyViewed({ _id: 'before', _source: {} });
    show({ cardType: 'certifier' });
    press('2018 Maruti Sparo');
    expect(navigate).toHaveBeenCalledWith('AddCondtionsTab', { carId: car._id });
    await saveToRecentlyViewed({ _id: 'after', _source: {} });
    const [after, before] = await readRecentlyViewed();
    expect([after?._id, before?._id]).toEqual(['after', 'before']);
  });
});

test('a chip opens the badge sheet where the screen has one, and never the car', () => {
  const setSelectedBadge = jest.fn();
  const sheet = createRef<SheetHandle>() as { current: SheetHandle | null };
  sheet.current = { present: jest.fn(), dismiss: jest.fn(), snapToIndex: jest.fn() };

  show({ setSelectedBadge, carBottomSheetRef: sheet });
  press('Direct Owner');
  expect(setSelectedBadge).toHaveBeenCalledWith('direct');
  expect(sheet.current.present).toHaveBeenCalledTimes(1);

  screen.unmount();
  show();
  press('Direct Owner');
  expect(navigate).not.toHaveBeenCalled();
});
