import { createReducer } from '@reduxjs/toolkit';

import { ApiError, required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { CarListing, OrderSocketMessage, SavedMark } from '@/api/records';
import { carListing } from '@/api/records/car';
import { api, publicApi, type Unread } from '@/api/request';
import { errorToast, successToast } from '@/utils/toasts';

import { action, type Done, type Read } from './action';
import { newest } from './tasks';

interface CarsState {
  loading: boolean;
  cars: CarListing[];
  showList: boolean;
  searchCars: CarListing[];
  success: boolean;
  error: string | boolean | undefined;
  /** The open car; while another one loads, still the one before. */
  car: CarListing | null;
  /** What the card showed on which the user has opened a car: its page begins with that. */
  glimpse: CarListing | null;
  updateLoading: boolean;
  /** Event counter. */
  refreshCar: boolean;
  historyReportData: OrderSocketMessage | null;
}

const initialState: CarsState = {
  loading: false,
  cars: [],
  showList: false,
  searchCars: [],
  success: false,
  error: false,
  car: null,
  glimpse: null,
  updateLoading: false,
  refreshCar: false,
  historyReportData: null,
};

type CarChange = { operation?: number } & Record<string, unknown>;

export const getCarByIdRequest = action('GET_CAR_REQUEST', (id: string, cb?: Read) => ({ id, cb }));
export const getCarByIdResponse = action('GET_CAR_RESPONSE', (data: CarListing) => ({ data }));
export const getCarByIdFailed = action('GET_CAR_FAILED', (data?: unknown) => ({ data }));
export const updateCarByIdRequest = action(
  'UPDATE_CAR_REQUEST',
  (id: string, data: CarChange, cb?: Done, message?: string) => ({ id, data, cb, message }),
);
export const updateCarByIdResponse = action('UPDATE_CAR_RESPONSE', (data?: CarListing) => ({ data }));
export const updateCarByIdFailed = action('UPDATE_CAR_FAILED', (data?: unknown) => ({ data }));
export const getCarsRequest = action('GET_CARS_REQUEST');
export const getCarsResponse = action('GET_CARS_RESPONSE', (data: CarListing[]) => ({ data }));
export const searchCarRequest = action('SEARCH_CARS_REQUEST', (vin: string) => ({ vin }));
export const searchCarResponse = action('SEARCH_CARS_RESPONSE', (response: CarListing[]) => ({ response }));
export const searchCarFailed = action('SEARCH_CARS_FAILED', (error?: string) => ({ error }));
export const showList = action('SHOW_LIST');
export const hideList = action('HIDE_LIST');
/** Saved and removed marks name their car, since any list may send them while another car is open. */
export const addCurrentCarToWishlist = action(
  'ADD_CURRENT_CAR_WISHLIST',
  (data: SavedMark & { car_id: string }) => ({ data }),
);
export const removeCurrentCarToWishlist = action(
  'REMOVE_CURRENT_CAR_WISHLIST',
  (data: { car_id: string }) => ({
    data,
  }),
);
export const refreshCar = action('REFRESH_CAR', (data: OrderSocketMessage) => ({ data }));
export const clearCarHistoryData = action('CLEAR_HISTORY_DATA');
export const glimpseCar = action('GLIMPSE_CAR', (data: CarListing) => ({ data }));
export const clearCar = action('CLEAR_CAR');

const begun = (state: CarsState) => {
  state.loading = true;
  state.error = '';
};
const listShown = (shown: boolean) => (state: CarsState) => {
  state.loading = false;
  state.error = '';
  state.showList = shown;
};

export const cars = createReducer(initialState, (builder) =>
  builder
    .addCase(getCarByIdRequest, begun)
    .addCase(getCarByIdResponse, (state, { data }) => {
      state.loading = false;
      state.car = data;
      state.success = true;
    })
    .addCase(getCarByIdFailed, (state) => {
      state.loading = false;
      state.error = '';
      state.car = null;
    })
    .addCase(updateCarByIdRequest, (state) => {
      state.updateLoading = true;
      state.error = '';
    })
    .addCase(updateCarByIdResponse, (state) => {
      state.updateLoading = false;
      state.success = true;
    })
    .addCase(updateCarByIdFailed, (state) => {
      state.updateLoading = false;
      state.error = '';
      state.car = null;
    })
    .addCase(getCarsRequest, begun)
    .addCase(getCarsResponse, (state, { data }) => {
      state.loading = false;
      state.cars = data;
      state.success = true;
    })
    .addCase(searchCarRequest, (state, { vin }) => {
      const text = vin.toLowerCase();
      state.loading = true;
      state.searchCars = state.cars.filter((car) => car.vin?.toLowerCase().includes(text));
    })
    .addCase(searchCarResponse, (state, { response }) => {
      state.loading = false;
      state.cars = response;
      state.error = '';
    })
    .addCase(searchCarFailed, (state, { error }) => {
      state.loading = false;
      state.error = error;
    })
    .addCase(showList, listShown(true))
    .addCase(hideList, listShown(false))
    .addCase(addCurrentCarToWishlist, (state, { data }) => {
      if (state.car?.carId === data.car_id) state.car.wishlist = data;
    })
    .addCase(removeCurrentCarToWishlist, (state, { data }) => {
      if (state.car?.carId === data.car_id) state.car.wishlist = undefined;
    })
    .addCase(refreshCar, (state, { data }) => {
      state.refreshCar = !state.refreshCar;
      if (data.type === 'vehicleHistory') state.historyReportData = data;
    })
    .addCase(clearCarHistoryData, (state) => {
      state.historyReportData = null;
    })
    .addCase(glimpseCar, (state, { data }) => {
      state.glimpse = data;
    })
    .addCase(clearCar, (state) => {
      state.car = null;
    }),
);

/** On these the reading of a car's page has the last word, also where it says nothing. */
export const CAR_FIELDS = [
  'attributes,locationData,location,carId,price,vin,seller,photos,videos,equipments,conditions,badges,createdAt',
  'reportId,reportType,seller_id,additionalInfo,bidsEnabled,views,vehicle_type,fuel_type,thumbnail,auctionEvent',
  'bidsStartingTimeStamp,certifier,status,visible',
].join(',');

/** The listing with what the reply carries beside it. */
const withOwnEntries = ({ Item, wishlist, cart, offer, loan, seller }: Unread) =>
  required(carListing({ ...Item, wishlist, cart, offer, loan, sellerDetails: seller }));

newest(getCarByIdRequest, {
  run: async ({ id, cb }, { dispatch, getState, wait }) => {
    const { user } = getState().user;
    const query = { id, email: user?.email ?? '', fields: CAR_FIELDS };
    const reply = await wait((user ? api : publicApi).get('car', query));
    const car = withOwnEntries(reply);
    if (car.carId !== id) throw new ApiError('The answer is about another car');
    dispatch(getCarByIdResponse(car));
    cb?.();
  },
  failed: ({ cb }, { dispatch }, error) => {
    dispatch(getCarByIdFailed(error));
    cb?.(error);
  },
});

const changeTexts: Record<number, string> = {
  1: 'Car Details Updated',
  2: 'Options Updated',
  3: 'Announcements/Damages Updated',
  4: 'Repairs Updated',
  5: 'Price Updated',
  7: 'Status Updated',
  8: 'Images/Videos Updated',
};

newest(updateCarByIdRequest, {
  run: async ({ id, data, cb, message }, { dispatch, wait }) => {
    const { Item } = await wait(api.patch('car', data, { id }));
    dispatch(updateCarByIdResponse(carListing(Item)));
    successToast(message || (changeTexts[data.operation ?? 0] ?? 'Car Updated'));
    cb?.();
  },
  failed: ({ cb }, { dispatch }, error) => {
    dispatch(updateCarByIdFailed(error));
    errorToast("Couldn't Update Car");
    cb?.();
  },
});

newest(getCarsRequest, {
  run: async (_, { dispatch, wait }) => {
    dispatch(getCarsResponse(required(listOf(carListing)(await wait(publicApi.get('cars'))))));
  },
});
