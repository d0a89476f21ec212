import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from './ErrorBoundary';
import { later } from './later';

const mockReturns: (() => void)[] = [];
jest.mock('@/platform/network', () => ({ onNetworkBack: (back: () => void) => void mockReturns.push(back) }));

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
  act(() => mockReturns.forEach((back) => back()));
  await screen.findByText('My Services');
});
