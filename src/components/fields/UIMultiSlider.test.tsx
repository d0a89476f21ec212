import { fireEvent, render, screen } from '@testing-library/react-native';

import { position, snap, valueAt } from './range';
import { UIMultiSlider } from './UIMultiSlider';

test.each([
  { value: 14, step: 10, lowest: 0, highest: 100, to: 10 },
  { value: 15, step: 10, lowest: 0, highest: 100, to: 20 },
  { value: 0.31, step: 0.1, lowest: 0, highest: 1, to: 0.3 },
  { value: 104, step: 10, lowest: 0, highest: 104, to: 104 },
  { value: 70, step: 10, lowest: 0, highest: 45, to: 45 },
])('$value snaps to $to', ({ value, step, lowest, highest, to }) => {
  expect(snap(value, { minimum: 0, maximum: 200, step }, lowest, highest)).toBe(to);
});

test('values beyond the scale stay on the track', () => {
  const scale = { minimum: 2000, maximum: 2020, step: 1 };
  expect([1990, 2005, 2030].map((year) => position(year, scale))).toEqual([0, 0.25, 1]);
  expect(position(0, { minimum: 0, maximum: 0, step: 1 })).toBe(0);
});

test('a thumb is dragged in steps, up to its neighbour, and reported when let go', () => {
  const onSlidingComplete = jest.fn();
  render(
    <UIMultiSlider
      value={[0, 120000]}
      maximumValue={120000}
      step={1000}
      showMi
      onSlidingComplete={onSlidingComplete}
    />,
  );
  const at = (pageX: number) => ({ nativeEvent: { pageX } });
  const low = screen.getByLabelText('Lowest');
  fireEvent(low.parent!, 'layout', { nativeEvent: { layout: { width: 200 } } });

  fireEvent(low, 'responderGrant', at(50));
  fireEvent(low, 'responderMove', at(100));
  screen.getByText('30000 km ', { normalizer: (text) => text });
  expect(onSlidingComplete).not.toHaveBeenCalled();

  fireEvent(low, 'responderRelease', at(900));
  expect(onSlidingComplete).toHaveBeenCalledWith([120000, 120000]);
});

describe('prices up to 60 lakh', () => {
  const scale = { minimum: 45_500, maximum: 6_012_345, step: 1000, dragStep: 25_000 };

  test('a finger can choose each round one that most cars cost', () => {
    const points = Array.from({ length: 161 }, (_, point) => point / 160);
    const chosen = points.map((place) => valueAt(place, scale, scale.minimum, scale.maximum));
    const round = Array.from({ length: 28 }, (_, index) => 100_000 + index * 25_000);
    expect(chosen).toEqual(expect.arrayContaining([scale.minimum, ...round, scale.maximum]));
    expect(valueAt(position(500_000, scale), scale, 0, scale.maximum)).toBe(500_000);
  });

  test.each([
    ['ArrowLeft', 499_000],
    ['PageUp', 525_000],
    ['Home', 45_500],
    ['End', 800_000],
  ])('the key %s leads from 5 lakh to %d', (key, to) => {
    const onSlidingComplete = jest.fn();
    const { minimum, maximum, ...steps } = scale;
    render(
      <UIMultiSlider
        {...steps}
        value={[500_000, 800_000]}
        minimumValue={minimum}
        maximumValue={maximum}
        onSlidingComplete={onSlidingComplete}
      />,
    );
    fireEvent(screen.getByLabelText('Lowest'), 'keyDown', { key, preventDefault: () => {} });
    expect(onSlidingComplete).toHaveBeenCalledWith([to, 800_000]);
  });
});
