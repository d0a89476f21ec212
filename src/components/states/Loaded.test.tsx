import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ApiError } from '@/api/errors';

import { Loaded } from './Loaded';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));
const mockNavigate = jest.fn();

const refetch = jest.fn();
const show = (query: { data?: string[]; isError: boolean; error?: unknown }, signedOut = false) =>
  render(
    <Loaded query={{ data: undefined, refetch, ...query }} signedOut={signedOut} empty="No History Found">
      {(rows) => <Text>{rows.join()}</Text>}
    </Loaded>,
  );

test.each([
  ['the first answer is awaited', { isError: false }, null],
  ['nothing is there', { data: [], isError: false }, 'No History Found'],
  ['rows are there', { data: ['a', 'b'], isError: false }, 'a,b'],
  ['a refresh failed', { data: ['a'], isError: true }, 'a'],
  ['the first answer failed', { isError: true }, 'Something went wrong'],
  ['a refresh of nothing failed', { data: [], isError: true }, 'Something went wrong'],
])('when %s', (_, query, text) => {
  show(query);
  if (text === null) expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  else expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryAllByText(/./).length).toBeLessThanOrEqual(text === 'Something went wrong' ? 2 : 1);
});

test('a failed load can be tried again', () => {
  show({ isError: true });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(refetch).toHaveBeenCalledTimes(1);
});

test('nobody is asked to try again for what no longer exists', () => {
  const error = new ApiError('refused', 404, { Error: 'Car not found' });
  show({ isError: true, error });
  screen.getByText('Car not found');
  expect(screen.queryByRole('button')).toBeNull();
});

test('without a user, only the way to sign in shows', () => {
  show({ data: ['a'], isError: false }, true);
  expect(screen.getByText('You Are Currently Not Logged In')).toBeOnTheScreen();
  expect(screen.queryByText('a')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }));
  expect(mockNavigate).toHaveBeenCalledWith('Sign In');
});
