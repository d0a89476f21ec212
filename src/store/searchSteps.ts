import { errorToast } from '@/utils/toasts';

import type { ActionCreator, Done } from './action';
import { newest } from './tasks';

/** What the car search and the service search do alike. */

interface Page {
  from?: number;
  size?: number;
}

export interface Searching<Query extends Page> {
  /** A first page is on its way. */
  loading: boolean;
  /** A further page is on its way. */
  loadingMore: boolean;
  /** The last search failed: what `from` and `query` name isn't in the list. */
  failed: boolean;
  /** Offset of the last requested page. */
  from: number;
  size: number | undefined;
  /** The last search's body: further pages ask the same question. None before the first search. */
  query: Query | undefined;
}

export const searching = {
  begun: <Query extends Page>(state: Searching<Query>, { data }: { data: Query }) => {
    state.from = data.from ?? 0;
    state.loading = state.from === 0;
    state.loadingMore = state.from > 0;
    state.failed = false;
    state.size = data.size;
    state.query = data;
  },
  ended: (state: Pick<Searching<Page>, 'loading' | 'loadingMore'>) => {
    state.loading = false;
    state.loadingMore = false;
  },
  failed: (state: Pick<Searching<Page>, 'loading' | 'loadingMore' | 'failed'>) => {
    searching.ended(state);
    state.failed = true;
  },
};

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

interface SearchTask<Query, Answer> {
  search: (query: Query) => Promise<Answer>;
  done: (answer: Answer, query: Query) => { type: string };
  failed: (error: unknown) => { type: string };
}

/** A request that the server answers with hits, for a list or as suggestions. */
export const searches = <Query, Answer>(
  request: Creator<{ data: Query; cb?: Done }>,
  { search, done, failed }: SearchTask<Query, Answer>,
) =>
  newest(request, {
    run: async ({ data, cb }, { dispatch, wait }) => {
      dispatch(done(await wait(search(data)), data));
      cb?.();
    },
    failed: ({ cb }, { dispatch }, error) => {
      dispatch(failed(error));
      errorToast('Something Went Wrong');
      cb?.();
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

/** Whether there is a page to ask for: one after the last, or one that failed. */
export const isThereMore = (
  { failed, from, size = 0 }: Pick<Searching<Page>, 'failed' | 'from' | 'size'>,
  total: number,
) => failed || from + size < total;

/** What to ask for the next page, or again for the one that failed; nothing while another is on its way. */
export function nextPage<Query extends Page>(search: Searching<Query>, total: number) {
  const { loading, loadingMore, failed, from, size = 0, query } = search;
  if (loading || loadingMore || !query || !isThereMore(search, total)) return undefined;
  return { ...query, from: failed ? from : from + size };
}
