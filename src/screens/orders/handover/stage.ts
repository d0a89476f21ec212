import type { CarOrder, UserAccount } from '@/api/records';

/** The steps of a handover in their order; the server's records decide which one an order stands on. */
export type Step = 'identity' | 'bank' | 'odometer' | 'billOfSale' | 'pickup';

/** What one side sees of a step. */
type View =
  // The seller's own steps: the buyer waits.
  | 'act'
  | 'wait'
  // The bill of sale
  | 'waitForSeller'
  | 'sign'
  | 'signed'
  // The day and time of the pickup
  | 'propose'
  | 'proposed'
  | 'answer'
  // The pickup itself
  | 'code'
  | 'codeEntry'
  | 'confirmation'
  | 'callToCome'
  | 'call'
  | 'completed';

interface Stage {
  step: Step;
  view: View;
}

interface Facts {
  order: CarOrder;
  /** Of the car, which tells how far the pickup has come. */
  status?: string;
  isSeller: boolean;
  /** The seller has passed the identity check. */
  verified: boolean;
}

/** The order names its buyer; everybody else who may see it stands on the seller's side. */
export const isSellerOf = ({ user_email }: CarOrder, { email }: Pick<UserAccount, 'email'>) =>
  email !== user_email;

/** The seller reaches the step "odometer" only by choosing an account, which the server learns of with the reading. */
export function stageOf(facts: Facts): Stage {
  const { order, isSeller, verified } = facts;
  // The car tells more, but its owner may have deleted it since.
  if (order.status === 'Completed') return { step: 'pickup', view: 'completed' };
  if (order.sellerSignUrl && order.buyerSignUrl) return { step: 'pickup', view: pickupView(facts) };
  if (order.odometer && (isSeller || verified)) return { step: 'billOfSale', view: signView(facts) };
  return { step: verified ? 'bank' : 'identity', view: isSeller ? 'act' : 'wait' };
}

function signView({ order, isSeller }: Facts): View {
  if (!isSeller && order.sellerSignUrl === '') return 'waitForSeller';
  return (isSeller ? order.sellerSignUrl : order.buyerSignUrl) ? 'signed' : 'sign';
}

/** The proposals for the pickup as one side sees them. */
export function proposalsOf({ pickupData }: CarOrder, isSeller: boolean) {
  const { sellerPickupSchedule: seller, buyerPickupSchedule: buyer } = pickupData ?? {};
  return isSeller ? { own: seller, other: buyer } : { own: buyer, other: seller };
}

/** What seller and buyer see once they have agreed on a day. */
const pickupViews: Partial<Record<string, [seller: View, buyer: View]>> = {
  CAR_PICKUP_BY_BUYER_OTP_GENERATED: ['codeEntry', 'codeEntry'],
  CAR_PICKUP_BY_BUYER_OTP_VERIFIED: ['confirmation', 'callToCome'],
  CAR_PICKUP_BY_BUYER_SIGN_ADDED: ['call', 'call'],
  CAR_PICKUP_BY_BUYER_COMPLETED: ['completed', 'completed'],
};

function pickupView({ order, status = '', isSeller }: Facts): View {
  if (order.isDateConfirmed) return pickupViews[status]?.[isSeller ? 0 : 1] ?? 'code';
  const { own, other } = proposalsOf(order, isSeller);
  return other ? 'answer' : own ? 'proposed' : 'propose';
}
