import { figure, record, number, type Found } from '@/api/fields';

const PLAIN_NUMBER = /^\d+$/;
const firstNumber = (key: string) => Number(/\d+/.exec(key)?.[0] ?? 0);

function spans(value: unknown) {
  if (!value || typeof value !== 'object') return undefined;
  const entries = Object.entries(value);
  // JavaScript moves a key such as "90" before all others.
  if (entries.some(([key]) => PLAIN_NUMBER.test(key)))
    entries.sort(([one], [other]) => firstNumber(one) - firstNumber(other));
  return entries.map(([, cars]) => Math.trunc(Number(figure(cars) ?? 0)));
}

export const counts = record({
  /** Live ones. */
  carCount: number,
  notVisible: number,
  soldCount: number,
  totalLeads: number,
  withoutLeads: number,
  numberOfViews: number,
  voiceLeads: number,
  callLeads: number,
  whatsappLeads: number,
  /** Cars by how long they have been for sale, the newest first: only the order of the entries tells which is which. */
  chartData: spans,
});
export type Counts = Found<typeof counts>;
