import { useState } from 'react';

import type { CarOrderDetails, UserAccount } from '@/api/records';

import { isSellerOf, stageOf } from './stage';
import type { MergeOrder } from './useOrder';

export interface LoadedOrder {
  user: UserAccount;
  details: CarOrderDetails;
  merge: MergeOrder;
  /** What the server has now; the page stays as it is. */
  look: () => Promise<CarOrderDetails>;
}

/** What the server's record means for the signed-in side. */
export function sideOf({ order: { Item: order }, car, seller }: CarOrderDetails, user: UserAccount) {
  const isSeller = isSellerOf(order, user);
  const verified = Boolean(seller?.verified || (isSeller && user.userVerified));
  return { isSeller, ...stageOf({ order, status: car?.Item?.status, isSeller, verified }) };
}

/** A handover as the signed-in side sees it. */
export function useHandover({ user, details, merge, look }: LoadedOrder) {
  const { isSeller, step, view } = sideOf(details, user);
  /** The server learns of the account together with the odometer: until then only this page knows of the choice. */
  const [isAccountChosen, setIsAccountChosen] = useState(false);
  const atOdometer = step === 'bank' && isAccountChosen;
  return {
    user,
    order: details.order.Item,
    car: details.car?.Item,
    sellerData: details.seller,
    merge,
    look,
    isSeller,
    step: atOdometer ? 'odometer' : step,
    view,
    nextStep: () => setIsAccountChosen(true),
    backStep: () => setIsAccountChosen(false),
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

/** Each step's panel takes of these what it needs; what is entered there is its own. */
export interface HandoverPanelProps extends ReturnType<typeof useHandover>, HandoverPage {}
