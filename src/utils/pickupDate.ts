import { isOver } from './schedule';

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The day of a pickup, as in "4 Mar 2026". Both sides' proposals are compared as texts, so there is one form only. */
export const pickupDate = (day: Date) => `${day.getDate()} ${months[day.getMonth()]} ${day.getFullYear()}`;

/** Whether a proposed pickup lies behind us. */
export function isPickupOver({ date, time }: { date: string; time: string }, now = new Date()) {
  const [day, month = '', year] = date.split(' ');
  return isOver({ date: `${day}/${months.indexOf(month) + 1}/${year}`, time }, now);
}
