import { hashKey } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { usePagedList, type Page, type PagedListOptions } from '@/components/lists/usePagedList';
import type { SheetHandle } from '@/components/overlays/Sheet';

import { dateErrors, toFilter, type FilterFields, type ListFilter } from './listFilter';

interface FilteredListOptions<Row, Status> extends Omit<PagedListOptions<Row>, 'load'> {
  load: (from: number, size: number, filter: ListFilter<Status>) => Promise<Page<Row>>;
}

const fine = { from: '', to: '' };

/**
 * A paged list with a "Filters" sheet: `list` goes to the `PagedList`, `filter` to the `FilterSheet`. Whenever the list
 * begins anew it takes the sheet's fields as they stand; its further pages answer the filter of the first.
 */
export function useFilteredList<Row, Status extends string | number>(
  options: FilteredListOptions<Row, Status>,
) {
  const sheet = useRef<SheetHandle>(null);
  const [fields, setFields] = useState<FilterFields<Status>>({});
  const [errors, setErrors] = useState(fine);
  const [inForce, setInForce] = useState<ListFilter<Status>>({});
  const list = usePagedList({
    ...options,
    key: [...options.key, inForce],
    load: (from, size) => options.load(from, size, inForce),
    keepsRows: true,
  });

  async function refetch() {
    const found = dateErrors(fields);
    setErrors(found);
    // The sheet tells what is missing, also to those who pulled the list down.
    if (found.from || found.to) return sheet.current?.present();
    sheet.current?.dismiss();
    const next = toFilter(fields);
    if (hashKey([next]) === hashKey([inForce])) await list.refetch();
    else setInForce(next);
  }

  return {
    list: { ...list, refetch },
    inForce,
    filter: {
      sheet,
      fields,
      errors,
      change: (changed: FilterFields<Status>) => setFields((before) => ({ ...before, ...changed })),
      open: () => sheet.current?.present(),
      save: () => void refetch(),
      /** The rows on view stay until the list begins anew. */
      cancel: () => {
        sheet.current?.dismiss();
        setFields({});
        setErrors(fine);
      },
    },
  };
}

export type Filter<Status extends string | number> = ReturnType<
  typeof useFilteredList<unknown, Status>
>['filter'];
