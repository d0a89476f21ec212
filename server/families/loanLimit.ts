import { randomUUID } from 'node:crypto';

import { validatePan } from '../../src/utils/validators';
import { family, type SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import type { User } from '../records';

/** How much may be borrowed, in months of what somebody has left. */
const MONTHS = 20;

/** Three forms one after the other; the server knows by the user which application they belong to. */
export const loanLimitFamily = family('error', (_anyone, signedIn) => {
  signedIn.post('loans/generate', (call) => {
    const step = steps[call.body.text('step')] ?? refuse(400, 'Unknown step');
    return step(call);
  });
});

const steps: Record<string, (call: SignedCall) => unknown> = {
  0: (call) => {
    const { world, user, body } = call;
    requireFields(call, 'fullName', 'day', 'month', 'year', 'gender', 'pincode');
    if (!validatePan(body.text('panNumber'))) refuse(400, 'Invalid PAN number');
    const application = { id: randomUUID(), userId: user.userId, hasAddress: false };
    world.limitApplications = [...world.limitApplications.filter(isOthers(user)), application];
    return { id: application.id };
  },

  1: (call) => {
    requireFields(call, 'houseType', 'address', 'city');
    applicationOf(call).hasAddress = true;
  },

  // It stays open: whoever has missed the answer sends the same form again.
  2: (call) => {
    const { user, body } = call;
    if (!applicationOf(call).hasAddress) refuse(409, 'Please enter your address first');
    requireFields(call, 'employmentType', 'monthlyIncome', 'existingEmi');
    const decision = decide(body.number('monthlyIncome'), body.number('existingEmi'));
    Object.assign(user, decision);
    return { data: decision };
  },
};

const isOthers =
  ({ userId }: User) =>
  (application: { userId: string }) =>
    application.userId !== userId;

const applicationOf = ({ world, user }: SignedCall) =>
  world.limitApplications.find(({ userId }) => userId === user.userId) ??
  refuse(409, 'Please start your application again');

function requireFields({ body }: SignedCall, ...names: string[]) {
  if (names.some((name) => body.text(name) === '')) refuse(400, 'Please fill all the fields correctly');
}

/** A declined limit is the text "0": apps take the number for "not asked yet". */
function decide(income: number, emi: number): Required<Pick<User, 'creditLimit' | 'creditScore'>> {
  const left = Math.max(0, income - emi);
  return {
    creditLimit: left * MONTHS || '0',
    creditScore: 300 + Math.round(left > 0 ? (600 * left) / income : 0),
  };
}
