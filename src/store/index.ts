import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { setSender } from '@/api/lostAnswer';

import { logOut } from './action';
import { address } from './address';
import { cars } from './cars';
import { cart } from './cart';
import { notification } from './notification';
import { offer } from './offer';
import { orders } from './orders';
import { payments } from './payments';
import { purchases } from './purchases';
import { reportSlices } from './reports';
import { search } from './search';
import { seller } from './seller';
import { service } from './service';
import { servicesSearch } from './servicesSearch';
import { subscriptions } from './subscriptions';
import { taskRunner } from './tasks';
import { ui } from './ui';
import { user } from './user';
import { wishlist } from './wishlist';

const slices = combineReducers({
  user,
  cars,
  cart,
  wishlist,
  orders,
  address,
  seller,
  ...reportSlices,
  search,
  servicesSearch,
  service,
  ui,
  offer,
  payments,
  purchases,
  notification,
  subscriptions,
});

export type StoreState = ReturnType<typeof slices>;

export const rootReducer = (state: StoreState | undefined, received: UnknownAction): StoreState =>
  slices(logOut.match(received) ? undefined : state, received);

export const store = configureStore({
  reducer: rootReducer,
  // Actions carry callbacks, so they can't be checked for being plain data.
  middleware: (defaults) =>
    defaults({ serializableCheck: false, immutableCheck: false, actionCreatorCheck: false }).prepend(
      taskRunner.middleware,
    ),
});

// The sign-in that follows on one that has ended may be somebody else's, before their record tells.
setSender(() => {
  const { user, ended, loading, failed } = store.getState().user;
  return (!(ended && (loading || failed)) && user?.userId) || '';
});

export const useStore = useSelector.withTypes<StoreState>();
export const useStoreDispatch = useDispatch.withTypes<typeof store.dispatch>();
