import dayjs from 'dayjs';

/** What stands in the "Filters" sheet. */
export interface FilterFields<Status> {
  from?: Date;
  to?: Date;
  status?: Status;
}

/** What a list is asked for: whole days, in the device's time. */
export interface ListFilter<Status> {
  fromDate?: number;
  toDate?: number;
  status?: Status;
}

/** The messages under the two days; '' where one is fine. */
export function dateErrors({ from, to }: FilterFields<unknown>) {
  if (from && to) {
    const turned = dayjs(from).isAfter(to, 'day');
    return { from: '', to: turned ? 'Date Cannot be more than To Date' : '' };
  }
  return { from: to ? 'Required Field' : '', to: from ? 'Required Field' : '' };
}

export const toFilter = <Status>({ from, to, status }: FilterFields<Status>): ListFilter<Status> => ({
  fromDate: from && dayjs(from).startOf('day').valueOf(),
  toDate: to && dayjs(to).endOf('day').valueOf(),
  status,
});
