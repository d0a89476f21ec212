import dayjs from 'dayjs';

import { ApiError } from '@/api/errors';
import { moment } from '@/api/fields';
import type { PickedAddress } from '@/components/media/useMapAddress';
import { serverTime } from '@/utils/clock';
import { momentOf, type PickedTime } from '@/utils/pickedTime';
import { formatAMPM, getFullDate, readSchedule } from '@/utils/schedule';

/** What the buyer has filled in so far. */
export interface Draft extends PickedTime {
  place: 'Mylocation' | 'Carlocation';
  address: PickedAddress;
  houseNo: string;
  area: string;
}

/** The day and the time that the talk with the seller has ended in. */
interface AgreedTime {
  scheduledDate?: string;
  scheduledTime?: string;
}

export const emptyDraft: Draft = {
  place: 'Mylocation',
  address: { data: null, text: '' },
  houseNo: '',
  area: '',
};

/** Whether the seller knows where to come to. */
export const isPlaceKnown = ({ place, address, houseNo, area }: Draft) =>
  place === 'Carlocation' || (address.data !== null && houseNo !== '' && area !== '');

/** When the drive begins, in milliseconds; nothing while that can't be told. */
export function startOf({ date, time }: PickedTime, { scheduledDate, scheduledTime }: AgreedTime) {
  if (scheduledDate && scheduledTime)
    return readSchedule({ date: scheduledDate, time: scheduledTime })?.getTime();
  if (!date || !time) return undefined;
  const clock = dayjs(time);
  return dayjs(date)
    .startOf('day')
    .hour(clock.hour())
    .minute(clock.minute())
    .second(clock.second())
    .valueOf();
}

/** What stands below the day or the time that lies behind us. The running minute still counts as the future. */
export function warnings(picked: PickedTime, now = new Date(serverTime())) {
  const start = momentOf(picked);
  if (picked.date && dayjs(picked.date).isBefore(now, 'day')) return { date: 'Please Enter a Future Date' };
  return start && dayjs(start).isBefore(now, 'minute') ? { time: 'Please Enter a Future Time' } : {};
}

/** What the buyer reads where the server refuses because somebody else drives the car then. */
export function takenText(error: unknown) {
  const reply =
    error instanceof ApiError ? (error.reply as { type?: unknown; message?: unknown }) : undefined;
  if (reply?.type !== 'scheduleError') return undefined;
  const until = moment(reply.message);
  const isTaken = 'Test Drive is already scheduled for this car';
  return until ? `${isTaken} from now to ${getFullDate(until)} ${formatAMPM(until)}` : isTaken;
}
