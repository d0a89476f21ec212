import dayjs from 'dayjs';

import { serverTime } from '@/utils/clock';

export interface Slot {
  day: 'today' | 'tomorrow';
  time: string;
}

/** The hours at which a car can be collected. */
const FIRST = 10;
const LAST = 18;
/** The yard needs some notice. */
const NOTICE = 2;

const hours = Array.from({ length: LAST - FIRST + 1 }, (_, index) => FIRST + index);
const write = (hour: number) => dayjs().hour(hour).minute(0).format('hh:mm A');

/** The times on offer; late in the day there are none today. */
export const getSlots = (now = new Date(serverTime())): Record<Slot['day'], string[]> => ({
  today: hours.filter((hour) => hour >= now.getHours() + NOTICE).map(write),
  tomorrow: hours.map(write),
});

/**
 * The choice after a press. The chosen slot is let go by another press; with `byTime` also by one on the same time of
 * the other day.
 */
export function chooseSlot(chosen: Slot | undefined, pressed: Slot, byTime = false): Slot | undefined {
  const isSame = chosen?.time === pressed.time && (byTime || chosen.day === pressed.day);
  return isSame ? undefined : pressed;
}

export const isOffered = ({ day, time }: Slot, now?: Date) => getSlots(now)[day].includes(time);
