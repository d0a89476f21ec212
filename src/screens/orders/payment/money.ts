import { CARD_CHARGES, PROCESSING_FEE } from '@/config';

/** Empty until there is one. */
type Amount = number | '';

export interface Service {
  name?: string;
  price: number | string;
}

/** What the account and the card pay; a part counts once it is applied. */
export interface PaymentParts {
  bankMoney: Amount;
  bankMoneyApplied: boolean;
  cardMoney: Amount;
  cardMoneyApplied: boolean;
}

export const checkoutTotal = (carAmount: number | string, services: Service[]) =>
  services.reduce((sum, { price }) => sum + Number(price), Number(carAmount) + PROCESSING_FEE);

/** In whole rupees. */
export const remainingAfter = (total: number, parts: PaymentParts) =>
  Math.round(
    total -
      (parts.bankMoneyApplied ? Number(parts.bankMoney) : 0) -
      (parts.cardMoneyApplied ? Number(parts.cardMoney) : 0),
  );

/** Comes on top of the total. */
export const cardFee = (cardMoney: Amount) => (Number(cardMoney) * parseFloat(CARD_CHARGES)) / 100;

/** What the account leaves to the card, which pays whole rupees. */
export const leftForCard = (total: number, bankMoney: Amount) => Math.round(total - Number(bankMoney));

/** The number that a typed text begins with, up to what a card can pay of the total. */
export function readAmount(text: string, total: number): Amount {
  const amount = parseFloat(text);
  return amount >= 0 ? Math.min(amount, leftForCard(total, 0)) : '';
}

/**
 * What the field shows: the amount that was read, but a fraction as it is typed. "12." would turn back into "12", and
 * the next digit make hundreds of it.
 */
export const shownAmount = (typed: string, amount: Amount) =>
  /^\d+\.\d*$/.test(typed) && Number(typed) === amount ? typed : String(amount);
