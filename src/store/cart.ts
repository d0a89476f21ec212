import { errorText } from '@/api/errors';
import type { WishlistEntry } from '@/api/records';

import { savedActions, savedReducer, savedTasks } from './savedList';
import { addSearchCartItem, removeSearchCartItem } from './search';
import { addServiceSearchCartItem, removeServiceSearchCartItem } from './servicesSearch';

const actions = savedActions('CART');
export const {
  addRequest: addToCartRequest,
  addResponse: addToCartResponse,
  addFailed: addToCartFailed,
  getRequest: getCartRequest,
  getResponse: getCartResponse,
  getFailed: getCartFailed,
  deleteRequest: deleteCartRequest,
  deleteResponse: deleteCartResponse,
  deleteFailed: deleteCartFailed,
  clear: clearCart,
} = actions;

export const cart = savedReducer(actions, {
  initial: { loading: false, failed: false, busy: [] as string[], cart: [] as WishlistEntry[] },
  entriesOf: (state) => state.cart,
  withEntries: (state, cart) => ({ ...state, cart }),
  whileGetting: 'keep',
});

savedTasks(actions, {
  path: 'cart',
  texts: {
    added: 'Added To cart',
    removed: 'removed from cart',
    getFailed: "Couldn't Get cart",
    addFailed: (_, error) => errorText(error, 'Message'),
  },
  mark: { car: (mark) => [addSearchCartItem(mark)], service: (mark) => [addServiceSearchCartItem(mark)] },
  unmark: {
    car: (mark) => [removeSearchCartItem({ ...mark, car_id: mark.itemId })],
    service: (mark) => [removeServiceSearchCartItem(mark)],
  },
});
