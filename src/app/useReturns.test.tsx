import { CommonActions, StackActions } from '@react-navigation/native';
import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '@/api/queryClient';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { navigationRef } from '@/shell/navigation';
import { store } from '@/store';
import { backInTouch } from '@/store/useReadAgain';
import { renderScreen } from '@/testing/renderScreen';

import { tellReturn, useReturns } from './useReturns';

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

test('what comes back together is told once', () => {
  jest.useFakeTimers();
  const dispatch = jest.spyOn(store, 'dispatch');
  tellReturn();
  jest.advanceTimersByTime(400);
  tellReturn();
  jest.advanceTimersByTime(500);
  expect(dispatch.mock.calls).toEqual([[backInTouch()]]);
  jest.useRealTimers();
});

test('what a screen shows is read again back in touch and back on the screen, never beneath another one', () => {
  const refetch = jest.fn();
  renderScreen(function Tested({ route }: { route: { params: { onTop?: boolean } } }) {
    useRefetchOnFocus(route.params.onTop ? () => {} : refetch);
    return null;
  });
  const comeBack = () => act(() => void store.dispatch(backInTouch()));
  expect(refetch).not.toHaveBeenCalled();
  comeBack();
  expect(refetch).toHaveBeenCalledTimes(1);
  act(() => navigationRef.dispatch(StackActions.push('Tested', { onTop: true })));
  comeBack();
  expect(refetch).toHaveBeenCalledTimes(1);
  act(() => navigationRef.goBack());
  expect(refetch).toHaveBeenCalledTimes(2);
});

test('a screen that was made beneath another one reads again once it comes into view', () => {
  const refetch = jest.fn();
  renderScreen(function Tested({ route }: { route: { params?: { onTop?: boolean } } }) {
    useRefetchOnFocus(route.params?.onTop ? () => {} : refetch);
    return null;
  });
  const routes = [{ name: 'Tested' }, { name: 'Tested', params: { onTop: true } }];
  act(() => navigationRef.dispatch(CommonActions.reset({ index: 1, routes })));
  expect(refetch).not.toHaveBeenCalled();
  act(() => navigationRef.goBack());
  expect(refetch).toHaveBeenCalledTimes(1);
});
