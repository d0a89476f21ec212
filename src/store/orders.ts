import { createReducer } from '@reduxjs/toolkit';

import { getAuthToken } from '@/api/authToken';
import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { OrderSocketMessage, OrderSummary } from '@/api/records';
import { orderSummary } from '@/api/records/purchase';
import { api } from '@/api/request';
import { serverTime } from '@/utils/clock';
import { errorToast } from '@/utils/toasts';

import { action } from './action';
import { newest } from './tasks';

interface OrderList {
  /** None before the first answer. */
  rows?: OrderSummary[];
  loading: boolean;
  /** The last request brought no answer. */
  failed: boolean;
}

interface OrdersState {
  orders: OrderList;
  serviceOrders: OrderList;
  /** Event counters. */
  refreshOrder: boolean;
  refreshAllOrders: boolean;
  orderNotificationDetails: OrderSocketMessage | null;
}

const initialState: OrdersState = {
  orders: { loading: false, failed: false },
  serviceOrders: { loading: false, failed: false },
  refreshOrder: false,
  refreshAllOrders: false,
  orderNotificationDetails: null,
};

/** A quiet request renews a list on view: nothing shows that it runs or fails. */
const request = (quiet = false) => ({ quiet });
const response = (rows: OrderSummary[]) => ({ response: rows });
const failure = (error?: unknown) => ({ error });

export const getUserOrdersRequest = action('GET_USER_ORDERS_REQUEST', request);
export const getUserOrdersResponse = action('GET_USER_ORDERS_RESPONSE', response);
export const getUserOrdersFailed = action('GET_USER_ORDERS_FAILED', failure);
export const getUserServiceOrdersRequest = action('GET_USER_SERVICE_ORDERS_REQUEST', request);
export const getUserServiceOrdersResponse = action('GET_USER_SERVICE_ORDERS_RESPONSE', response);
export const getUserServiceOrdersFailed = action('GET_USER_SERVICE_ORDERS_FAILED', failure);
export const refreshOrderAction = action('REFRESH_ORDERS');
export const refreshAllOrdersAction = action('REFRESH_ALL_ORDERS');
export const setOrderNotificationAction = action(
  'SET_ORDER_NOTIFICATION_DATA',
  (data: OrderSocketMessage) => ({
    data,
  }),
);
export const clearOrderNotificationAction = action('CLEAR_ORDER_NOTIFICATION_DATA');

const begun = (list: OrderList, { quiet }: ReturnType<typeof request>) => {
  list.loading ||= !quiet;
};
const received = (list: OrderList, { response: rows }: ReturnType<typeof response>) => {
  Object.assign(list, { rows, loading: false, failed: false });
};
const ended = (list: OrderList) => {
  Object.assign(list, { loading: false, failed: true });
};

export const orders = createReducer(initialState, (builder) =>
  builder
    .addCase(getUserOrdersRequest, (state, asked) => begun(state.orders, asked))
    .addCase(getUserOrdersResponse, (state, answer) => received(state.orders, answer))
    .addCase(getUserOrdersFailed, (state) => ended(state.orders))
    .addCase(getUserServiceOrdersRequest, (state, asked) => begun(state.serviceOrders, asked))
    .addCase(getUserServiceOrdersResponse, (state, answer) => received(state.serviceOrders, answer))
    .addCase(getUserServiceOrdersFailed, (state) => ended(state.serviceOrders))
    .addCase(refreshOrderAction, (state) => {
      state.refreshOrder = !state.refreshOrder;
    })
    .addCase(refreshAllOrdersAction, (state) => {
      state.refreshAllOrders = !state.refreshAllOrders;
    })
    .addCase(setOrderNotificationAction, (state, { data }) => {
      state.orderNotificationDetails = data;
    })
    .addCase(clearOrderNotificationAction, (state) => {
      state.orderNotificationDetails = null;
    }),
);

function fetchOrders(
  asked: typeof getUserOrdersRequest | typeof getUserServiceOrdersRequest,
  path: string,
  answered: typeof getUserOrdersResponse | typeof getUserServiceOrdersResponse,
  failed: typeof getUserOrdersFailed | typeof getUserServiceOrdersFailed,
) {
  newest(asked, {
    run: async (_, { dispatch, wait }) => {
      const signedIn = await wait(getAuthToken());
      const list = signedIn ? await wait(api.get(path, { date: serverTime() })) : [];
      dispatch(answered(required(listOf(orderSummary)(list))));
    },
    failed: ({ quiet }, { dispatch }, error) => {
      dispatch(failed(error));
      if (!quiet) errorToast("Couldn't get orders");
    },
  });
}

fetchOrders(getUserOrdersRequest, 'buy/user', getUserOrdersResponse, getUserOrdersFailed);
fetchOrders(
  getUserServiceOrdersRequest,
  'service/orders/user',
  getUserServiceOrdersResponse,
  getUserServiceOrdersFailed,
);
