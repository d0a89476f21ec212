import { STRIPE_PK, STRIPE_URL } from '@/config';

import { getApiHeaders } from './authToken';
import { ApiError, serverText } from './errors';
import { send } from './request';

export interface CardDetails {
  cardNumber: string;
  month: string;
  year: string;
  cvc: string;
}

/** Asks the card service whether it accepts a card; the answer has an `id` if it does. */
export const getCreditCardToken = ({ cardNumber, month, year, cvc }: CardDetails) =>
  send(STRIPE_URL, {
    method: 'POST',
    path: 'v1/tokens',
    headers: getApiHeaders(STRIPE_PK, {
      Accept: 'application/json',
      'Content-Type': 'application/x-www-form-urlencoded',
    }),
    body: new URLSearchParams({
      'card[number]': cardNumber,
      'card[exp_month]': month,
      'card[exp_year]': year,
      'card[cvc]': cvc,
    }).toString(),
  });

/** Why the card service refused; it wraps its text in a record. */
export function cardRefusal(error: unknown) {
  const reply = error instanceof ApiError ? (error.reply as { error?: unknown } | undefined) : undefined;
  return serverText(reply?.error, ['message']);
}
