import { store } from '@/store';
import { getUserRequest, loginRequest } from '@/store/user';

/** Signs a demo account of the local server in, as the sign-in screen does. */
export async function signIn(email = 'buyer@example.com') {
  const data = { type: 'auth' as const, email, password: 'Vantrel@123', deviceTokens: [] };
  await new Promise<void>((done) => store.dispatch(loginRequest(data, done)));
  await new Promise<void>((done) => store.dispatch(getUserRequest(() => done())));
}
