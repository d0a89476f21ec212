import type { AccessibilityProps } from 'react-native';

import { onKeys } from '@/platform/keys';

export interface Scale {
  minimum: number;
  maximum: number;
  step: number;
  /**
   * For a long scale whose lower end matters most: that end gets more of the track, and a finger, to which a point is
   * worth many steps, lands on multiples of this.
   */
  dragStep?: number;
}

/** Where a value lies on the track, from 0 to 1. */
export function position(value: number, { minimum, maximum, dragStep }: Scale) {
  if (maximum <= minimum) return 0;
  const share = Math.min(1, Math.max(0, (value - minimum) / (maximum - minimum)));
  return dragStep ? Math.sqrt(share) : share;
}

/** The step nearest to a value, within bounds that need not lie on a step themselves. */
export function snap(
  value: number,
  { minimum, step, dragStep }: Scale,
  lowest: number,
  highest: number,
): number {
  if (value >= highest) return highest;
  if (value <= lowest) return lowest;
  const first = dragStep ? 0 : minimum;
  const stepped = first + Math.round((value - first) / step) * step;
  return Math.min(highest, Math.max(lowest, Number(stepped.toFixed(6)))); // 0.1 × 3 is 0.30000000000000004
}

/** What a thumb chooses that is dragged to a place on the track. */
export function valueAt(place: number, scale: Scale, lowest: number, highest: number) {
  const { minimum, maximum, step, dragStep } = scale;
  const within = Math.min(1, Math.max(0, place));
  const share = dragStep ? within ** 2 : within;
  return snap(minimum + share * (maximum - minimum), { ...scale, step: dragStep ?? step }, lowest, highest);
}

interface SliderSettings {
  label: string;
  value: number;
  scale: Scale;
  lowest: number;
  highest: number;
  onChange: (value: number) => void;
}

/** Makes a view a slider for keys and screen readers. */
export function sliderControl({ label, value, scale, lowest, highest, onChange }: SliderSettings) {
  const go = (by: number) => () => onChange(snap(value + by, scale, lowest, highest));
  const { step, dragStep = step } = scale;
  const page = scale.dragStep ?? 10 * step;
  const [raise, lower] = [go(step), go(-step)];
  return {
    accessible: true,
    tabIndex: 0,
    role: 'slider',
    'aria-label': label,
    'aria-valuemin': Math.min(lowest, value),
    'aria-valuemax': highest,
    'aria-valuenow': value,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) =>
      go(nativeEvent.actionName === 'increment' ? dragStep : -dragStep)(),
    ...onKeys({
      ArrowRight: raise,
      ArrowUp: raise,
      ArrowLeft: lower,
      ArrowDown: lower,
      PageUp: go(page),
      PageDown: go(-page),
      Home: go(-Infinity),
      End: go(Infinity),
    }),
  } satisfies AccessibilityProps & { tabIndex: 0 };
}
