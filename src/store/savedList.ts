import type { UnknownAction } from '@reduxjs/toolkit';

import { getAuthToken } from '@/api/authToken';
import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import type { SavedMark, WishlistEntry } from '@/api/records';
import { savedEntry } from '@/api/records/saved';
import { api } from '@/api/request';
import { capitalize } from '@/utils/format';
import { errorToast, successToast } from '@/utils/toasts';

import { action, type Done } from './action';
import { every, newest, type TaskTools } from './tasks';

type ItemType = WishlistEntry['itemType'];
type NewItem = Pick<WishlistEntry, 'itemId' | 'itemType'>;
type KnownItem = Pick<WishlistEntry, 'id' | 'date' | 'itemId' | 'itemType'>;
type ItemMark = SavedMark & { itemId: string };

/** A list on view stays until the new one is here: for a user who has pulled it down, or without anybody noticing. */
type Renewal = 'asked' | 'quiet';

/** The wishlist and the cart are the same records, requests and slices under two names. */
export function savedActions(name: 'WISHLIST' | 'CART') {
  return {
    addRequest: action(`ADD_TO_${name}_REQUEST`, (data: NewItem, cb?: Done) => ({ data, cb })),
    addResponse: action(`ADD_TO_${name}_RESPONSE`, (response: WishlistEntry) => ({ response })),
    addFailed: action(`ADD_TO_${name}_FAILED`, (error?: unknown, itemId?: string) => ({ error, itemId })),
    getRequest: action(`GET_${name}_REQUEST`, (renewal?: Renewal) => ({ renewal })),
    getResponse: action(`GET_${name}_RESPONSE`, (response: WishlistEntry[]) => ({ response })),
    getFailed: action(`GET_${name}_FAILED`, (error?: unknown) => ({ error })),
    deleteRequest: action(`DELETE_${name}_REQUEST`, (data: KnownItem, cb?: Done) => ({ data, cb })),
    deleteResponse: action(`DELETE_${name}_RESPONSE`, (response: string, itemId?: string) => ({
      response,
      itemId,
    })),
    deleteFailed: action(`DELETE_${name}_FAILED`, (error?: unknown, itemId?: string) => ({ error, itemId })),
    clear: action(`CLEAR_${name}`),
  };
}
type SavedActions = ReturnType<typeof savedActions>;

interface Progress {
  loading: boolean;
  /** The last fetch brought no answer, so an empty list says nothing. */
  failed: boolean;
  /** The items that are being saved or removed right now. */
  busy: string[];
}

interface SavedSlice<State> {
  initial: State;
  entriesOf: (state: State) => WishlistEntry[];
  withEntries: (state: State, entries: WishlistEntry[]) => State;
  whileGetting: 'keep' | 'empty';
}

export const savedReducer =
  <State extends Progress>(
    actions: SavedActions,
    { initial, entriesOf, withEntries, whileGetting }: SavedSlice<State>,
  ) =>
  (state: State = initial, received: UnknownAction): State => {
    const { addRequest, addResponse, addFailed, getRequest, getResponse, getFailed } = actions;
    const { deleteRequest, deleteResponse, deleteFailed, clear } = actions;
    const without = (entryId: string) => entriesOf(state).filter(({ id }) => id !== entryId);
    const ended = (itemId?: string): Omit<Progress, 'failed'> => {
      const busy = state.busy.filter((id) => id !== itemId);
      return { busy, loading: busy.length > 0 };
    };

    if (getRequest.match(received)) {
      if (received.renewal === 'quiet') return state;
      const empties = whileGetting === 'empty' && !received.renewal;
      return { ...(empties ? withEntries(state, []) : state), loading: true, failed: false };
    }
    if (getResponse.match(received)) {
      return { ...withEntries(state, received.response), ...ended(), failed: false };
    }

    if (addRequest.match(received) || deleteRequest.match(received)) {
      return { ...state, loading: true, busy: [...state.busy, received.data.itemId] };
    }
    if (addResponse.match(received)) {
      const { response: entry } = received;
      return { ...withEntries(state, [...without(entry.id), entry]), ...ended(entry.itemId) };
    }
    if (deleteResponse.match(received)) {
      return { ...withEntries(state, without(received.response)), ...ended(received.itemId) };
    }
    if (addFailed.match(received) || deleteFailed.match(received)) {
      return { ...state, ...ended(received.itemId) };
    }
    if (getFailed.match(received)) return { ...state, ...ended(), failed: true };
    return clear.match(received) ? initial : state;
  };

