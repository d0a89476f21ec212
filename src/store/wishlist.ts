import type { WishlistEntry } from '@/api/records';

import { addCurrentCarToWishlist, removeCurrentCarToWishlist } from './cars';
import { savedActions, savedReducer, savedTasks } from './savedList';
import { addSearchWishlistItem, removeSearchWishlistItem } from './search';
import { addServiceSearchWishlistItem, removeServiceSearchWishlistItem } from './servicesSearch';

const actions = savedActions('WISHLIST');
export const {
  addRequest: addToWishlistRequest,
  addResponse: addToWishlistResponse,
  addFailed: addToWishlistFailed,
  getRequest: getWishlistRequest,
  getResponse: getWishlistResponse,
  getFailed: getWishlistFailed,
  deleteRequest: deleteWishlistRequest,
  deleteResponse: deleteWishlistResponse,
  deleteFailed: deleteWishlistFailed,
  clear: clearWishlist,
} = actions;

export const wishlist = savedReducer(actions, {
  initial: { loading: false, failed: false, busy: [] as string[], wishlist: [] as WishlistEntry[] },
  entriesOf: (state) => state.wishlist,
  withEntries: (state, wishlist) => ({ ...state, wishlist }),
  whileGetting: 'empty',
});

savedTasks(actions, {
  path: 'wishlist',
  texts: {
    added: 'Added To Wishlist',
    removed: 'removed from wishlist',
    getFailed: "Couldn't Get Wishlist",
    addFailed: (type) => `${type} Couldn't Added To Wishlist`,
  },
  mark: {
    car: (mark) => [addSearchWishlistItem(mark), addCurrentCarToWishlist({ ...mark, car_id: mark.itemId })],
    service: (mark) => [addServiceSearchWishlistItem(mark)],
  },
  unmark: {
    car: (mark) => [
      removeSearchWishlistItem({ ...mark, car_id: mark.itemId }),
      removeCurrentCarToWishlist({ car_id: mark.itemId }),
    ],
    service: (mark) => [removeServiceSearchWishlistItem(mark)],
  },
});
