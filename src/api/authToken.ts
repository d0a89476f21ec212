import { getSecret, removeSecret, setSecret } from '@/platform/secureStore';

const KEY = 'auth_token';

export const addAuthToken = (token: string) => setSecret(KEY, token);
export const getAuthToken = () => getSecret(KEY);
export const clearAuthToken = () => removeSecret(KEY);

export const getApiHeaders = (
  token: string | null,
  extra?: Record<string, string>,
): Record<string, string> => ({
  Authorization: `Bearer ${token}`,
  ...extra,
});
