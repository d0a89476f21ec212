import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { Sheet, type SheetHandle } from './Sheet';
import { pullsSheet, settle, snapHeight } from './sheetSnaps';

test('snap points are heights or shares of the screen, 1 is closed', () => {
  expect([1, 350, '80%', 2000].map((point) => snapHeight(point as number, 800))).toEqual([0, 350, 640, 800]);
});

test.each([
  { from: 300, to: 320, rests: 300 },
  { from: 300, to: 400, rests: 600 },
  { from: 600, to: 500, rests: 300 },
  { from: 600, to: 200, rests: 0 },
  { from: 300, to: 750, rests: 600 },
])('dragged from $from to $to it rests at $rests', ({ from, to, rests }) => {
  expect(settle([0, 300, 600], from, to)).toBe(rests);
});

test.each([
  ['up, at its lower height', { y: -20 }, { full: false, top: true }, true],
  ['up, at full height', { y: -20 }, { full: true, top: true }, false],
  ['down, at the top of the contents', { y: 20 }, { full: true, top: true }, true],
  ['down, amid the contents', { y: 20 }, { full: true, top: false }, false],
  ['sideways over a row of cards', { x: 40, y: 20 }, { full: false, top: true }, false],
])('a finger that moves %s', (_, { x = 0, y }: { x?: number; y: number }, { full, top }, pulls) => {
  expect(pullsSheet({ pageX: 100, pageY: 500 }, { pageX: 100 + x, pageY: 500 + y }, full, top)).toBe(pulls);
});

describe('an open sheet', () => {
  const sheet = createRef<SheetHandle>();
  const onClose = jest.fn();
  const slide = (move?: () => void) =>
    act(() => {
      move?.();
      jest.advanceTimersByTime(1000);
    });

  beforeEach(() => {
    jest.useFakeTimers();
    onClose.mockClear();
    render(
      <Sheet ref={sheet} snapPoints={[1, 300]} onClose={onClose}>
        <Text>Contents</Text>
      </Sheet>,
    );
    expect(screen.queryByText('Contents')).toBeNull();
    slide(() => sheet.current?.present());
    screen.getByText('Contents');
  });
  afterEach(() => jest.useRealTimers());

  test.each([
    ['the screen', () => sheet.current?.dismiss()],
    ['the closed snap point', () => sheet.current?.snapToIndex(0)],
    ['a press beside it', () => fireEvent(screen.getByTestId('sheet-backdrop'), 'responderRelease')],
    ['the back button', () => fireEvent(screen.getByText('Contents'), 'requestClose')],
  ])('is closed by %s', (_, close) => {
    slide(close);
    expect(screen.queryByText('Contents')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
  });
});
