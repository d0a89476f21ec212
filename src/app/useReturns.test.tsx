import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '@/api/queryClient';
import { store } from '@/store';
import { backInTouch } from '@/store/useReadAgain';

import { useReturns } from './useReturns';

const load = jest.fn();
const others = jest.fn().mockResolvedValue('kept');

function Screen() {
  useReturns();
  const offers = useQuery({ queryKey: ['offers'], queryFn: load });
  const kept = useQuery({ queryKey: ['others'], queryFn: others });
  return <Text>{offers.isError ? 'failed' : `${offers.data}, ${kept.data}`}</Text>;
}

test('what failed is asked for again when the app is back in touch, and nothing else', async () => {
  load.mockRejectedValueOnce(new Error('no network')).mockResolvedValue('there');
  render(
    <QueryClientProvider client={queryClient}>
      <Screen />
    </QueryClientProvider>,
  );
  await screen.findByText('failed');
  act(() => void store.dispatch(backInTouch()));
  await screen.findByText('there, kept');
  expect(others).toHaveBeenCalledTimes(1);
});
