import { logEvent, ScreenNames } from '@/shell/analytics';
import { store } from '@/store';
import { getWishlistRequest } from '@/store/wishlist';

/** Fetches what the user has saved; a list on view stays until the new one is here when it was `asked` for. */
export function loadWishlist(renewal?: 'asked') {
  if (!store.getState().user.user) return;
  logEvent('get_wishlist_mobile', ScreenNames.BUYER_WISHLIST);
  store.dispatch(getWishlistRequest(renewal));
}
