import { fireEvent, render, screen } from '@testing-library/react-native';

import type { AuctionEvent } from '@/api/records';

import { EventsCard } from './EventsCard';

const show = (fields: Partial<AuctionEvent>, props?: Partial<Parameters<typeof EventsCard>[0]>) => {
  const event = { _id: 'e1', _source: { name: 'Carnival', startDate: 0, endDate: 0, ...fields } };
  render(<EventsCard event={event} {...props} />);
};
const numbers = () =>
  screen.queryAllByText(/^(Entry|No\. Of|\d+ Views)/).map(({ props }) => [props.children].flat().join(''));

test.each<[Partial<AuctionEvent>, string[]]>([
  [
    { entryAmount: '5000', cars: ['a', 'b'], views: 12 },
    ['12 Views', 'Entry Amount: ₹5,000', 'No. Of Cars: 2'],
  ],
  [{ entryAmount: '150000', cars: [] }, ['Entry Amount: ₹1.50 Lakh', 'No. Of Cars: 0']],
  [{ entryAmount: '0', views: 0 }, ['No. Of Cars: ']],
  [{}, ['No. Of Cars: ']],
])('an event with %j', (fields, expected) => {
  show(fields);
  expect(numbers()).toEqual(expected);
});

test('a press opens the event, or in the picker chooses it', () => {
  const navigation = { navigate: jest.fn() };
  const onSelect = jest.fn();
  show({}, { navigation });
  fireEvent.press(screen.getByText('Carnival'));
  expect(navigation.navigate).toHaveBeenCalledWith('EventDetails', { id: 'e1' });

  show({}, { navigation, onSelect, type: 'add', selected: true });
  fireEvent.press(screen.getByRole('button', { selected: true }));
  expect(onSelect).toHaveBeenCalledTimes(1);
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
});
