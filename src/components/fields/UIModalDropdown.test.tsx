import { fireEvent, render, screen } from '@testing-library/react-native';

import { UIModalDropdown } from './UIModalDropdown';

const states = ['Goa', 'Gujarat', 'Kerala'].map((Name) => ({ Name, value: Name.slice(0, 2) }));
const button = (name: string) => screen.getByRole('button', { name });
const openList = () => fireEvent.press(screen.getByRole('combobox'));

test('finds an item by any part of its name and shows the choice', () => {
  const onSelected = jest.fn();
  render(<UIModalDropdown data={states} label="State" onSelected={onSelected} />);
  openList();
  expect(screen.getAllByRole('button', { name: /^Go to/ })).toHaveLength(2);

  fireEvent.changeText(screen.getByLabelText('Search'), 'ERA');
  expect(screen.queryByText('Goa')).toBeNull();
  fireEvent.press(button('Kerala'));

  expect(onSelected).toHaveBeenCalledWith({ Name: 'Kerala', value: 'Ke' });
  expect(screen.queryByLabelText('Search')).toBeNull();
  screen.getByText('Kerala');

  openList();
  expect(screen.getByLabelText('Search')).toHaveProp('value', '');
});

test('the back arrow keeps the choice, the close mark clears it', () => {
  const calls: unknown[] = [];
  render(
    <UIModalDropdown
      data={states}
      label="State"
      onSelected={(item) => calls.push(item)}
      onClosed={() => calls.push('closed')}
      onBackButtonPressed={() => calls.push('back')}
    />,
  );
  openList();
  fireEvent.press(button('Goa'));
  openList();
  fireEvent.press(button('Back'));
  screen.getByText('Goa');

  openList();
  fireEvent.press(button('Clear choice'));
  screen.getByText('State');
  expect(calls).toEqual([states[0], 'back', {}, 'closed']);
});

test('an empty list cannot be opened', () => {
  render(<UIModalDropdown data={[]} label="State" />);
  openList();
  expect(screen.queryByLabelText('Search')).toBeNull();
});
