import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { WishlistEntry } from '@/api/records';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { getWishlistResponse } from '@/store/wishlist';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { loadWishlist } from './loadWishlist';
import { WishlistTab } from './WishlistTab';

const { network } = useLocalServer();
beforeEach(() => signOut());

const show = () =>
  render(<WishlistTab />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
const texts = () => screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
const car = (item: WishlistEntry['item']): WishlistEntry => ({
  id: 'entry',
  date: 1,
  itemId: 'car',
  itemType: 'car',
  item,
});

test('tells loading and a failure from nothing saved, and who is signed out from all of them', async () => {
  const nothing = 'Sorry, no vehicles were found in wishlist.';
  show();
  screen.getByText(nothing);
  screen.getByRole('button', { name: 'Sign In' });

  await act(() => signIn('guest9000000002@example.com'));
  network.down = true;
  act(() => loadWishlist());
  screen.getByLabelText('Loading');
  const again = await screen.findByText('Try again');
  expect(screen.queryByText(nothing)).toBeNull();

  network.down = false;
  fireEvent.press(again);
  await screen.findByText(nothing);
  expect(screen.queryByRole('button', { name: 'Sign In' })).toBeNull();
});

test.each<[string, WishlistEntry['item'], string[]]>([
  ['a car that is gone', undefined, ['Car Has Been Removed', 'N/A', 'N/A']],
  [
    'one for sale',
    {
      attributes: { year: 2020, make: 'Tata', model: 'Nexon', odometerRange: { min: 9000 } },
      locationData: { city: 'Pune' },
      price: { buy_now_price: '700000' },
      seller: { type: 'dealer', verified: true },
    },
    ['2020 Tata Nexon', 'Pune', '9000 Km', '₹7.00 Lakh', 'Verified', 'Partner'],
  ],
  [
    'one whose bidding is over',
    {
      attributes: { year: 2020, make: 'Tata', model: 'Nexon', odometerRange: { min: 9000 } },
      bidsEnabled: true,
      bidsStartingPrice: '45000',
      bidsTimeStamp: Date.parse('2020-01-01T00:00:00Z'),
    },
    ['2020 Tata Nexon', '9000 Km', '₹45,000', 'Expires:Offer Expired'],
  ],
])('a row shows %s', (_, item, expected) => {
  store.dispatch(getWishlistResponse([car(item)]));
  show();
  expect(texts()).toEqual(expected);
});

test('the heart takes a car or a service off the list, whose other rows stay', async () => {
  await signIn();
  loadWishlist();
  show();
  await waitFor(() => expect(store.getState().wishlist.wishlist).toHaveLength(3));
  const hearts = () => screen.getAllByRole('button', { name: 'Remove from wishlist' });

  for (const left of [2, 1, 0]) {
    fireEvent.press(hearts()[0]!);
    expect(hearts()).toHaveLength(left + 1);
    await waitFor(() =>
      expect(store.getState().wishlist).toMatchObject({ loading: false, wishlist: { length: left } }),
    );
  }
});
