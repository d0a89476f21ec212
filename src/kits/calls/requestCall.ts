import { api } from '@/api/request';

type Fields =
  'agentNumber' | 'customerNumber' | 'type' | 'userType' | 'id' | 'offerId' | 'carId' | 'vin' | 'email';

/** Has the server ring an agent and a customer. Records hold '' for a number that nobody knows: it's left out. */
export const requestCall = (request: Partial<Record<Fields, string>>) =>
  api.post('call/voice/crm', Object.fromEntries(Object.entries(request).filter(([, value]) => value)));
