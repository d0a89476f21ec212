import { figure, record, number, type Found } from '@/api/fields';

const spans = (value: unknown) =>
  value && typeof value === 'object'
    ? Object.values(value).map((cars) => Math.trunc(Number(figure(cars) ?? 0)))
    : undefined;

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
