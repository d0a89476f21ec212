import { errorToast } from '@/components/overlays/toasts';

import type { ActionCreator, Done } from './action';
import { newest } from './tasks';

/** What the car search and the service search do alike about term, filter and suggestions. */

interface Suggested<Hit> {
  loading: boolean;
  suggestions: Hit[];
  suggest_loading: boolean;
}

const ended = (state: Suggested<unknown>) => {
  state.loading = false;
  state.suggest_loading = false;
};

export const suggesting = {
  begun: (state: Suggested<unknown>) => {
    state.loading = true;
    state.suggest_loading = true;
  },
  done: <Hit>(state: Suggested<Hit>, { data }: { data: Hit[] }) => {
    state.suggestions = data;
    ended(state);
  },
  failed: ended,
  reset: (state: Suggested<unknown>) => {
    state.suggestions = [];
    state.loading = false;
  },
};

type Creator<Fields extends object> = ActionCreator<string, any[], Fields>;

interface SuggestionSteps<Query, Hit> {
  search: (query: Query) => Promise<{ hits: Hit[] }>;
  done: (hits: Hit[]) => { type: string };
  failed: (error: unknown) => { type: string };
}

export const suggests = <Query, Hit>(
  request: Creator<{ data: Query }>,
  { search, done, failed }: SuggestionSteps<Query, Hit>,
) =>
  newest(request, {
    run: async ({ data }, { dispatch, wait }) => {
      dispatch(done((await wait(search(data))).hits));
    },
    failed: (_, { dispatch }, error) => {
      dispatch(failed(error));
      errorToast('Something Went Wrong');
    },
  });

/** A request whose data needs no server: it is stored at once. */
export const stores = <Data>(
  request: Creator<{ data: Data; cb?: Done }>,
  stored: (data: Data) => { type: string },
) =>
  newest(request, {
    run: ({ data, cb }, { dispatch }) => {
      dispatch(stored(data));
      cb?.();
    },
  });

interface Paged<Query> {
  loading: boolean;
  loadingMore: boolean;
  failed: boolean;
  from: number;
  size?: number;
  query?: Query;
}

/** Whether there is a page to ask for: one after the last, or one that failed. */
export const isThereMore = (
  { failed, from, size = 0 }: Pick<Paged<unknown>, 'failed' | 'from' | 'size'>,
  total: number,
) => failed || from + size < total;

/** What to ask for the next page, or again for the one that failed; nothing while another is on its way. */
export function nextPage<Query extends object>(search: Paged<Query>, total: number) {
  const { loading, loadingMore, failed, from, size = 0, query } = search;
  if (loading || loadingMore || !query || !isThereMore(search, total)) return undefined;
  return { ...query, from: failed ? from : from + size };
}
