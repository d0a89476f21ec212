import { initialCarFilter, type CarFilterState } from '@/store/carFilter';

import { filterChips } from './filterChips';

type Chosen = Partial<CarFilterState>;

/** A make as the filter holds it: all its models, the chosen ones marked. */
const make = (key: string, selected: boolean, models: Record<string, boolean> = {}) => ({
  item: { key, doc_count: 1 },
  selected,
  visible: false,
  models: Object.entries(models).map(([model, chosen]) => ({
    item: { key: model, doc_count: 1 },
    selected: chosen,
  })),
});
const makes = (...make_and_models: ReturnType<typeof make>[]): Chosen => ({ make_and_models });

const suv: Chosen = {
  body_type: initialCarFilter.body_type.map((entry) => ({ ...entry, selected: entry.name === 'SUV' })),
};
const choose = (list: CarFilterState['exteriorColors'], name: string) =>
  list.map((entry) => ({ ...entry, selected: entry.color === name }));

const plans = [{ type: 'boost', name: 'Featured' }];
const chipsOf = (chosen: Chosen, term = '') => filterChips({ ...initialCarFilter, ...chosen }, term, plans);

test.each<[string, Chosen, string, string[]]>([
  ['nothing is chosen', {}, '', []],
  ['a term that nothing else stands for', {}, 'swift', ['swift']],
  ['a make chosen with all its models', makes(make('hyundai', true, { i20: true })), 'Hyundai', ['Hyundai']],
  [
    'a make that the term names, but that is only listed',
    makes(make('hyundai', false)),
    'hyundai',
    ['hyundai'],
  ],
  [
    'a make with some of its models: one chip for each model, and the term stays',
    makes(make('hyundai', true, { i20: true, creta: false, venue: true })),
    'hyundai',
    ['hyundai', 'Hyundai I20', 'Hyundai Venue'],
  ],
  [
    'a model that the term names',
    makes(make('tata', false, { nexon: true, punch: false })),
    'TATA Nexon',
    ['Tata Nexon'],
  ],
  [
    'a make that is chosen though none of its models is',
    makes(make('kia', true, { seltos: false })),
    '',
    ['Kia'],
  ],
  ['a make that is only listed', makes(make('kia', false, { seltos: false })), '', []],
  ['a body type', suv, '', ['Body Type: SUV']],
  ['a body type that the term names', suv, 'suv', ['suv']],
  ['a plan that is not loaded', { badges: 'diamond' }, '', ['']],
  [
    'everything, in the order of the row',
    {
      ...suv,
      ...makes(make('kia', true)),
      distance: { latitude: 17, longitude: 78, km: 25, zipCode: '500001' },
      price: [100000, 10000000],
      priceLabels: [0, 10000000],
      odometer: [0, 5000],
      year: [2010, 2020],
      badges: 'boost',
      ownerType: 'dealer',
      transmission: 'Manual',
      exteriorColors: choose(initialCarFilter.exteriorColors, 'Red'),
      interiorColors: choose(initialCarFilter.interiorColors, 'Beige'),
      fuelTypes: [{ item: { key: 'petrol', doc_count: 1 }, selected: true }],
      sort_by: { field: 'price', type: 'asc', error: false },
      vehicleTypes: ['bike'],
    },
    'abs',
    [
      'abs',
      '25 km of 500001 ',
      'Price: ₹1.00 Lakh - ₹1.00 Crore',
      'Odometer: 0- 5000',
      'Year: 2010-2020',
      'Body Type: SUV',
      'Featured',
      'Owner Type: Partner',
      'Transmission Type: Manual',
      'Exterior Color: Red',
      'Interior Color: Beige',
      'Fuel Type: Petrol',
      'Price - Low to High',
      'Kia',
      'Vehicle Type: Bike',
    ],
  ],
])('%s', (_, chosen, term, texts) => {
  expect(chipsOf(chosen, term).map(({ text }) => text)).toEqual(texts);
});

test('a whole make goes with its models and with the term that names it', () => {
  const others = make('kia', true);
  const [chip] = chipsOf(makes(make('hyundai', true, { i20: true }), others), 'hyundai');
  expect(chip).toMatchObject({ term: '', filters: makes(make('hyundai', false, { i20: false }), others) });
});

test('a model goes alone', () => {
  const [chip] = chipsOf(makes(make('hyundai', true, { i20: true, creta: false })));
  expect(chip).toMatchObject({ filters: makes(make('hyundai', true, { i20: false, creta: false })) });
});
