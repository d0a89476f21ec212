import type { ViewStyle } from 'react-native';

export interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** The height that a list grows to. */
export const LIST_HEIGHT = 240;

/** The strip above or below a control in which its list lies, against the control. */
export function listPlace(
  control: Frame | undefined,
  screenHeight: number,
  wanted: 'TOP' | 'BOTTOM' | 'AUTO',
): ViewStyle {
  if (!control) return { opacity: 0 }; // until it is measured
  const { left, top, width, height } = control;
  const above = top;
  const below = screenHeight - top - height;
  const up = wanted === 'TOP' ? above >= Math.min(LIST_HEIGHT, below) : below < Math.min(LIST_HEIGHT, above);
  return up
    ? { left, width, top: 0, height: top, justifyContent: 'flex-end' }
    : { left, width, top: top + height, bottom: 0 };
}
