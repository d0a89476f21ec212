/*
 * Starts payments and sets up what a user needs to be paid: a checked identity and a bank account.
 * The identity calls build on each other: one sends a code, the next redeems it and sets
 * aadhaarVerification, and without that flag neither the face match nor a new bank account goes
 * through. A started payment is handed out as a gateway request or as a page address, and the
 * registration call uses the same two helpers.
 */
import { createHash, randomInt, randomUUID } from 'node:crypto';

import { redeemCode, sendCode } from '../codes';
import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { orderChanged } from '../orders/parties';
import { startPayment } from '../payments/payment';
import type { BankAccount } from '../records';
import { sendFrame } from '../world';

/**
 * Only these names are picked from the query and passed on as payment details.
 */
const paymentFields = [
  'type',
  'subType',
  'carId',
  'eventId',
  'amount',
  'slotDay',
  'slotTime',
  'scheduled',
  'latitude',
  'longitude',
  'houseNo',
  'area',
];

export const paymentsFamily = family('error', (_anyone, signedIn) => {
  signedIn.get('payments/key', ({ world, user, query, origin }) => {
    const { id } = startPayment({
      world,
      user,
      details: query.pick<Record<string, string>>(...paymentFields),
    });
    return {
      success: true,
      ...(query.flag('mobile') ? gatewayRequest(id) : payPageOf(id, origin)),
    };
  });

  signedIn.get('payments/customer', () => ({ Item: {} }));

  signedIn.post('payments/aadhaar/otp', ({ world, user, body }) => {
    if (!/^\d{12}$/.test(body.text('aadhaar_number'))) refuse(400, 'Please enter valid aadhaar number');
    return { decentroTxnId: sendCode(world, 'aadhaar', user.userId) };
  });

  signedIn.post('payments/aadhaar/validate', ({ world, user, body }) => {
    const owner = redeemCode(world, 'aadhaar', body.text('initiation_transaction_id'), body.text('otp'));
    // The owner is compared with the userId that was given to sendCode, so a code sent for one
    // user does not verify another.
    if (owner !== user.userId) refuse(403, 'This check belongs to somebody else');
    user.aadhaarVerification = true;
  });

  signedIn.post('payments/aadhaar/face-match', ({ world, user, body }) => {
    if (!user.aadhaarVerification) refuse(409, 'Please verify your aadhaar number first');
    if (!world.media.has(body.text('key'))) refuse(400, 'The photo has not arrived');
    user.userVerified = true;
    for (const order of world.orders) {
      // The buyer sees at once that the handover goes on.
      if (order.seller_id === user.userId && order.status === 'Pending') orderChanged(world, order);
    }
    return { Message: 'Face matched' };
  });
});

export const bankAccountsFamily = family('message', (_anyone, signedIn) => {
  signedIn.get('payments/account', ({ world, user }) => ({
    Items: world.bankAccounts.filter(({ userId }) => userId === user.userId).map(withoutOwner),
  }));

  signedIn.post('payments/account', ({ world, user, body }) => {
    const [bankCode = ''] = body.list('bank_codes');
    const name = body.text('name');
    // A single empty field is enough to refuse. An empty list of bank codes counts too, because
    // bankCode then defaults to an empty text.
    if ([bankCode, name, body.text('pan'), body.text('mobile')].includes(''))
      refuse(400, 'Please fill in every field');
    if (!user.aadhaarVerification) refuse(403, 'Please verify your aadhaar');
    // Four digits from 1000 to 9999, as the upper bound is exclusive.
    const mask = String(randomInt(1000, 10000));
    world.bankAccounts.push({ id: randomUUID(), userId: user.userId, name, subtype: 'virtual', mask });
    sendFrame(world, user.email, { type: 'account' });
    return { success: true };
  });
});

export const withoutOwner = ({ userId: _userId, ...account }: BankAccount) => account;

export const payPageOf = (id: string, origin: string) => ({ url: `${origin}/ext/pay?id=${id}` });

/** What the app hands to the gateway's SDK unread. */
export function gatewayRequest(id: string) {
  const request = { orderId: id, token: id, paymentMode: { type: 'PAY_PAGE' } };
  const base64Encoded = Buffer.from(JSON.stringify(request)).toString('base64');
  // The hash is taken over the base64 text, not over the JSON, so the request must be complete
  // before it is encoded.
  return { base64Encoded, checksum: `${createHash('sha256').update(base64Encoded).digest('hex')}###1` };
}
