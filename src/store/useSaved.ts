import type { SavedMark, WishlistEntry } from '@/api/records';
import { errorToast } from '@/utils/toasts';

import type { Done } from './action';
import { addToCartRequest, deleteCartRequest } from './cart';
import { store, useStore, type StoreState } from './index';
import { isSignedOut } from './user';
import { addToWishlistRequest, deleteWishlistRequest } from './wishlist';

const lists = {
  wishlist: {
    add: addToWishlistRequest,
    remove: deleteWishlistRequest,
    read: ({ wishlist }: StoreState) => ({ entries: wishlist.wishlist, busy: wishlist.busy }),
  },
  cart: {
    add: addToCartRequest,
    remove: deleteCartRequest,
    read: ({ cart }: StoreState) => ({ entries: cart.cart, busy: cart.busy }),
  },
};

interface Options {
  list?: keyof typeof lists;
  itemType?: WishlistEntry['itemType'];
  /** The user's own entry as the item's record tells it, where the list itself may not have been loaded. */
  mark?: SavedMark | null;
}

/** Whether a car or service is on the user's wishlist or in the cart, and the press that puts it there or takes it off. */
export function useSaved(itemId: string, { list = 'wishlist', itemType = 'car', mark }: Options = {}) {
  const { add, remove, read } = lists[list];
  const entryIn = (state: StoreState) => mark ?? read(state).entries.find((entry) => entry.itemId === itemId);
  const isBusyIn = (state: StoreState) => read(state).busy.includes(itemId);

  /** Returns which request it has sent; none when signed out or while this item's last request runs. */
  function toggle(done?: Done) {
    // Two presses can come before the heart is drawn again, so only the store knows how things stand.
    const state = store.getState();
    if (isSignedOut(state)) {
      errorToast('Login Required!');
      return undefined;
    }
    if (isBusyIn(state)) return undefined;
    const entry = entryIn(state);
    if (!entry) {
      store.dispatch(add({ itemId, itemType }, done));
      return 'add';
    }
    store.dispatch(remove({ id: entry.id, date: entry.date, itemId, itemType }, done));
    return 'remove';
  }

  return { saved: useStore((state) => Boolean(entryIn(state))), busy: useStore(isBusyIn), toggle };
}
