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

interface CartState {
  loading: boolean;
  cart: WishlistEntry[];
}

export const cart = savedReducer<CartState>(
  actions,
  (loading, entries) => ({ loading, cart: entries }),
  (state) => state.cart,
  'keep',
);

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
