import { ISO_TIME, type Fields } from './fields';
import { toJson } from './json';

/**
 * How the server writes its answers. The operator's real one has been written by many hands: where its contract leaves the
 * form of a value open, "loose" takes another one than usual. What a value means, and what can be done, stays the same.
 */
export type Dialect = 'usual' | 'loose';

const names = (list: string) => new Set(list.trim().split(/\s+/));

/** Numbers that become texts … */
const figures = names(`
  amount average bankPaymentAmount bidsCounts bidsLeft buy_now_price carAmount cardPaymentAmount count doors highestBid lat
  latitude lng lon longitude max min months odometer otp price reserve_price runNumber selectedOption serviceTime
  startingPrice status stripeCharges total totalCounts unreadCounts value views wallet_balance WalletBalance year

  auctionCount bidsCount callLeads carCount certifiedCount financeCount followCount inventoryCount loansCount notVisible
  numberOfViews offerCount offersCount soldCount testDriveCount totalLeads voiceLeads whatsappLeads withoutLeads
`);
/** … and digits that become numbers. */
const digits = names('bidsStartingPrice bidsEndingPrice entryAmount owner seller_id userId zipCode');
/** Times in milliseconds that become ISO texts, and the other way round. */
const times = names(`
  bidsStartingTimeStamp bidsTimeStamp createdAt created_at date endDate insurance_expiry_date merchantTransferDate
  odometerDate orderDate scheduled sellerTransferDate startDate startingTimer subscriptionEndDate timePeriod timer timestamp
  updatedAt
`);
/** Null where there's nothing in them. */
const emptied = names(`
  additionalInfo auctionEvent auctionHistory badges buyerSchedule callList cart certifier conditions image images invoiceId
  loan location notes offer photos pricing_history sellerSchedule thumbnail videos whatsappList wishlist
`);
/** Calls whose answers clients have no use for. */
const unread: Record<string, (body: Fields) => boolean> = {
  'PATCH car': (body) =>
    ['7', '16', '120', '126'].includes(body.text('operation')) || body.flag('bidsEnabled'),
  'PATCH vendor': (body) => body.text('operation') === '5',
  'POST buy/resume': (body) => body.has('id'),
  'POST payments/aadhaar/face-match': () => true,
  'POST testDrive': (body) => !body.flag('isCarLocation'),
};

export const isRead = (dialect: Dialect, call: string, body: Fields) =>
  dialect === 'usual' || !unread[call]?.(body);

const isEmpty = (value: unknown) =>
  value === '' || (typeof value === 'object' && value !== null && Object.keys(value).length === 0);

/** Entries of lists tell these only here. */
function withoutAdded(entry: unknown) {
  if (typeof entry !== 'object' || entry === null) return entry;
  const { userType: _side, methodType: _step, rc: _document, ...message } = entry as Record<string, unknown>;
  return message;
}

/** The payment gateway has an older kind of requests, too, which its SDK doesn't take; no page stands beside them. */
function olderRequest({ url: _page, base64Encoded, ...answer }: PaymentRequest) {
  const { orderId } = JSON.parse(atob(base64Encoded)) as { orderId: string };
  const request = { merchantTransactionId: orderId, paymentInstrument: { type: 'PAY_PAGE' } };
  return { ...answer, base64Encoded: btoa(JSON.stringify(request)) };
}

interface PaymentRequest {
  url?: string;
  base64Encoded: string;
}
const isPaymentRequest = (value: unknown): value is PaymentRequest =>
  typeof value === 'object' && value !== null && 'base64Encoded' in value;

function loosened(name: string, value: unknown): unknown {
  if (isPaymentRequest(value)) return olderRequest(value);
  if (emptied.has(name) && isEmpty(value)) return null;
  if (Array.isArray(value)) return value.map(figures.has(name) ? String : withoutAdded);
  if (typeof value === 'number') {
    if (times.has(name)) return new Date(value).toISOString();
    return figures.has(name) ? String(value) : value;
  }
  if (typeof value === 'string') {
    if (times.has(name) && ISO_TIME.test(value)) return Date.parse(value);
    return digits.has(name) && /^\d+$/.test(value) ? Number(value) : value;
  }
  return value;
}

/** The text of an answer or a frame. */
export const writeIn = (dialect: Dialect, value: unknown, origin: string) =>
  toJson(value, origin, dialect === 'loose' ? loosened : undefined);

/** Gives whole answers: in the loose dialect, what they are has to be told by their text. */
export const writer = (dialect: Dialect, origin: string) => (reply: unknown, status?: number) => {
  const isLoose = dialect === 'loose';
  const isBare = isLoose && (reply === undefined || typeof reply === 'string');
  const text = isBare ? (reply ?? '') : writeIn(dialect, reply, origin);
  const type = isLoose ? 'text/plain' : 'application/json';
  return new Response(text as string, { status, headers: { 'Content-Type': type } });
};
