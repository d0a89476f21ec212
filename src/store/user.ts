import { createReducer } from '@reduxjs/toolkit';

import { addAuthToken, clearAuthToken } from '@/api/authToken';
import { ApiError, errorText, required } from '@/api/errors';
import type { Role, UserAccount } from '@/api/records';
import { api, publicApi } from '@/api/request';
import { errorToast, successToast } from '@/components/overlays/toasts';

import { action, logOut, type Done } from './action';
import { newest } from './tasks';

interface UserState {
  loading: boolean;
  error: string | null | undefined;
  success: boolean | null;
  user: UserAccount | null;
  /** A selfie check has succeeded since the app started or the user last signed out. */
  setUserVerified: boolean;
}

const initialState: UserState = {
  loading: false,
  error: null,
  success: null,
  user: null,
  setUserVerified: false,
};

export type LoginData = { deviceTokens: string[] } & (
  | { type: 'auth'; email: string; password: string }
  | { type: 'mobile'; otpId: string; code: string; role: Role; dealerName: string }
);

export interface SignupData {
  type: 'auth';
  email: string;
  password: string;
  number: string;
  role: Role;
  deviceTokens: string[];
  dealerName?: string;
}

export const loginRequest = action('LOGIN_USER_REQUEST', (data: LoginData, cb?: Done) => ({ data, cb }));
export const loginResponse = action('LOGIN_USER_RESPONSE', (response?: unknown) => ({ response }));
export const loginFailed = action('LOGIN_USER_FAILED', (error?: string) => ({ error }));
export const signupRequest = action('SIGNUP_USER_REQUEST', (data: SignupData, cb?: Done) => ({ data, cb }));
export const signupResponse = action('SIGNUP_USER_RESPONSE', (response?: unknown) => ({ response }));
export const signupFailed = action('SIGNUP_USER_FAILED', (error?: string) => ({ error }));
export const getUserRequest = action('GET_USER_REQUEST', (cb?: (user?: UserAccount) => void) => ({ cb }));
export const getUserResponse = action('GET_USER_RESPONSE', (response: UserAccount) => ({ response }));
export const getUserFailed = action('GET_USER_FAILED', (error?: string) => ({ error }));
export const updateUserRequest = action('UPDATE_USER_REQUEST', (data: Partial<UserAccount>, cb?: Done) => ({
  data,
  cb,
}));
export const updateUserResponse = action('UPDATE_USER_RESPONSE', (response: UserAccount) => ({ response }));
export const updateUserFailed = action('UPDATE_USER_FAILED', (error?: string) => ({ error }));
export const setUser = action('SET_USER', (data: Partial<UserAccount>) => ({ data }));
export const setUserVerified = action('SET_USER_VERIFIED');
export const showSuccess = action('SHOW_SUCCESS');
export const hideSuccess = action('HIDE_SUCCESS');
export const showError = action('SHOW_ERROR');
export const hideError = action('HIDE_ERROR');
export { logOut };

const begun = (state: UserState) => {
  state.loading = true;
  state.error = '';
};
const failed = (state: UserState, { error }: { error?: string }) => {
  state.loading = false;
  state.error = error;
};
const received = (state: UserState, { response }: { response: UserAccount }) => {
  state.loading = false;
  state.error = '';
  state.user = response;
};

export const user = createReducer(initialState, (builder) =>
  builder
    .addCase(loginRequest, begun)
    .addCase(loginResponse, (state, { response }) => {
      state.loading = false;
      state.error = '';
      state.success = Boolean(response);
    })
    .addCase(loginFailed, failed)
    .addCase(signupRequest, (state) => {
      state.loading = true;
    })
    .addCase(signupResponse, (state) => {
      state.loading = false;
      state.error = '';
    })
    .addCase(signupFailed, failed)
    .addCase(getUserRequest, begun)
    .addCase(getUserResponse, received)
    .addCase(getUserFailed, failed)
    .addCase(updateUserRequest, begun)
    .addCase(updateUserResponse, received)
    .addCase(updateUserFailed, failed)
    .addCase(setUser, (state, { data }) => {
      state.user = { ...state.user, ...data } as UserAccount;
    })
    .addCase(setUserVerified, (state) => {
      state.setUserVerified = true;
    })
    .addCase(hideSuccess, (state) => {
      state.success = null;
    })
    .addCase(hideError, (state) => {
      state.error = null;
    })
    .addCase(logOut, (state) => {
      state.error = '';
    }),
);

newest(loginRequest, {
  run: async ({ data, cb }, { dispatch, wait }) => {
    const { token } = await wait(publicApi.post<{ token?: string }>('auth/login', data));
    await wait(addAuthToken(required(token)));
    dispatch(loginResponse());
    cb?.();
    dispatch(getUserRequest());
    successToast('Logged In Successfully');
  },
  failed: (_, { dispatch }, error) => {
    const text = errorText(error, 'Error');
    errorToast(text);
    dispatch(loginFailed(text));
  },
});

newest(signupRequest, {
  run: async ({ data, cb }, { dispatch, wait }) => {
    const { token } = await wait(publicApi.post<{ token?: string }>('auth', data));
    await wait(addAuthToken(required(token)));
    dispatch(signupResponse(data));
    dispatch(getUserRequest());
    cb?.();
    successToast('Successfully Signed Up');
  },
  failed: (_, { dispatch }, error) => {
    errorToast(errorText(error, 'Error'));
    dispatch(signupFailed(errorText(error, 'Message')));
  },
});

newest(getUserRequest, {
  run: async ({ cb }, { dispatch, wait }) => {
    const account = await wait(api.get<UserAccount>('user'));
    required(account?.userId);
    dispatch(getUserResponse(account));
    cb?.(account);
  },
  failed: async ({ cb }, { dispatch }, error) => {
    dispatch(getUserFailed());
    // Only a refusal says that the token is worthless; without a network it must survive until the next start.
    if (error instanceof ApiError && error.refusesToken) await clearAuthToken().catch(console.warn);
    cb?.();
  },
});

newest(updateUserRequest, {
  run: async ({ data, cb }, { dispatch, wait }) => {
    await wait(api.patch('user', data));
    dispatch(getUserRequest());
    cb?.();
    successToast('User Updated');
  },
  failed: (_, { dispatch }, error) => {
    const text = errorText(error, 'Error');
    errorToast(text);
    dispatch(updateUserFailed(text));
  },
});
