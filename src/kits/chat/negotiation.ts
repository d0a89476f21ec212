import type {
  ChatMessage,
  OfferListEntry,
  OfferSide,
  OfferThread,
  Schedule,
  ServiceOfferThread,
} from '@/api/records';
import { OFFER_STATUS } from '@/kits/contact/offerStatus';

/** Where a talk stands. Both sides work it out from the same messages, and so see the same. */
export interface Negotiation {
  /** Oldest first. */
  messages: ChatMessage[];
  status: number;
  /** The seller's standing price as its card says it; empty when none stands. */
  sellerProposeAmount: string;
  /** The date that this side has proposed and the other one hasn't answered. */
  buyerSchedule?: Schedule;
  sellerSchedule?: Schedule;
  isDateConfirmed: boolean;
  /** There's nothing left to agree on: what the talk is about has gone to somebody. */
  isOver?: boolean;
}

export const otherSide = (side: OfferSide): OfferSide => (side === 'Buyer' ? 'Seller' : 'Buyer');

const scheduleName = { Buyer: 'buyerSchedule', Seller: 'sellerSchedule' } as const;
export const scheduleOf = (talk: Negotiation, side: OfferSide) => talk[scheduleName[side]];

const nothingProposed = { buyerSchedule: undefined, sellerSchedule: undefined };

function afterSchedule(talk: Negotiation, message: ChatMessage): Partial<Negotiation> {
  const { methodType, userType, scheduleDate: date, scheduleTime: time } = message;
  const { isDateConfirmed = talk.isDateConfirmed } = message;
  if (methodType === 'accept') return { ...nothingProposed, isDateConfirmed: true };
  if (methodType !== 'propose') return { ...nothingProposed, isDateConfirmed };
  return userType && date && time ? { [scheduleName[userType]]: { date, time }, isDateConfirmed } : {};
}

function afterPrice({ subType, text = '' }: ChatMessage): Partial<Negotiation> {
  if (subType === 'accept') return { status: OFFER_STATUS.ACCEPTED };
  return { sellerProposeAmount: subType === 'reject' ? '' : text };
}

/** What the last message means: only the newest proposal can be answered, and whoever goes on talking has let it pass. */
function afterMessage(talk: Negotiation, message: ChatMessage): Partial<Negotiation> {
  const { type, userType } = message;
  const passed = type !== 'propose' && type !== 'sold' && talk.status !== OFFER_STATUS.ACCEPTED;
  return {
    ...(passed && { sellerProposeAmount: '' }),
    ...(type === 'schedule' && afterSchedule(talk, message)),
    ...(type === 'propose' && afterPrice(message)),
    ...(userType && { [scheduleName[otherSide(userType)]]: undefined }),
  };
}

/** The talk with one more message, be it the user's own or the other side's. */
export const withMessage = <Talk extends Negotiation>(talk: Talk, message: ChatMessage): Talk => ({
  ...talk,
  ...afterMessage(talk, message),
  messages: [...talk.messages, message],
});

/** What an entry may leave out: whose word it is, and that a date is proposed. Only a rejection says so by itself. */
const wordOf = ({ user, type, userType, methodType, isDateConfirmed }: OfferListEntry, buyerId: string) => ({
  userType: (userType ?? (user && (user === buyerId ? 'Buyer' : 'Seller'))) || undefined,
  ...(type === 'schedule' && { methodType: methodType ?? (isDateConfirmed ? 'accept' : 'propose') }),
});

/** The server's record of a talk, as the chat goes on with it. */
export function openTalk<Thread extends OfferThread | ServiceOfferThread>(thread: Thread) {
  const {
    list,
    amount = 0,
    status,
    buyerSchedule,
    sellerSchedule,
    isDateConfirmed = false,
    ...rest
  } = thread;
  const talk = {
    ...rest,
    messages: [...list].reverse().map((entry): ChatMessage => {
      const { user = '', date = 0, ...content } = entry;
      return {
        ...content,
        ...wordOf(entry, thread.buyerId),
        author: { id: user },
        createdAt: date,
        id: date,
      };
    }),
    status: Number(status),
    sellerProposeAmount: amount > 0 ? String(amount) : '',
    // An agreed date may still stand there.
    ...(!isDateConfirmed && {
      buyerSchedule: buyerSchedule ?? undefined,
      sellerSchedule: sellerSchedule ?? undefined,
    }),
    isDateConfirmed,
  };
  const last = talk.messages.at(-1);
  return last ? { ...talk, ...afterMessage(talk, last) } : talk;
}

const isAgreed = ({ status }: Negotiation) =>
  status === OFFER_STATUS.ACCEPTED || status === OFFER_STATUS.COMPLETED;

export const isAcceptance = ({ type, subType }: ChatMessage) => type === 'propose' && subType === 'accept';

/** The notice of an accepted price belongs below its acceptance; without one, at the end. */
export const endsWithNotice = ({ status, messages }: Negotiation) =>
  status === OFFER_STATUS.ACCEPTED && !messages.some(isAcceptance);

/** Whether the buyer can answer the price on the card at this place. */
export const canAnswerPrice = (talk: Negotiation, index: number) =>
  index === talk.messages.length - 1 && !isAgreed(talk) && !talk.isOver;

/** The other side's date, while it waits for the viewer's answer. */
export const dateToAnswer = (talk: Negotiation, viewer: OfferSide) =>
  talk.isDateConfirmed || talk.isOver ? undefined : scheduleOf(talk, otherSide(viewer));

/** Whether this proposal is the one that waits for the viewer's answer. */
export function canAnswerSchedule(talk: Negotiation, viewer: OfferSide, proposal: ChatMessage) {
  const pending = dateToAnswer(talk, viewer);
  return pending?.date === proposal.scheduleDate && pending?.time === proposal.scheduleTime;
}

interface Step {
  /** What the button says in place of its own words. */
  state?: string;
  open: boolean;
}

/** Whether this side can propose a date now. */
export function scheduleStep(talk: Negotiation, side: OfferSide): Step {
  if (talk.isDateConfirmed) return { state: 'Scheduled', open: false };
  if (scheduleOf(talk, side)) return { state: 'Waiting', open: false };
  return { open: !scheduleOf(talk, otherSide(side)) && !talk.isOver };
}

/** Whether the seller can name a price now. */
export function priceStep(talk: Negotiation): Step {
  if (isAgreed(talk)) return { state: 'Accepted', open: false };
  return talk.sellerProposeAmount ? { state: 'Made Offer', open: false } : { open: !talk.isOver };
}
