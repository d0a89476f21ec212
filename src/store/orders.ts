import { createReducer } from '@reduxjs/toolkit';

import { getAuthToken } from '@/api/authToken';
import { requiredList } from '@/api/errors';
import type { OrderSummary, RegistrationReply, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { errorToast } from '@/components/overlays/toasts';

import { action, type ActionCreator } from './action';
import { newest } from './tasks';

/** What the server reports over the order-event socket. */
export interface OrderSocketMessage {
  type?: string;
  status?: string;
  success?: boolean;
  message?: string;
  paymentError?: unknown;
  user?: Partial<UserAccount>;
  badge?: string;
  certifier?: string;
  rcData?: RegistrationReply;
  /** The car of a paid plan, where the app has found out by itself. */
  carId?: string;
  id?: string;
  orderId?: string;
  date?: string | number;
}

interface OrdersState {
  /** One flag for both lists. */
  loading: boolean;
  orders: OrderSummary[];
  serviceOrders: OrderSummary[];
  /** Event counters. */
  refreshOrder: boolean;
  refreshAllOrders: boolean;
  orderNotificationDetails: OrderSocketMessage | null;
}

const initialState: OrdersState = {
  loading: false,
  orders: [],
  serviceOrders: [],
  refreshOrder: false,
  refreshAllOrders: false,
  orderNotificationDetails: null,
};

export const getUserOrdersRequest = action('GET_USER_ORDERS_REQUEST');
export const getUserOrdersResponse = action('GET_USER_ORDERS_RESPONSE', (response: OrderSummary[]) => ({
  response,
}));
export const getUserOrdersFailed = action('GET_USER_ORDERS_FAILED', (error?: unknown) => ({ error }));
export const getUserServiceOrdersRequest = action('GET_USER_SERVICE_ORDERS_REQUEST');
export const getUserServiceOrdersResponse = action(
  'GET_USER_SERVICE_ORDERS_RESPONSE',
  (response: OrderSummary[]) => ({ response }),
);
export const getUserServiceOrdersFailed = action('GET_USER_SERVICE_ORDERS_FAILED', (error?: unknown) => ({
  error,
}));
export const refreshOrderAction = action('REFRESH_ORDERS');
export const refreshAllOrdersAction = action('REFRESH_ALL_ORDERS');
export const setOrderNotificationAction = action(
  'SET_ORDER_NOTIFICATION_DATA',
  (data: OrderSocketMessage) => ({
    data,
  }),
);
export const clearOrderNotificationAction = action('CLEAR_ORDER_NOTIFICATION_DATA');

const running = (state: OrdersState) => {
  state.loading = true;
};
const ended = (state: OrdersState) => {
  state.loading = false;
};

export const orders = createReducer(initialState, (builder) =>
  builder
    .addCase(getUserOrdersRequest, running)
    .addCase(getUserOrdersResponse, (state, { response }) => {
      state.loading = false;
      state.orders = response;
    })
    .addCase(getUserOrdersFailed, ended)
    .addCase(getUserServiceOrdersRequest, running)
    .addCase(getUserServiceOrdersResponse, (state, { response }) => {
      state.loading = false;
      state.serviceOrders = response;
    })
    .addCase(getUserServiceOrdersFailed, ended)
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
  request: ActionCreator<string, [], object>,
  path: string,
  response: typeof getUserOrdersResponse | typeof getUserServiceOrdersResponse,
  failed: typeof getUserOrdersFailed | typeof getUserServiceOrdersFailed,
) {
  newest(request, {
    run: async (_, { dispatch, wait }) => {
      const signedIn = await wait(getAuthToken());
      const list = signedIn ? await wait(api.get<OrderSummary[]>(path, { date: Date.now() })) : [];
      dispatch(response(requiredList(list)));
    },
    failed: (_, { dispatch }, error) => {
      dispatch(failed(error));
      errorToast("Couldn't get orders");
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
