import { randomUUID } from 'node:crypto';

import { refuse } from './http/refusal';
import type { OneTimeCode } from './records';
import type { World } from './world';

/** Nobody gets a message from this server, so everybody may know the codes. */
const fixedCodes: Record<OneTimeCode['purpose'], string> = {
  'sign-in': '1234',
  claim: '1234',
  aadhaar: '123456',
  reset: '123456',
};

/** Gives the id of a new code; older ones of the same purpose and owner are void. */
export function sendCode(world: World, purpose: OneTimeCode['purpose'], owner: string): string {
  const id = randomUUID();
  const earlier = world.codes.find((code) => code.purpose === purpose && code.owner === owner);
  world.codes = world.codes.filter((code) => code !== earlier);
  // The reset screen keeps the id it was opened with, however often the code is sent again.
  const first = purpose === 'reset' ? earlier?.ids.slice(0, 1) : undefined;
  world.codes.push({ purpose, owner, ids: [...(first ?? []), id], code: fixedCodes[purpose] });
  return id;
}

/** Gives the owner of a code that holds; it can be used once. */
export function redeemCode(world: World, purpose: OneTimeCode['purpose'], id: string, code: string): string {
  const sent = world.codes.find((entry) => entry.purpose === purpose && entry.ids.includes(id));
  if (sent?.code !== code) return refuse(400, 'Invalid OTP');
  world.codes = world.codes.filter((entry) => entry !== sent);
  return sent.owner;
}
