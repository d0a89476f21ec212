import { screen } from '@testing-library/react-native';

import { store } from '@/store';
import { logOut } from '@/store/action';
import { changeFilter } from '@/store/askForCars';
import { useLocalServer } from '@/testing/localServer';
import { renderScreen } from '@/testing/renderScreen';

import { Research } from './Research';
import { searchSimilar, similarTo } from './similarCars';

useLocalServer();
beforeEach(() => store.dispatch(logOut()));

const attributes = { fuel_type: 'Diesel', type: 'SUV', make: 'Mahindra' };
const filters = () => store.getState().search.filters;

test('a list that is known gets its entry chosen, an empty one gets the entry', () => {
  const { ofFuel, ofMake, ofBody } = similarTo(attributes);
  const diesel = { item: { key: 'Diesel', doc_count: 0 }, selected: true };
  expect(ofFuel(filters()).fuelTypes).toEqual([diesel]);
  expect(ofMake(filters()).make_and_models).toMatchObject([{ item: { key: 'mahindra' }, selected: true }]);

  changeFilter({
    fuelTypes: [
      { item: { key: 'Petrol', doc_count: 3 }, selected: true },
      { ...diesel, selected: false },
    ],
  });
  expect(ofFuel(filters()).fuelTypes?.map(({ selected }) => selected)).toEqual([true, true]);
  expect(similarTo({ type: 'Compact SUV' }).ofBody(filters())).toEqual(ofBody(filters()));
  expect(similarTo({ type: 'MUV' }).ofBody(filters()).body_type).toEqual(filters().body_type);
  expect(ofBody(filters()).body_type?.filter(({ selected }) => selected)).toMatchObject([{ name: 'SUV' }]);
});

test('a link takes back what the one before has narrowed, not what the user has chosen', () => {
  changeFilter({ ownerType: 'dealer' });
  searchSimilar(similarTo(attributes, 500_000).ofPrice);
  searchSimilar(similarTo(attributes).ofMake);
  searchSimilar(similarTo(attributes).ofBody);
  const { query } = store.getState().search;
  expect(query).toMatchObject({ ownerType: 'dealer', body_style: ['SUV'] });
  for (const narrowed of ['ranges', 'makes']) expect(query).not.toHaveProperty(narrowed);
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
