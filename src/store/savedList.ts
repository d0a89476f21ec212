import type { UnknownAction } from '@reduxjs/toolkit';

import { getAuthToken } from '@/api/authToken';
import { requiredList } from '@/api/errors';
import type { SavedMark, WishlistEntry } from '@/api/records';
import { api } from '@/api/request';
import { errorToast, successToast } from '@/components/toasts';
import { capitalize } from '@/utils/format';

import { action, type Done } from './action';
import { every, newest } from './tasks';

type ItemType = WishlistEntry['itemType'];
type NewItem = Pick<WishlistEntry, 'itemId' | 'itemType'>;
type KnownItem = Pick<WishlistEntry, 'id' | 'date' | 'itemId' | 'itemType'>;
export type ItemMark = SavedMark & { itemId: string };

/** The wishlist and the cart are the same records, requests and slices under two names. */
export function savedActions(name: 'WISHLIST' | 'CART') {
  return {
    addRequest: action(`ADD_TO_${name}_REQUEST`, (data: NewItem, cb?: Done) => ({ data, cb })),
    addResponse: action(`ADD_TO_${name}_RESPONSE`, (response: WishlistEntry) => ({ response })),
    addFailed: action(`ADD_TO_${name}_FAILED`, (error?: unknown) => ({ error })),
    getRequest: action(`GET_${name}_REQUEST`),
    getResponse: action(`GET_${name}_RESPONSE`, (response: WishlistEntry[]) => ({ response })),
    getFailed: action(`GET_${name}_FAILED`, (error?: unknown) => ({ error })),
    deleteRequest: action(`DELETE_${name}_REQUEST`, (data: KnownItem, cb?: Done) => ({ data, cb })),
    deleteResponse: action(`DELETE_${name}_RESPONSE`, (response: string) => ({ response })),
    deleteFailed: action(`DELETE_${name}_FAILED`, (error?: unknown) => ({ error })),
    clear: action(`CLEAR_${name}`),
  };
}
type SavedActions = ReturnType<typeof savedActions>;

export const savedReducer =
  <State extends { loading: boolean }>(
    actions: SavedActions,
    make: (loading: boolean, entries: WishlistEntry[]) => State,
    entriesOf: (state: State) => WishlistEntry[],
    whileGetting: 'keep' | 'empty',
  ) =>
  (state: State = make(false, []), received: UnknownAction): State => {
    const { addRequest, addResponse, addFailed, getRequest, getResponse, getFailed } = actions;
    if (whileGetting === 'empty' && getRequest.match(received)) return make(true, []);
    if ([addRequest, getRequest, actions.deleteRequest].some(({ match }) => match(received))) {
      return { ...state, loading: true };
    }
    if ([addFailed, getFailed, actions.deleteFailed].some(({ match }) => match(received))) {
      return { ...state, loading: false };
    }
    if (addResponse.match(received)) return make(false, [...entriesOf(state), received.response]);
    if (getResponse.match(received)) return make(false, received.response);
    if (actions.deleteResponse.match(received)) {
      return make(
        false,
        entriesOf(state).filter(({ id }) => id !== received.response),
      );
    }
    return actions.clear.match(received) ? make(false, []) : state;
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
  every(actions.addRequest, {
    run: async ({ data, cb }, { dispatch, wait }) => {
      const entry = await wait(api.post<WishlistEntry>(path, data));
      dispatch(actions.addResponse(entry));
      successToast(`${capitalize(data.itemType)} ${texts.added}`);
      const { itemId, date, id, user_email: email } = entry;
      mark[data.itemType]({ itemId, date, id, email }).forEach(dispatch);
      cb?.();
    },
    failed: ({ data, cb }, { dispatch }, error) => {
      dispatch(actions.addFailed(error));
      errorToast(texts.addFailed(capitalize(data.itemType), error));
      cb?.();
    },
  });

  newest(actions.getRequest, {
    run: async (_, { dispatch, wait }) => {
      const signedIn = await wait(getAuthToken());
      dispatch(actions.getResponse(signedIn ? requiredList(await wait(api.get<WishlistEntry[]>(path))) : []));
    },
    failed: (_, { dispatch }, error) => {
      dispatch(actions.getFailed(error));
      errorToast(texts.getFailed);
    },
  });

  every(actions.deleteRequest, {
    run: async ({ data, cb }, { dispatch, wait }) => {
      const { id, date, itemId, itemType } = data;
      dispatch(actions.deleteResponse(await wait(api.delete<string>(path, { id, date, itemId, itemType }))));
      unmark[itemType]({ itemId, date, id }).forEach(dispatch);
      cb?.();
      successToast(`${capitalize(itemType)} ${texts.removed}`);
    },
    failed: ({ cb }, { dispatch }, error) => {
      dispatch(actions.deleteFailed(error));
      errorToast("Couldn't Delete Item");
      cb?.();
    },
  });
}
