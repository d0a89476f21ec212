import { createReducer } from '@reduxjs/toolkit';

import { queryClient } from '@/api/queryClient';
import type { RegistrationReply } from '@/api/records';
import { api } from '@/api/request';
import { errorToast, successToast } from '@/utils/toasts';

import { action, type Done } from './action';
import { newest } from './tasks';

/** Flipped once per outside event; screens act on the change, the value means nothing. */
const counters = {
  refreshCustomer: false,
  refreshAccount: false,
  serviceSubscribed: false,
  dealerWalletAdded: false,
  dealerSubscribed: false,
  userSubscribed: false,
  uploadCarModal: false,
  servicePurchased: false,
  bookNowPayment: false,
  getMoreBidsPayment: false,
};

interface PaymentsState extends Record<keyof typeof counters, boolean> {
  loading: boolean;
  error: string | boolean | undefined;
  addLoading: boolean;
  /** Answer of a paid registration lookup. */
  rcDetails: RegistrationReply | null;
  /** Those that have come since: each takes its place once the one before has been shown. */
  nextRcDetails: RegistrationReply[];
}

const initialState: PaymentsState = {
  ...counters,
  loading: false,
  error: false,
  addLoading: false,
  rcDetails: null,
  nextRcDetails: [],
};

export const getUserPaymentCustomerAction = action('GET_PAYMENTS_CUSTOMER');
export const getUserPaymentsAccountAction = action('GET_PAYMENTS_ACCOUNT');
export const serviceSubscribedAction = action('SERVICE_SUBSCRIBED');
export const addedDealerWalletAction = action('ADDED_DEALER_WALLET');
export const dealerSubscribedAction = action('DEALER_SUBSCRIBED');
export const userSubscribedAction = action('USER_SUBSCRIBED');
export const updateCarModalAction = action('CAR_UPLOAD_MODAL');
export const updateServiceBuyAction = action('SERVICE_BUY');
export const updateBookNowAction = action('BOOK_NOW');
export const clearBookNowAction = action('CLEAR_BOOK_NOW');
export const getMoreBidsAction = action('GET_MORE_BIDS');
export const getRcDetailsAction = action('RC_DETAILS', (data: RegistrationReply | null) => ({ data }));
export const clearRcDetailsAction = action('CLEAR_RC_DETAILS');
export const getPaymentBanksRequest = action('GET_PAYMENT_BANK_ACCOUNTS_REQUEST', (cb?: Done) => ({ cb }));
export const getPaymentBanksResponse = action('GET_PAYMENT_BANK_ACCOUNTS_RESPONSE');
export const getPaymentBanksFailed = action('GET_PAYMENT_BANK_ACCOUNTS_FAILED');
export const addPaymentBankRequest = action(
  'ADD_PAYMENT_BANK_ACCOUNT_REQUEST',
  (data: object, cb?: Done) => ({
    data,
    cb,
  }),
);
export const addPaymentBankResponse = action('ADD_PAYMENT_BANK_ACCOUNT_RESPONSE');
export const addPaymentBankFailed = action('ADD_PAYMENT_BANK_ACCOUNT_FAILED');
export const deletePaymentBankRequest = action(
  'DELETE_PAYMENT_BANK_ACCOUNT_REQUEST',
  (id: string, cb?: Done) => ({
    id,
    cb,
  }),
);
export const deletePaymentBankResponse = action('DELETE_PAYMENT_BANK_ACCOUNT_RESPONSE');
export const deletePaymentBankFailed = action('DELETE_PAYMENT_BANK_ACCOUNT_FAILED');

const flip = (counter: keyof typeof counters) => (state: PaymentsState) => {
  state[counter] = !state[counter];
};
const changing = (state: PaymentsState) => {
  state.addLoading = true;
  state.error = '';
};
const changeFailed = (state: PaymentsState) => {
  state.addLoading = false;
  state.error = undefined;
};

export const payments = createReducer(initialState, (builder) =>
  builder
    .addCase(getUserPaymentCustomerAction, flip('refreshCustomer'))
    .addCase(getUserPaymentsAccountAction, flip('refreshAccount'))
    .addCase(serviceSubscribedAction, flip('serviceSubscribed'))
    .addCase(addedDealerWalletAction, flip('dealerWalletAdded'))
    .addCase(dealerSubscribedAction, flip('dealerSubscribed'))
    .addCase(userSubscribedAction, flip('userSubscribed'))
    .addCase(updateCarModalAction, flip('uploadCarModal'))
    .addCase(updateServiceBuyAction, flip('servicePurchased'))
    .addCase(updateBookNowAction, flip('bookNowPayment'))
    .addCase(clearBookNowAction, (state) => {
      state.bookNowPayment = false;
    })
    .addCase(getMoreBidsAction, flip('getMoreBidsPayment'))
    .addCase(getRcDetailsAction, (state, { data }) => {
      if (data && state.rcDetails) state.nextRcDetails.push(data);
      else state.rcDetails = data;
    })
    .addCase(clearRcDetailsAction, (state) => {
      state.rcDetails = state.nextRcDetails.shift() ?? null;
    })
    .addCase(getPaymentBanksRequest, (state) => {
      state.loading = true;
      state.error = '';
    })
    .addCase(getPaymentBanksResponse, (state) => {
      state.loading = false;
    })
    .addCase(getPaymentBanksFailed, (state) => {
      state.loading = false;
      state.error = undefined;
    })
    .addCase(addPaymentBankRequest, changing)
    .addCase(addPaymentBankResponse, (state) => {
      state.addLoading = false;
    })
    .addCase(addPaymentBankFailed, changeFailed)
    .addCase(deletePaymentBankRequest, changing)
    .addCase(deletePaymentBankResponse, (state) => {
      state.addLoading = false;
    })
    .addCase(deletePaymentBankFailed, changeFailed),
);

/** The accounts themselves are kept by `useVirtualAccounts` alone; the requests here renew what is on view. */
export const accountsKey = ['virtualAccounts'];

const ACCOUNTS_FAILED = "Couldn't get bank accounts";

newest(getPaymentBanksRequest, {
  run: async ({ cb }, { dispatch, wait }) => {
    await wait(queryClient.refetchQueries({ queryKey: accountsKey }, { throwOnError: true }));
    dispatch(getPaymentBanksResponse());
    cb?.();
  },
  failed: ({ cb }, { dispatch }) => {
    errorToast(ACCOUNTS_FAILED);
    dispatch(getPaymentBanksFailed());
    cb?.();
  },
});

newest(addPaymentBankRequest, {
  run: async ({ data, cb }, { dispatch, wait }) => {
    await wait(api.post('payments/account', data));
    dispatch(addPaymentBankResponse());
    dispatch(getPaymentBanksRequest());
    cb?.();
  },
  failed: ({ cb }, { dispatch }) => {
    errorToast(ACCOUNTS_FAILED);
    dispatch(addPaymentBankFailed());
    dispatch(getPaymentBanksFailed());
    cb?.();
  },
});

newest(deletePaymentBankRequest, {
  run: async ({ id, cb }, { dispatch, wait }) => {
    await wait(api.delete('payments/account', { id }));
    dispatch(deletePaymentBankResponse());
    dispatch(getPaymentBanksRequest());
    successToast('Account deleted');
    cb?.();
  },
  failed: ({ cb }, { dispatch }) => {
    errorToast("Couldn't delete account");
    dispatch(deletePaymentBankFailed());
    cb?.();
  },
});
