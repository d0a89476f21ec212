/*
 * Seeds savings accounts for three users, whose ids have to match those that the account seeds
 * derive from their row order.
 */
import type { BankAccount } from '../records';
import { bankAccountId } from './ids';

const savings = (no: number, userId: string, name: string, mask: string): BankAccount => ({
  id: bankAccountId(no),
  userId,
  name,
  subtype: 'savings',
  mask,
});

/**
 * Exported on its own as well as listed below. Each call of `bankAccounts` returns this same
 * object in a new array, so a change to it shows everywhere.
 */
export const providerAccount = savings(3, '1008', 'Lakshmi Prasad', '5510');

export const bankAccounts = (): BankAccount[] => [
  savings(1, '1001', 'Aarav Mehta', '4821'),
  savings(2, '1003', 'Priya Nair', '0937'),
  providerAccount,
];
