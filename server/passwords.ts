/*
 * Turns a password into a random salt and a scrypt hash, and checks an entry by hashing it again
 * with the kept salt.
 */
import { randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';

import type { KeptPassword } from './records';

/**
 * Kept hashes match only while this and `N` stay unchanged.
 */
const LENGTH = 32;
const hashOf = (password: string, salt: string) => scryptSync(password, salt, LENGTH, { N: 1024 });

export function keepPassword(password: string): KeptPassword {
  const salt = randomUUID();
  return { salt, hash: hashOf(password, salt).toString('hex') };
}

export const isPassword = (kept: KeptPassword | undefined, password: string) =>
  kept !== undefined && timingSafeEqual(Buffer.from(kept.hash, 'hex'), hashOf(password, kept.salt));
