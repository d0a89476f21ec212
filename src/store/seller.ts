import { createReducer } from '@reduxjs/toolkit';

import { errorText, required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { CarListing, SellerProfile } from '@/api/records';
import { profile } from '@/api/records/account';
import { carListing } from '@/api/records/car';
import { api, publicApi } from '@/api/request';
import { errorToast, successToast } from '@/utils/toasts';

import { action, type Done } from './action';
import { newest } from './tasks';

interface SellerState {
  /** True from the start: the first list of cars is awaited, not empty. */
  loading: boolean;
  seller: SellerProfile | null;
  cars: CarListing[];
  car: CarListing | null;
  error?: string;
}

const initialState: SellerState = { loading: true, seller: null, cars: [], car: null };

type Answer<Item> = { Item: Item };
const answered = <Reply>(response: Reply) => ({ response });
const withError = (error?: string) => ({ error });

export const getSellerRequest = action('GET_SELLER_REQUEST', (id: string) => ({ id }));
export const getSellerResponse = action('GET_SELLER_RESPONSE', answered<Answer<SellerProfile>>);
export const getSellerFailed = action('GET_SELLER_FAILED', withError);
export const getSellerCarsRequest = action('GET_SELLER_CARS_REQUEST', (id: string | number, cb?: Done) => ({
  id,
  cb,
}));
export const getSellerCarsResponse = action('GET_SELLER_CARS_RESPONSE', answered<CarListing[]>);
export const getSellerCarsFailed = action('GET_SELLER_CARS_FAILED', withError);
export const getSellerCarRequest = action('GET_SELLER_CAR_REQUEST', (id: string) => ({ id }));
export const getSellerCarResponse = action('GET_SELLER_CAR_RESPONSE', answered<CarListing>);
export const getSellerCarFailed = action('GET_SELLER_CAR_FAILED', withError);
export const addSellerCarRequest = action('ADD_SELLER_CAR_REQUEST', (id: unknown) => ({ id }));
export const addSellerCarResponse = action('ADD_SELLER_CAR_RESPONSE', answered<Answer<CarListing>>);
export const addSellerCarFailed = action('ADD_SELLER_CAR_FAILED', withError);
export const addSellerCarsRequest = action('ADD_SELLER_CARS_REQUEST', (data: unknown) => ({ data }));
export const addSellerCarsResponse = action('ADD_SELLER_CARS_RESPONSE', answered<Answer<CarListing[]>>);
export const addSellerCarsFailed = action('ADD_SELLER_CARS_FAILED', withError);
export const searchSellerCarsRequest = action('SEARCH_SELLER_CARS_REQUEST', (vin: string) => ({ vin }));
export const searchSellerCarsResponse = action('SEARCH_SELLER_CARS_RESPONSE', answered<CarListing[]>);
export const searchSellerCarsFailed = action('SEARCH_SELLER_CARS_FAILED', withError);
export const updateSellerCarRequest = action(
  'UPDATE_SELLER_CAR_REQUEST',
  (carId: string, data: Partial<CarListing>) => ({ carId, data }),
);
export const updateSellerCarResponse = action(
  'UPDATE_SELLER_CAR_RESPONSE',
  (carId: string, response: Partial<CarListing>) => ({ carId, response }),
);
export const updateSellerCarFailed = action('UPDATE_SELLER_CAR_FAILED', withError);
export const deleteSellerCarRequest = action('DELETE_SELLER_CAR_REQUEST', (carId: string, cb?: Done) => ({
  carId,
  cb,
}));
export const deleteSellerCarResponse = action('DELETE_SELLER_CAR_RESPONSE', answered<string>);
export const deleteSellerCarFailed = action('DELETE_SELLER_CAR_FAILED', withError);
export const clearSeller = action('CLEAR_SELLER');

const begun = (state: SellerState) => {
  state.seller = null;
  state.loading = true;
};
const failed = (state: SellerState, { error }: { error?: string }) => {
  state.loading = false;
  state.error = error;
};
const changeFailed = (state: SellerState, { error }: { error?: string }) => {
  state.error = error;
};
const withCars = (state: SellerState, cars: CarListing[]) => ({ ...state, loading: false, error: '', cars });

export const seller = createReducer(initialState, (builder) =>
  builder
    .addCase(getSellerRequest, begun)
    .addCase(getSellerResponse, (state, { response }) => ({
      ...state,
      loading: false,
      error: '',
      seller: response.Item,
    }))
    .addCase(getSellerFailed, failed)
    .addCase(getSellerCarsRequest, begun)
    .addCase(getSellerCarsResponse, (state, { response }) => withCars(state, response))
    .addCase(getSellerCarsFailed, failed)
    .addCase(getSellerCarRequest, begun)
    .addCase(getSellerCarResponse, (state, { response }) => ({
      ...state,
      loading: false,
      error: '',
      car: response,
    }))
    .addCase(getSellerCarFailed, failed)
    .addCase(addSellerCarRequest, begun)
    .addCase(addSellerCarResponse, (state, { response }) => withCars(state, [...state.cars, response.Item]))
    .addCase(addSellerCarFailed, failed)
    .addCase(addSellerCarsRequest, begun)
    .addCase(addSellerCarsResponse, (state, { response }) =>
      withCars(state, [...state.cars, ...response.Item]),
    )
    .addCase(addSellerCarsFailed, failed)
    .addCase(searchSellerCarsRequest, begun)
    .addCase(searchSellerCarsResponse, (state, { response }) => withCars(state, response))
    .addCase(searchSellerCarsFailed, failed)
    .addCase(updateSellerCarResponse, (state, { carId, response }) => ({
      ...state,
      error: '',
      cars: state.cars.map((car) => (car.carId === carId ? { ...car, ...response } : car)),
    }))
    .addCase(updateSellerCarFailed, changeFailed)
    .addCase(deleteSellerCarResponse, (state, { response }) => ({
      ...state,
      error: '',
      cars: state.cars.filter(({ carId }) => carId !== response),
    }))
    .addCase(deleteSellerCarFailed, changeFailed)
    .addCase(clearSeller, (state) => {
      state.seller = null;
    }),
);

newest(getSellerRequest, {
  run: async ({ id }, { dispatch, wait }) => {
    const { Item } = await wait(publicApi.get('seller', { id }));
    dispatch(getSellerResponse({ Item: required(profile(Item)) }));
  },
  failed: (_, { dispatch }) => dispatch(getSellerFailed()),
});

newest(getSellerCarsRequest, {
  run: async ({ id, cb }, { dispatch, wait }) => {
    const { Item } = await wait(api.get('seller/cars', { id }));
    dispatch(getSellerCarsResponse(required(listOf(carListing)(Item))));
    cb?.();
  },
  failed: ({ cb }, { dispatch }) => {
    dispatch(getSellerCarsFailed("Couldn't Get Cars"));
    errorToast("Couldn't Get Cars");
    cb?.();
  },
});

newest(addSellerCarRequest, {
  run: async ({ id }, { dispatch, wait }) => {
    const { Item } = await wait(api.post('car/vin', id));
    dispatch(addSellerCarResponse({ Item: required(carListing(Item)) }));
  },
  failed: (_, { dispatch }, error) => {
    dispatch(addSellerCarFailed());
    errorToast(errorText(error, 'error', 'Something Went wrong'));
  },
});

newest(addSellerCarsRequest, {
  run: async ({ data }, { dispatch, wait }) => {
    const { Item } = await wait(api.post('cars/vin', data));
    dispatch(addSellerCarsResponse({ Item: required(listOf(carListing)(Item)) }));
  },
  failed: (_, { dispatch }, error) => {
    dispatch(addSellerCarsFailed());
    errorToast(errorText(error, 'error', 'Something Went wrong'));
  },
});

newest(searchSellerCarsRequest, {
  run: async ({ vin }, { dispatch, wait }) => {
    const { Item } = await wait(publicApi.get('cars/search', { vin }));
    dispatch(searchSellerCarsResponse(required(listOf(carListing)(Item))));
  },
  failed: (_, { dispatch }, error) => {
    dispatch(searchSellerCarsFailed());
    errorToast(errorText(error, 'error'));
  },
});

newest(updateSellerCarRequest, {
  run: async ({ carId, data }, { dispatch, wait }) => {
    await wait(api.patch('car', data, { id: carId }));
    dispatch(updateSellerCarResponse(carId, data));
    successToast('Car Updated');
  },
  failed: (_, { dispatch }) => {
    dispatch(updateSellerCarFailed());
    errorToast('Something went wrong');
  },
});

newest(deleteSellerCarRequest, {
  run: async ({ carId, cb }, { dispatch, wait }) => {
    await wait(api.delete('car', { id: carId }));
    dispatch(deleteSellerCarResponse(carId));
    successToast('Car Deleted');
    cb?.();
  },
  failed: ({ cb }, { dispatch }) => {
    dispatch(deleteSellerCarFailed());
    errorToast('Something went wrong');
    cb?.();
  },
});
