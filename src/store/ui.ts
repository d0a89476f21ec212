import { createReducer } from '@reduxjs/toolkit';

import type { BuyResume, OrderSocketMessage } from '@/api/records';
import { checkoutRecord } from '@/api/records/checkout';
import { api } from '@/api/request';

import { action } from './action';
import { newest } from './tasks';

interface UiState {
  /** The current screen is one on which the resume-purchase card may show. */
  showResumeSheet: boolean;
  resumeData: BuyResume | null;
  /** While true, the tab bar is hidden. */
  showBottomTabs: boolean;
  rightDrawerOpen: boolean;
  toggleSoryBy: boolean;
  /** Event counter: an auction-event entry payment was reported. */
  closePhonepayPopup: boolean;
  closeTestDrivePopup: OrderSocketMessage | null;
}

const initialState: UiState = {
  showResumeSheet: false,
  resumeData: null,
  showBottomTabs: false,
  rightDrawerOpen: false,
  toggleSoryBy: false,
  closePhonepayPopup: false,
  closeTestDrivePopup: null,
};

export const toggleResumeSheet = action('TOGGLE_RESUME_BUY_SHEET', (value: boolean) => ({ value }));
export const getResumeBuyRequest = action('GET_RESUME_BUY_SHEET_REQUEST');
export const getResumeBuyResponse = action('GET_RESUME_BUY_SHEET_RESPONSE', (data: BuyResume | null) => ({
  data,
}));
export const toggleBottomTabs = action('TOGGLE_BOTTOM_TABS', (value: boolean) => ({ value }));
/** Flips the notification drawer, or sets it. */
export const toggleRightDrawer = action('TOGGLE_RIGHT_DRAWER', (open?: boolean) => ({ open }));
export const toggleSortBy = action('TOGGLE_SORT_BY');
export const toggleAuctionEvent = action('EVENT_JOIN');
export const toggleTestDriveModal = action('TEST_DRIVE', (data: OrderSocketMessage) => ({ data }));
export const clearTestDriveData = action('CLEAR_TEST_DRIVE');

export const ui = createReducer(initialState, (builder) =>
  builder
    .addCase(toggleResumeSheet, (state, { value }) => {
      state.showResumeSheet = value;
    })
    .addCase(getResumeBuyResponse, (state, { data }) => {
      state.resumeData = data;
    })
    .addCase(toggleBottomTabs, (state, { value }) => {
      state.showBottomTabs = value;
    })
    .addCase(toggleRightDrawer, (state, { open = !state.rightDrawerOpen }) => {
      state.rightDrawerOpen = open;
    })
    .addCase(toggleSortBy, (state) => {
      state.toggleSoryBy = !state.toggleSoryBy;
    })
    .addCase(toggleAuctionEvent, (state) => {
      state.closePhonepayPopup = !state.closePhonepayPopup;
    })
    .addCase(toggleTestDriveModal, (state, { data }) => {
      state.closeTestDrivePopup = data;
    })
    .addCase(clearTestDriveData, (state) => {
      state.closeTestDrivePopup = null;
    }),
);

newest(getResumeBuyRequest, {
  run: async (_, { dispatch, wait }) => {
    const { Item } = await wait(api.get('buy/resume', { method: 'latest' }));
    dispatch(getResumeBuyResponse(checkoutRecord(Item) ?? null));
  },
  failed: (_, { dispatch }) => dispatch(getResumeBuyResponse(null)),
});
