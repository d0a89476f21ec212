import type { CardDetails } from '@/api/cardToken';
import { CREDIT_CARD_EXPIRY_REGEX, CREDIT_CARD_REGEX } from '@/utils/patterns';
import { rule } from '@/utils/useField';

/** A card as it is typed. It lives in the state of an open form and in requests, nowhere else. */
export interface Card {
  cardName: string;
  /** In groups of four digits. */
  cardNumber: string;
  /** MM/YY */
  cardExpirationDate: string;
  cardCVC: string;
}

export type CardField = keyof Card;

const inGroups = (text: string) =>
  text
    .replace(/\D/g, '')
    .slice(0, 16)
    .replace(/\d{4}(?=\d)/g, '$& ');
/** The keyboard that some phones show for this field has no slash. */
const withSlash = (text: string) => text.replace(/^(\d\d)(\d)/, '$1/$2');

const validNumber = rule(
  'Please enter your credit card number',
  CREDIT_CARD_REGEX,
  'Please enter a valid credit card number',
);
const validExpiry = rule(
  "Please enter your credit card's expiration date",
  CREDIT_CARD_EXPIRY_REGEX,
  "Please enter a valid credit card's expiration date",
);
const THREE_CHARACTERS = /^.{3}/;

interface FieldRules {
  /** The form in which the typed text is kept. */
  keeps: (text: string) => string;
  /** The message on every change, when the card is saved, and when an amount is to be paid with it. */
  typed: (text: string) => string;
  saved: (text: string) => string;
  applied: (text: string) => string;
}

export const cardRules: Record<CardField, FieldRules> = {
  cardName: {
    keeps: (text) => text.toUpperCase(),
    typed: rule('Please enter your name'),
    saved: rule('Name is required'),
    applied: rule('Card name is required'),
  },
  cardNumber: {
    keeps: inGroups,
    typed: (text) => validNumber(inGroups(text)),
    saved: rule('Card Number is required', CREDIT_CARD_REGEX, 'Invalid Card Number'),
    applied: rule('Card number is required', CREDIT_CARD_REGEX, 'Invalid card number'),
  },
  cardExpirationDate: {
    keeps: withSlash,
    typed: (text) => validExpiry(withSlash(text)),
    saved: rule('Expiration Date is required', CREDIT_CARD_EXPIRY_REGEX, 'Invalid Expiration Date'),
    applied: rule('Expiry date is required'),
  },
  cardCVC: {
    keeps: (text) => text,
    typed: rule(
      "Please enter your credit card's CVC/CVV",
      THREE_CHARACTERS,
      "Please enter a valid credit card's CVC/CVV",
    ),
    saved: rule('CVC is required'),
    applied: rule('CVC/CVV is required', THREE_CHARACTERS, 'CVC/CVV is invalid'),
  },
};

/** How requests carry a card. */
export function cardDetails({
  cardNumber,
  cardExpirationDate,
  cardCVC,
}: Omit<Card, 'cardName'>): CardDetails {
  const [month = '', year = ''] = cardExpirationDate.split('/');
  return { cardNumber, month, year, cvc: cardCVC };
}