interface TaskSettings {
  path: 'wishlist' | 'cart';
  texts: {
    added: string;
    removed: string;
    getFailed: string;
    addFailed: (type: string, error: unknown) => string;
  };
  /** The actions that show the item as saved, or as saved no more, wherever it is on view. */
  mark: Record<ItemType, (mark: ItemMark) => UnknownAction[]>;
  unmark: Record<ItemType, (mark: ItemMark) => UnknownAction[]>;
}

export function savedTasks(actions: SavedActions, { path, texts, mark, unmark }: TaskSettings) {
  const readList = async () => required(listOf(savedEntry)(await api.get(path)));

  const add = (data: NewItem) =>
    sendOnce(
      ['add', path, data],
      async () => {
        const reply = await api.post(path, data);
        return required(savedEntry({ ...data, ...reply }));
      },
      async () => (await readList()).find(({ itemId }) => itemId === data.itemId),
    );

  const remove = ({ id, date, itemId, itemType }: KnownItem) =>
    sendOnce<unknown>(
      ['remove', path, id],
      () => api.delete(path, { id, date, itemId, itemType }),
      async () => !(await readList()).some((entry) => entry.id === id),
    );

  /**
   * A change of the wishlist ends with a fresh one: the answer to a new entry lacks the car that the list shows, and a
   * request that failed may have reached the server all the same. The cart's list is shown nowhere.
   */
  const end = (cb: Done | undefined, dispatch: TaskTools['dispatch']) => {
    cb?.();
    if (path === 'wishlist') dispatch(actions.getRequest('quiet'));
  };

  every(actions.addRequest, {
    run: async ({ data, cb }, { dispatch, wait }) => {
      const entry = await wait(add(data));
      dispatch(actions.addResponse(entry));
      successToast(`${capitalize(data.itemType)} ${texts.added}`);
      const { itemId, date, id, user_email: email } = entry;
      mark[data.itemType]({ itemId, date, id, email }).forEach(dispatch);
      end(cb, dispatch);
    },
    failed: ({ data, cb }, { dispatch }, error) => {
      dispatch(actions.addFailed(error, data.itemId));
      errorToast(texts.addFailed(capitalize(data.itemType), error));
      end(cb, dispatch);
    },
  });

  newest(actions.getRequest, {
    run: async (_, { dispatch, wait }) => {
      const signedIn = await wait(getAuthToken());
      dispatch(actions.getResponse(signedIn ? await wait(readList()) : []));
    },
    failed: ({ renewal }, { dispatch }, error) => {
      dispatch(actions.getFailed(error));
      if (renewal !== 'quiet') errorToast(texts.getFailed);
    },
  });

  every(actions.deleteRequest, {
    run: async ({ data, cb }, { dispatch, wait }) => {
      const { id, date, itemId, itemType } = data;
      await wait(remove(data));
      dispatch(actions.deleteResponse(id, itemId));
      unmark[itemType]({ itemId, date, id }).forEach(dispatch);
      end(cb, dispatch);
      successToast(`${capitalize(itemType)} ${texts.removed}`);
    },
    failed: ({ data, cb }, { dispatch }, error) => {
      dispatch(actions.deleteFailed(error, data.itemId));
      errorToast("Couldn't Delete Item");
      end(cb, dispatch);
    },
  });
}
