import { createReducer, original } from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';

import { addAuthToken } from '@/api/authToken';
import { errorText, required } from '@/api/errors';
import { text } from '@/api/fields';
import { isRefusal, sendAgain, sendOnce } from '@/api/lostAnswer';
import { queryClient } from '@/api/queryClient';
import type { Role, UserAccount } from '@/api/records';
import { userAccount } from '@/api/records/account';
import { api, publicApi } from '@/api/request';
import { errorToast, successToast } from '@/utils/toasts';
import { forgetActions } from '@/utils/useAction';

import { action, logOut, type Done } from './action';
import { newest, type TaskTools } from './tasks';

interface UserState {
  loading: boolean;
  /** Nobody knows yet whether the user of the last time is still signed in: no reason to ask for a sign-in. */
  restoring: boolean;
  /** A sign-in is stored, but the user's record couldn't be had. */
  failed: boolean;
  error: string | null | undefined;
  success: boolean | null;
  user: UserAccount | null;
  /** The server no longer accepts the user's sign-in: what is on view waits for a new one. */
  ended: boolean;
  /** Who has signed in where somebody else was asked to. */
  newcomer: string | undefined;
  /** A selfie check has succeeded since the app started or the user last signed out. */
  setUserVerified: boolean;
}

const initialState: UserState = {
  loading: false,
  restoring: true,
  failed: false,
  error: null,
  success: null,
  user: null,
  ended: false,
  newcomer: undefined,
  setUserVerified: false,
};

export type Credentials =
  | { type: 'auth'; email: string; password: string }
  | { type: 'mobile'; otpId: string; code: string; role: Role; dealerName: string };
type LoginData = Credentials & { deviceTokens: string[] };

interface SignupData {
  type: 'auth';
  email: string;
  password: string;
  number: string;
  role: Role;
  deviceTokens: string[];
  dealerName?: string;
}

export const loginRequest = action(
  'LOGIN_USER_REQUEST',
  (data: LoginData, cb?: Done, onLostAnswer?: Done) => ({
    data,
    cb,
    onLostAnswer,
  }),
);
export const loginResponse = action('LOGIN_USER_RESPONSE', (response?: unknown) => ({ response }));
export const loginFailed = action('LOGIN_USER_FAILED', (error?: string) => ({ error }));
export const signupRequest = action('SIGNUP_USER_REQUEST', (data: SignupData, cb?: Done) => ({ data, cb }));
export const signupResponse = action('SIGNUP_USER_RESPONSE', (response?: unknown) => ({ response }));
export const signupFailed = action('SIGNUP_USER_FAILED', (error?: string) => ({ error }));
/** A quiet one renews the record on view: no form is locked meanwhile. */
export const getUserRequest = action(
  'GET_USER_REQUEST',
  (cb?: (user?: UserAccount) => void, quiet = false) => ({ cb, quiet }),
);
export const getUserResponse = action('GET_USER_RESPONSE', (response: UserAccount, isNewcomer = false) => ({
  response,
  isNewcomer,
}));
export const getUserFailed = action('GET_USER_FAILED', (error?: string) => ({ error }));
export const updateUserRequest = action('UPDATE_USER_REQUEST', (data: Partial<UserAccount>, cb?: Done) => ({
  data,
  cb,
}));
export const updateUserResponse = action('UPDATE_USER_RESPONSE', (response: UserAccount) => ({ response }));
export const updateUserFailed = action('UPDATE_USER_FAILED', (error?: string) => ({ error }));
export const setUser = action('SET_USER', (data: Partial<UserAccount>) => ({ data }));
export const setUserVerified = action('SET_USER_VERIFIED');
export const signInEnded = action('SIGN_IN_ENDED');
/** There is no stored sign-in to restore. */
export const nobodyToRestore = action('NOBODY_TO_RESTORE');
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
/** Somebody signs in: whoever was to be restored is set aside, and asked for again if that fails. */
const signingInBegun = (state: UserState) => {
  state.loading = true;
  state.failed ||= state.restoring;
  state.restoring = false;
};
/** A record that says nothing new stays the very record, or each screen that watches it would start anew. */
const keep = (state: UserState, record: UserAccount) => {
  state.user = replaceEqualDeep(original(state)?.user, record);
};
const received = (state: UserState, { response }: { response: UserAccount }) => {
  state.loading = false;
  state.restoring = false;
  state.failed = false;
  state.ended = false;
  state.error = '';
  keep(state, response);
};

