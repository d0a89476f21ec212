/*
 * Checks that a marker on Android is redrawn when its look changes, and that its parts are wrapped
 * in a view that stays. The map library is replaced by a bare `Marker` whose ref offers a counted
 * `redraw`, and the timers are faked so that the marker's delayed redraw can be run at will.
 */
import { act, render } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Platform, Text, View } from 'react-native';

import { MapMarker, type MapMarkerProps } from './MapView';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use such an outer variable only if
 * the name begins with `mock`.
 */
const mockRedraw = jest.fn();
jest.mock('react-native-maps', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const Marker = ({ ref, children }: PropsWithChildren<{ ref: object }>) => {
    useImperativeHandle(ref, () => ({ redraw: mockRedraw }));
    return children;
  };
  return { Marker };
});

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
});
afterEach(() => jest.useRealTimers());

const marker = (look: Partial<MapMarkerProps>) => (
  <MapMarker position={{ latitude: 17, longitude: 78 }} {...look}>
    <Text>A car</Text>
  </MapMarker>
);

test.each<[string, Partial<MapMarkerProps>, Partial<MapMarkerProps>]>([
  ['its picture has come', { still: false }, { still: true }],
  ['it turns', { turn: 10 }, { turn: 20 }],
])('Android draws a marker anew when %s', (_when, before, after) => {
  const { rerender } = render(marker(before));
  act(() => jest.runAllTimers());
  // Mounting has redrawn it already, at once and by the timer; only what the change causes may
  // count.
  mockRedraw.mockClear();
  rerender(marker(after));
  expect(mockRedraw).toHaveBeenCalled();
});

test("a marker's parts stand in one view that React Native doesn't leave out", () => {
  const { UNSAFE_getAllByType } = render(marker({}));
  expect(UNSAFE_getAllByType(View)[0]!.props).toMatchObject({ collapsable: false });
});
