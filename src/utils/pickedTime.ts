import { serverTime } from './clock';

/** A day and a time of day, each as its picker gave it. */
export interface PickedTime {
  date?: Date;
  time?: Date;
}

/** The minute that both name together; while no day is chosen, today counts. */
export function momentOf({ date = new Date(), time }: PickedTime): Date | undefined {
  if (!time) return undefined;
  const moment = new Date(date);
  moment.setHours(time.getHours(), time.getMinutes(), 0, 0);
  return moment;
}

/** Whether what was picked lies behind us, the running minute included. To be asked after each change of either. */
export function isPast(picked: PickedTime, now = new Date(serverTime())) {
  const moment = momentOf(picked);
  return moment !== undefined && moment <= now;
}
