import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { store } from '@/store';
import { backInTouch } from '@/store/useReadAgain';

import { ErrorBoundary } from './ErrorBoundary';
import { later } from './later';

test('a file that didn’t come without a network comes with it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('Loading module failed'))
    .mockResolvedValue(() => <Text>My Services</Text>);
  const Page = later(load);
  render(
    <ErrorBoundary>
      <Page />
    </ErrorBoundary>,
  );
  await screen.findByText('Something went wrong');
  act(() => void store.dispatch(backInTouch()));
  await screen.findByText('My Services');
});
