/*
 * Runs the filter screen against a local server and judges it by the store, the requests made and
 * the boxes on view. Each test starts signed out, with a finished first search and an empty
 * request log. Most open the screen, press by label, and then read the search query that results;
 * one calls marketIn directly with a made-up answer. Where a choice depends on the market's
 * answer, the test waits for it first.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Svg from 'react-native-svg';

import type { Unread } from '@/api/request';
import { navigationRef } from '@/shell/navigation';
import { store } from '@/store';
import { logOut } from '@/store/action';
import { changeFilter, searchFirstPage } from '@/store/askForCars';
import type { CarSearchQuery } from '@/store/buildCarSearchQuery';
import { body_type_constants } from '@/store/carFilter';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';

import { Filter } from './Filter';
import { marketIn } from './market';

const { network, answer } = useLocalServer();
const SEARCH = 'POST cars/search/doc';

const filters = () => store.getState().search.filters;
/**
 * Counts requests to the one search address, whichever part of the app made them, so the log has
 * to be emptied before a count can mean anything.
 */
const asked = () => network.requests.filter((request) => request === SEARCH).length;
/**
 * The arrival of the market is recognised by the price limits leaving 0 to 10,000, so the local
 * server must answer with other limits.
 */
const hasMarket = () => waitFor(() => expect(filters().priceLabels).not.toEqual([0, 10_000]));

// The log is emptied only after the first search has ended, which keeps that search out of the
// counts below.
beforeEach(async () => {
  store.dispatch(logOut());
  searchFirstPage();
  await waitFor(() => expect(store.getState().search.loading).toBe(false));
  network.requests = [];
});

const open = () => renderScreen(Filter, {}, 'Browse');

// The two requests are the failed one and the one after "Try again"; leaving and opening the
// screen anew must not add a third.
test('the market is asked once, and again only after a failure', async () => {
  await answer(SEARCH, 500, {});
  open();
  press('Makes & Models');
  await findAndPress('Try again');
  await screen.findByRole('checkbox', { name: /^Hyundai/ });
  expect(asked()).toBe(2);

  act(() => navigationRef.goBack());
  open();
  press('Fuel Type');
  await screen.findByRole('checkbox', { name: 'Diesel' });
  expect(asked()).toBe(2);
});

// Guards the match between image names and drawings, which a wrong name would break without an
// error, since the cell just shows no picture.
test('every body type has its drawing', () => {
  open();
  press('Body Type');
  for (const { name } of body_type_constants) {
    expect(screen.getByRole('checkbox', { name }).findAllByType(Svg)).toHaveLength(1);
  }
});

// The choices are made without waiting for the market, whose answer must then leave them alone.
// The year was not touched, so its range has to equal the new limits.
test('what was chosen before the answer stays chosen', async () => {
  open();
  press('Direct Owner', 'checkbox');
  press('Price');
  press('Medium');
  await hasMarket();
  expect(filters()).toMatchObject({ ownerType: 'user', price: [800_000, 1_500_000] });
  expect(filters().yearLabels).toEqual(filters().year);
});

// The null minimum keeps the known 0 and the maximum becomes 900, giving [0, 900]; the missing
// years keep their limits. Rover is in no bucket but selected, so it is put after kia instead of
// being lost.
test('numbers that the server lacks leave the defaults, and a chosen make that has sold out can be unticked', () => {
  const chosen = { item: { key: 'rover', doc_count: 1 }, selected: true, visible: false, models: [] };
  const known = { ...filters(), make_and_models: [chosen] };
  const answer: object = {
    min_price: { value: null },
    max_price: { value: 900 },
    make: { buckets: [{ key: 'kia', doc_count: 2 }] },
  };
  const market = marketIn(known, answer as Unread);
  expect(market).toMatchObject({ priceLabels: [0, 900], yearLabels: known.yearLabels });
  expect(market.make_and_models?.map(({ item, selected }) => [item.key, selected])).toEqual([
    ['kia', false],
    ['rover', true],
  ]);
});

/**
 * Each row holds the labels to press in order and the part of the query they must lead to. Car is
 * pressed twice around Scooter, so only the scooter remains.
 */
const choices: [string[], Partial<CarSearchQuery>][] = [
  [['Popular'], { badges: ['diamond'] }],
  [['Partner'], { ownerType: 'dealer', bids: true }],
  [['Car', 'Scooter', 'Car'], { vehicleTypes: ['scooter'] }],
  [['Body Type', 'SUV', 'Van'], { body_style: ['SUV', 'Van'] }],
  [['Exterior Color', 'Gold'], { exteriorColors: ['Gold'] }],
  [['Fuel Type', 'Diesel'], { fuelTypes: ['Diesel'] }],
  [['Price', 'High'], { ranges: [{ field: 'price', gte: 1_500_000, lte: 9_999_999 }] }],
];

test.each(choices)('%j narrows the search', async (names, expected) => {
  act(() => {
    // The badge is found by the name given here, while the query carries its type: pressing
    // Popular asks for diamond.
    store.dispatch({
      type: 'ADD_COMBINED_SUBSCRIPTIONS',
      combinedList: [{ type: 'diamond', subType: 'car', name: 'Popular', visible: true }],
    });
  });
  open();
  // Diesel comes with the market's answer, so its box can't be pressed before that.
  await hasMarket();
  for (const name of names) fireEvent.press(screen.getByLabelText(name));
  press('Show Vehicles');
  expect(store.getState().search.query).toMatchObject(expected);
});

// With one model taken back the make is only partly checked, yet it stays in the query, next to
// the models that are left.
test('a make brings its models, which can be taken back one by one', async () => {
  open();
  press('Makes & Models');
  await findAndPress(/^Hyundai/, 'checkbox');
  await findAndPress('Models of Hyundai');
  press('Nira', 'checkbox');
  expect(screen.getByRole('checkbox', { name: /^Hyundai/ })).toBePartiallyChecked();
  press('Show Vehicles');
  const { makes, models } = store.getState().search.query;
  expect(makes).toEqual(['hyundai']);
  expect(models).toEqual(expect.not.arrayContaining(['Nira']));
  expect(models?.length).toBeGreaterThan(0);
});

// Nothing waits for the models between the two presses, so this holds only if the make is stored
// as selected before they are asked for.
test('a make counts from the press on, whenever its models come', async () => {
  open();
  press('Makes & Models');
  fireEvent.press(await screen.findByRole('checkbox', { name: /^Hyundai/ }));
  press('Show Vehicles');
  expect(store.getState().search.query.makes).toEqual(['hyundai']);
});

test('the list behind follows when the filter is left, whichever way, and only if it has changed', async () => {
  open();
  await hasMarket();
  // Drops the market's own request, so that the zero below speaks of leaving the screen alone.
  network.requests = [];
  act(() => navigationRef.goBack());
  expect(asked()).toBe(0);

  // The void keeps the result of changeFilter from act, which would treat a returned promise as
  // asynchronous work.
  act(() => void changeFilter({ bids: true }));
  open();
  press('Manual', 'radio');
  act(() => navigationRef.goBack());
  expect(store.getState().search.query).toMatchObject({ transmission: 'Manual', bids: true });

  open();
  press('Clear Filters');
  // The auctions' own tab lies behind.
  expect(store.getState().search.query).toMatchObject({ bids: true });
  expect(store.getState().search.query).not.toHaveProperty('transmission');
});
