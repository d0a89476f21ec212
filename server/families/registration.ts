/*
 * Looks up a vehicle by its number and asks for payment when the user has had a lookup before. A
 * number the user has just seen is answered first, so repeating it starts no payment.
 */
import { vehicleNumberError } from '../../src/utils/validators';
import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { startPayment } from '../payments/payment';
import { hasJustSeen, lookUp, registrationOf } from '../registrations';
import { gatewayRequest, payPageOf } from './payments';

export const registrationFamily = family('Error', (_anyone, signedIn) => {
  signedIn.post('car/validate', ({ world, user, body, origin }) => {
    // Put in capitals first, so that the check and the searches below see one spelling.
    const vin = body.text('vin').toUpperCase();
    const wrong = vehicleNumberError(vin);
    if (wrong) refuse(400, wrong);
    if (hasJustSeen(world, user, vin)) return { data: { kycResult: registrationOf(world, vin) } };
    const isFirst = !world.lookups.some(({ userId }) => userId === user.userId);
    if (isFirst) return { data: lookUp(world, user, vin) };
    const { id } = startPayment({ world, user, details: { type: 'rc_amount', vin } });
    // Browsers can pay on the page only.
    return { data: { ...gatewayRequest(id), ...payPageOf(id, origin) } };
  });
});
