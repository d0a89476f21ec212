import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, type PropsWithChildren } from 'react';
import { Text } from 'react-native';

import { queryClient } from '@/api/queryClient';

import { PagedList } from './PagedList';
import { usePagedList, type Page } from './usePagedList';
import { useRowChange } from './useRowChange';

type Car = { id: number; sold?: boolean };

/** Answers wait until the test lets them go, in any order. */
let asked: { from: number; answer: (...ids: number[]) => Promise<void>; fail: () => Promise<void> }[];
/** How many rows the server has, for a list that tells. */
let total: number | undefined;

/** Queries tell their news some turns of the event loop later, however slow the machine is. */
const turn = (event: () => void) =>
  act(async () => {
    event();
    for (let turns = 0; turns < 5; turns++) await new Promise((resolve) => setTimeout(resolve));
  });

const load = (from: number) =>
  new Promise<Page<Car>>((resolve, reject) => {
    asked.push({
      from,
      answer: (...ids) => turn(() => resolve({ rows: ids.map((id) => ({ id })), total })),
      fail: () => turn(() => reject(new Error('no answer'))),
    });
  });

const idOf = (car: Car) => car.id;

let renew: () => void;

function Cars() {
  const list = usePagedList({ key: ['cars'], load, idOf });
  useEffect(() => {
    renew = list.renew;
  });
  const change = useRowChange<Car>(['cars'], idOf);
  return (
    <PagedList
      testID="list"
      list={list}
      initialNumToRender={20}
      empty="No Offer Found"
      renderRow={({ id, sold }) => (
        <Text aria-label="car" onPress={() => change(id, (car) => ({ ...car, sold: true }))}>
          {sold ? 'sold' : id}
        </Text>
      )}
    />
  );
}

const shown = () => screen.queryAllByLabelText('car').map(({ props }) => props.children);
const reachEnd = () => turn(() => fireEvent(screen.getByTestId('list'), 'endReached'));
const pullDown = () => turn(() => screen.getByTestId('list').props.refreshControl.props.onRefresh());
const tryAgain = () => turn(() => fireEvent.press(screen.getByRole('button', { name: 'Try again' })));
const offsets = () => asked.map(({ from }) => from);

beforeEach(() => {
  queryClient.clear();
  asked = [];
  total = undefined;
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  render(<Cars />, { wrapper });
});

test('appends later pages without doubles until one is empty', async () => {
  await asked[0]!.answer(1, 2, 3, 4, 5);
  await reachEnd();
  await asked[1]!.answer(5, 6);
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6]);

  await reachEnd();
  await asked[2]!.answer();
  await reachEnd();
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(offsets()).toEqual([0, 5, 10]);
});

test('asks for a failed page again, and only when told to', async () => {
  await asked[0]!.answer(1, 2, 3, 4, 5);
  await reachEnd();
  await asked[1]!.fail();
  await reachEnd();
  expect(shown()).toEqual([1, 2, 3, 4, 5]);
  expect(offsets()).toEqual([0, 5]);

  await tryAgain();
  await asked[2]!.answer(6);
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(offsets()).toEqual([0, 5, 5]);
});

test('a refresh replaces all rows by the first page and drops the page that was on its way', async () => {
  await asked[0]!.answer(1, 2, 3, 4, 5);
  await reachEnd();
  await asked[1]!.answer(6, 7, 8, 9, 10);
  await reachEnd();
  await pullDown();
  expect(shown()).toHaveLength(10);

  await asked[3]!.answer(21, 22);
  await asked[2]!.answer(11);
  expect(shown()).toEqual([21, 22]);
  await reachEnd();
  expect(offsets()).toEqual([0, 5, 10, 0, 5]);
});

test('back on the screen, as many rows are there as before', async () => {
  await asked[0]!.answer(1, 2, 3, 4, 5);
  await reachEnd();
  await asked[1]!.answer(6, 7, 8, 9, 10);
  await reachEnd();
  await turn(renew);
  await asked[3]!.answer(11, 1, 2, 3, 4);
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  await asked[4]!.answer(5, 6, 7, 8, 9);
  await asked[5]!.answer(10);
  expect(shown()).toEqual([11, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
});

test('whoever reaches the end during a refresh gets the next page after it', async () => {
  await asked[0]!.answer(1, 2, 3, 4, 5);
  await pullDown();
  await reachEnd();
  await asked[1]!.answer(1, 2, 3, 4, 5);
  await asked[2]!.answer(6);
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(offsets()).toEqual([0, 0, 5]);
});

test('a failed first page is no empty list', async () => {
  expect(screen.queryByText('No Offer Found')).toBeNull();
  await asked[0]!.fail();
  expect(screen.queryByText('No Offer Found')).toBeNull();

  await tryAgain();
  await asked[1]!.answer();
  expect(screen.getByText('No Offer Found')).toBeOnTheScreen();
});

test('a change shows at once, and what was asked for before it is asked for anew', async () => {
  await asked[0]!.answer(1, 2);
  await pullDown();
  await turn(() => fireEvent.press(screen.getByText('2')));
  expect(shown()).toEqual([1, 'sold']);
  expect(asked).toHaveLength(3);

  await asked[1]!.answer(1, 2);
  expect(shown()).toEqual([1, 'sold']);
  await asked[2]!.answer(1);
  expect(shown()).toEqual([1]);
});

test('rows that have left the list hide none of those behind them', async () => {
  total = 12;
  await asked[0]!.answer(1, 2, 3, 4, 5);
  total = 10;
  await reachEnd();
  await asked[1]!.answer(8, 9, 10, 11, 12);
  await asked[2]!.answer(6, 7, 8, 9, 10);
  await reachEnd();
  await asked[3]!.answer(11, 12);
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
  expect(offsets()).toEqual([0, 5, 3, 8]);
});

test('a change outlives the page that was on its way', async () => {
  await asked[0]!.answer(1, 2, 3, 4, 5);
  await reachEnd();
  await turn(() => fireEvent.press(screen.getByText('2')));
  await asked[1]!.answer(6);
  expect(shown()).toEqual([1, 'sold', 3, 4, 5, 6]);
});
