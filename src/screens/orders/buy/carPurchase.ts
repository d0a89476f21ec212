import type { PaymentRecord } from '../payment/usePaymentValues';
import type { SavedCheckout } from './readCheckout';

const bought = (saved: SavedCheckout, account: string | null, agreementDocs?: unknown) => ({
  account,
  carId: saved.carId,
  is_reserved: false,
  saveAddress: false,
  services: saved.selectedServices.map(({ id, price, name, serviceTime }) => ({
    id,
    price,
    name,
    serviceTime,
  })),
  agreementDocs: agreementDocs ?? [],
  offerId: saved.offerId,
});

type Purchase = [saved: SavedCheckout, payment: PaymentRecord, agreementDocs?: unknown];

/** What the server gets to buy a car. Nothing else ever holds the card. */
export function carPurchase(...[saved, payment, agreementDocs]: Purchase) {
  const { cardName, cardNumber, cardExpirationDate, cardCVC: cvc } = payment;
  const [month, year] = cardExpirationDate.split('/');
  return {
    ...bought(saved, payment.currentAccount, agreementDocs),
    cardDetails: { cardNumber, month, year, cvc },
    cardName,
    bankMoney: payment.bankMoneyApplied ? payment.bankMoney : '',
    cardMoney: payment.cardMoneyApplied ? payment.cardMoney : '',
  };
}

/** What analytics hear of it. */
export const reportedPurchase = (...[saved, payment, agreementDocs]: Purchase) => ({
  ...bought(saved, payment.currentAccount, agreementDocs),
  bankMoney: payment.bankMoney,
  cardMoney: payment.cardMoney,
});
