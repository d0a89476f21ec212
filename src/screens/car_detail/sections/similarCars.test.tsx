import { screen } from '@testing-library/react-native';

import { openCarList } from '@/shell/openCarList';
import { store } from '@/store';
import { logOut } from '@/store/action';
import { changeFilter } from '@/store/askForCars';
import { updateSearchTermReq } from '@/store/search';
import { useLocalServer } from '@/testing/localServer';
import { renderScreen } from '@/testing/renderScreen';

import { Research } from './Research';
import { similarTo } from './similarCars';

useLocalServer();
beforeEach(() => store.dispatch(logOut()));

const attributes = { fuel_type: 'Diesel', type: 'SUV', make: 'Mahindra' };

test.each<[link: keyof ReturnType<typeof similarTo>, wishes: object]>([
  ['ofPrice', { ranges: [{ field: 'price', gte: 350_000, lte: 500_000 }] }],
  ['ofFuel', { fuelTypes: ['Diesel'], body_style: ['SUV'] }],
  ['ofBody', { body_style: ['SUV'] }],
  ['ofMake', { makes: ['mahindra'] }],
])('%s asks for what the link says, and for nothing that was looked for before', (link, wishes) => {
  changeFilter({ ownerType: 'dealer', transmission: 'Manual', bids: true });
  store.dispatch(updateSearchTermReq('bmw'));
  openCarList(similarTo({ ...attributes, type: 'Compact SUV' }, 500_000)[link]);
  const all = { from: 0, size: 6, excludeSold: true, visible: true };
  const nothing = { sort: null, searchTerm: '', seller_id: '', bids: false };
  expect(store.getState().search.query).toEqual({ ...all, ...nothing, ...wishes });
});

test('the links say what they lead to; a car on bids waits for its price', () => {
  const car = { carId: 'c1', attributes, locationData: { state: 'KL' } };
  const links = () =>
    screen.getAllByRole('link').map((link) => link.props['aria-label'] ?? link.props.accessibilityLabel);
  renderScreen(() => <Research carItem={{ ...car, price: { buy_now_price: '500000' } }} />);
  screen.getByText('Used cars in Kerala in 4 Lakh to 5 Lakh');
  screen.getByText('Used Diesel SUV cars in Kerala');
  screen.getByText('Used SUV cars in Kerala');
  screen.getByText('Used Mahindra cars in Kerala');
  expect(links()).toHaveLength(4);

  screen.unmount();
  renderScreen(() => <Research carItem={{ ...car, bidsEnabled: true }} />);
  expect(links()).toHaveLength(3);

  screen.unmount();
  const cheapMuv = { price: { buy_now_price: '230000' }, attributes: { type: 'MUV' } };
  renderScreen(() => <Research carItem={{ ...car, ...cheapMuv }} />);
  screen.getByText('Used cars in Kerala in 1.61 Lakh to 2.30 Lakh');
  expect(links()).toHaveLength(1);
});
