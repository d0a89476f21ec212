import { useState } from 'react';

import type { CarOrderDetails, UserAccount } from '@/api/records';
import type { MergeOrder } from '@/kits/orders/useOrder';

import { isSellerOf, stageOf } from './stage';
import { useHandoverActions } from './useHandoverActions';

/** What one side has chosen, typed or drawn for the steps. Drawings are PNGs as data addresses. */
export interface Entries {
  /** The id of the bank account that gets the buyer's money. */
  currentAccount: string | null;
  finalOdometer: string;
  finalOdometerError: string;
  signatureData: string;
  billsignData: string;
  date?: Date;
  time?: Date;
  timeError: string;
  /** The form for another pickup time stands in place of the proposal. */
  show: boolean;
  scheduleOTP: string;
  scheduleOTPError: string;
  confirmationSignData: string;
}

export const nothingEntered: Entries = {
  currentAccount: null,
  finalOdometer: '',
  finalOdometerError: '',
  signatureData: '',
  billsignData: '',
  timeError: '',
  show: false,
  scheduleOTP: '',
  scheduleOTPError: '',
  confirmationSignData: '',
};

export interface LoadedOrder {
  user: UserAccount;
  details: CarOrderDetails;
  merge: MergeOrder;
  /** What the server has now; the page stays as it is. */
  look: () => Promise<CarOrderDetails>;
}

/** What the server's record means for the signed-in side. */
function sideOf({ order: { Item: order }, car, seller }: CarOrderDetails, user: UserAccount) {
  const isSeller = isSellerOf(order, user);
  const verified = Boolean(seller?.verified || (isSeller && user.userVerified));
  return { isSeller, ...stageOf({ order, status: car?.Item?.status, isSeller, verified }) };
}

/** A handover as the signed-in side sees it: the step, what was entered for it, and what can be done. */
export function useHandover({ user, details, merge, look }: LoadedOrder) {
  const order = details.order.Item;
  const car = details.car?.Item;
  const { isSeller, step, view } = sideOf(details, user);

  const [entries, setEntries] = useState(nothingEntered);
  const change = (fields: Partial<Entries>) => setEntries((current) => ({ ...current, ...fields }));
  const hasMovedOn = async () => {
    const now = await look();
    const reached = sideOf(now, user).view;
    // Only the other side leads to a proposal that wants an answer.
    if (reached === view || reached === 'answer') return false;
    await merge({ order: now.order.Item, car: now.car?.Item });
    return true;
  };
  const actions = useHandoverActions({ order, car, isSeller, user, entries, change, merge, hasMovedOn });

  /** The server learns of the account together with the odometer: until then only this page knows of the choice. */
  const [isAccountChosen, setIsAccountChosen] = useState(false);
  const atOdometer = step === 'bank' && isAccountChosen;

  return {
    order,
    car,
    sellerData: details.seller,
    isSeller,
    step: atOdometer ? 'odometer' : step,
    view,
    entries,
    change,
    nextStep: () => setIsAccountChosen(true),
    backStep: () => setIsAccountChosen(false),
    ...actions,
  };
}

/** What the page around the steps tells and does. */
export interface HandoverPage {
  /** The money has come as far as this side needs it before signing the bill of sale; undefined while nobody knows. */
  paid: boolean | undefined;
  /** Brings the payment status into view, further down. */
  seePaymentStatus: () => void;
  /** The page must not scroll under a finger that signs. */
  setscrollEnabled: (enabled: boolean) => void;
}

/** Each step's panel takes of these what it needs. */
export interface HandoverPanelProps extends ReturnType<typeof useHandover>, HandoverPage {}
