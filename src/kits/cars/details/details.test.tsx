import { screen } from '@testing-library/react-native';

import type { CarListing, ConditionAnswer } from '@/api/records';
import { TYPE_2_DOOR, TYPE_4_DOOR, TYPE_HATCHBACK, TYPE_MINIVAN, TYPE_SUV } from '@/assets';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';

import { bodyPicture, insuranceText } from './attributes';
import { CarTabs } from './CarTabs';
import { disclosed } from './disclosures';
import { SellerInfo } from './SellerInfo';

const { network } = useLocalServer();

const show = (car: Partial<CarListing>) => renderScreen(() => <CarTabs car={{ carId: 'c1', ...car }} />);

test.each([
  ['SUV', TYPE_SUV],
  ['Compact Sedan', TYPE_4_DOOR],
  ['Van', TYPE_MINIVAN],
  ['Wagon', TYPE_HATCHBACK],
  [undefined, TYPE_HATCHBACK],
  ['', TYPE_2_DOOR],
])('body type %j has its picture', (type, picture) => expect(bodyPicture(type)).toBe(picture));

test.each([
  ['Yes', Date.parse('2027-03-09T12:00:00.000Z'), 'Expires: 9/3/2027'],
  ['Yes', undefined, 'N/A'],
  ['No', Date.parse('2027-03-09T12:00:00.000Z'), 'N/A'],
])('insured %s until %s: %s', (insurance, insurance_expiry_date, text) =>
  expect(insuranceText({ insurance, insurance_expiry_date })).toBe(text),
);

const question = (_id: string, category: string, options: string, hasSubQuestion = false) => ({
  _id,
  _source: {
    category,
    question: '?',
    keyword: _id,
    options: options.split('|').map((name) => ({ name })),
    hasSubQuestion,
  },
});
const group = (key: string, ...hits: ReturnType<typeof question>[]) => ({
  key,
  top_documents: { hits: { hits } },
});
const catalogue = [
  group('Body', question('dents', 'Body', 'Door|Roof|Bonnet', true), question('paint', 'Body', 'Good|Bad')),
  group('Engine', question('noise', 'Engine', 'Yes|No')),
  group(
    'Keys and More',
    question('keys', 'Keys and More', '1|2'),
    question('book', 'Keys and More', 'Yes|No'),
  ),
];

test.each<[string, ConditionAnswer[], object]>([
  [
    'several choices, one as a text',
    [
      { id: 'dents', category: 'Body', selectedOption: [0, 2, 9] },
      { id: 'keys', selectedOption: '1' as unknown as number },
    ],
    { points: [true, false, true], keys: ['2', ''] },
  ],
  [
    'nothing wrong',
    [{ id: 'dents', category: 'Body', selectedOption: [] }],
    { points: [false, false, false], keys: ['', ''] },
  ],
  [
    'a question without sub-questions only',
    [{ id: 'noise', category: 'Engine', selectedOption: 0 }],
    { points: undefined, keys: ['', ''] },
  ],
])('condition with %s', (_, answers, expected) => {
  const { categories, keys } = disclosed(catalogue, answers);
  expect({
    points: categories[0]?.points.map(({ applies }) => applies),
    keys: keys.map(({ answer }) => answer),
  }).toEqual(expected);
  expect(categories.length).toBeLessThan(2);
});

test('equipment stands in its groups; one of options only is left out', () => {
  const item = { availability: 'Standard', type: 'boolean' };
  show({
    equipments: [
      { ...item, group: 'Safety', name: 'ABS', selected: true },
      { ...item, group: 'Comfort', name: 'Sunroof', availability: 'Optional' },
      { ...item, group: 'Safety', name: 'Airbags', availability: 'Optional', type: 'string', value: 'six' },
    ],
  });
  press('Features', 'tab');
  expect(screen.queryByText('Comfort')).toBeNull();
  expect(screen.queryByText('ABS')).toBeNull();
  press('Safety');
  screen.getByText('ABS');
  screen.getByText('six');
});

test('the condition is asked for once, when its tab first opens, and again after a failure', async () => {
  const asked = () => network.requests.filter((request) => request.startsWith('GET car/conditions')).length;
  show({ conditions: [{ id: 'condition-1', category: 'External Condition', selectedOption: [1] }] });
  expect(asked()).toBe(0);
  network.down = true;
  press('Condition', 'tab');
  await screen.findByText('Try again');
  screen.getByText("Seller's Information");
  network.down = false;
  await findAndPress('Try again');
  await screen.findByText('External Condition');
  press('Details', 'tab');
  press('Condition', 'tab');
  expect(asked()).toBe(2);
});

test.each([
  [{ firstName: 'Asha', lastName: 'Rao', verified: true }, 'Asha Rao', 'Verified Seller'],
  [{ role: 'dealer' as const, dealerName: 'City Cars' }, 'City Cars', 'Unverified Seller'],
  [{ role: 'user' as const, dealerName: 'City Cars' }, 'Guest', 'Unverified Seller'],
])('seller %j is %s, %s', (sellerInfo, name, check) => {
  renderScreen(() => <SellerInfo sellerInfo={sellerInfo} addtionalInfo={'a'.repeat(201)} />);
  screen.getByText(name);
  screen.getByText(check);
  screen.getByText(`${'a'.repeat(200)}...`);
  press('Read More');
  screen.getByText('a'.repeat(201));
});
