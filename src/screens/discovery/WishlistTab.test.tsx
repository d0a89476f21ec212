import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { WishlistEntry } from '@/api/records';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { getWishlistRequest } from '@/store/wishlist';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { WishlistTab } from './WishlistTab';

useLocalServer();
afterEach(() => signOut());

const show = (list: WishlistEntry[], loading = false) =>
  render(<WishlistTab list={list} loading={loading} />, {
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

test('tells loading from nothing saved', () => {
  show([], true);
  screen.getByLabelText('Loading');
  show([]);
  screen.getByText('Sorry, no vehicles were found in wishlist.');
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
      bidsTimeStamp: '2020-01-01T00:00:00Z',
    },
    ['2020 Tata Nexon', '9000 Km', '₹45,000', 'Expires:Offer Expired'],
  ],
])('a row shows %s', (_, item, expected) => {
  show([car(item)]);
  expect(texts()).toEqual(expected);
});

test('the heart takes a car or a service off the list', async () => {
  const { dispatch, getState } = store;
  await signIn();
  dispatch(getWishlistRequest());
  await waitFor(() => expect(getState().wishlist.wishlist).toHaveLength(3));

  for (const left of [2, 1, 0]) {
    show(getState().wishlist.wishlist);
    fireEvent.press(screen.getAllByRole('button', { name: 'Remove from wishlist' })[0]!);
    await waitFor(() =>
      expect(getState().wishlist).toMatchObject({ loading: false, wishlist: { length: left } }),
    );
  }
});