export const user = createReducer(initialState, (builder) =>
  builder
    .addCase(loginRequest, (state) => {
      signingInBegun(state);
      state.error = '';
    })
    .addCase(loginResponse, (state, { response }) => {
      state.loading = false;
      state.failed = false;
      state.error = '';
      state.success = Boolean(response);
    })
    .addCase(loginFailed, failed)
    .addCase(signupRequest, signingInBegun)
    .addCase(signupResponse, (state) => {
      state.loading = false;
      state.failed = false;
      state.error = '';
    })
    .addCase(signupFailed, failed)
    .addCase(getUserRequest, (state, { quiet }) => {
      if (!quiet) begun(state);
      state.restoring ||= state.failed;
    })
    .addCase(getUserResponse, (state, action) => {
      received(state, action);
      if (action.isNewcomer) state.newcomer = action.response.userId;
    })
    .addCase(getUserFailed, (state, action) => {
      failed(state, action);
      state.restoring = false;
      state.failed = state.user === null || state.ended;
    })
    .addCase(updateUserRequest, begun)
    .addCase(updateUserResponse, received)
    .addCase(updateUserFailed, failed)
    .addCase(setUser, (state, { data }) => {
      keep(state, { ...original(state)?.user, ...data } as UserAccount);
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
    .addCase(signInEnded, (state) => {
      state.ended = state.user !== null;
    })
    .addCase(nobodyToRestore, (state) => {
      state.restoring = false;
    })
    .addCase(logOut, (state) => {
      state.error = '';
      state.restoring = false;
    }),
);

/** Only then is somebody asked to sign in. Calls work without the record: they need no more than the stored sign-in. */
export const isSignedOut = ({ user: { user, loading, restoring, failed } }: { user: UserState }) =>
  !user && !loading && !restoring && !failed;

/** A sign-in runs. Restoring the user of the last time doesn't lock the forms. */
export const isSigningIn = ({ user }: { user: UserState }) => user.loading && !user.restoring;

/** Nothing of what the app knows about a user stays for the next one. */
export function forgetUser(dispatch: (action: ReturnType<typeof logOut>) => void) {
  forgetActions();
  dispatch(logOut());
  queryClient.clear();
}

/** The record as the server has it now; nothing in the store changes. */
export const readAccount = async () => required(userAccount(await api.get('user')));

/** Besides signing in, this tells whether there is an account with these, when the answer that said so got lost. */
export const askToken = (email: string, password: string, deviceTokens: string[] = []) =>
  publicApi.post('auth/login', { type: 'auth', email, password, deviceTokens });

const RETRY_AFTER = 5000;

/** Without their record, people who have signed in look signed out: it's asked for once more. */
async function readNewUser({ dispatch, getState, wait }: TaskTools) {
  const read = () => wait(new Promise<UserAccount | undefined>((done) => dispatch(getUserRequest(done))));
  const account = await read();
  if (account) return account;
  errorToast("You're signed in, but your account couldn't be loaded", 'Trying again in a few seconds');
  await wait(new Promise((resolve) => setTimeout(resolve, RETRY_AFTER)));
  const { user, ended } = getState().user;
  return (!ended && user) || read();
}

newest(loginRequest, {
  run: async ({ data, cb }, tools) => {
    const { dispatch, wait } = tools;
    const { token } = await wait(publicApi.post('auth/login', data));
    await wait(addAuthToken(required(text(token))));
    dispatch(loginResponse());
    cb?.();
    if (await readNewUser(tools)) successToast('Logged In Successfully');
  },
  failed: ({ onLostAnswer }, { dispatch }, error) => {
    const text = errorText(error, 'Error');
    errorToast(text);
    dispatch(loginFailed(text));
    if (!isRefusal(error)) onLostAnswer?.();
  },
});

newest(signupRequest, {
  run: async ({ data, cb }, tools) => {
    const { dispatch, wait } = tools;
    const { email, password, deviceTokens } = data;
    const { token } = await wait(
      sendOnce(
        ['auth', email, data.role, data.number, data.dealerName],
        () => publicApi.post('auth', data),
        () => askToken(email, password, deviceTokens),
      ),
    );
    await wait(addAuthToken(required(text(token))));
    dispatch(signupResponse(data));
    const reading = readNewUser(tools);
    cb?.();
    successToast('Successfully Signed Up');
    await reading;
  },
  failed: (_, { dispatch }, error) => {
    errorToast(errorText(error, 'Error'));
    dispatch(signupFailed(errorText(error, 'Message')));
  },
});

newest(
  getUserRequest,
  {
    run: async ({ cb }, { dispatch, getState, wait }) => {
      const account = await wait(readAccount());
      const { user, ended } = getState().user;
      const isNewcomer = ended && user?.userId !== account.userId;
      if (isNewcomer) forgetUser(dispatch);
      dispatch(getUserResponse(account, isNewcomer));
      cb?.(account);
    },
    failed: ({ cb }, { dispatch }) => {
      dispatch(getUserFailed());
      cb?.();
    },
  },
  [loginRequest, signupRequest, updateUserRequest],
);

newest(updateUserRequest, {
  run: async ({ data, cb }, { dispatch, wait }) => {
    await wait(sendAgain(() => api.patch('user', data)));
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
