import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import { loanRequest } from '@/api/readers';
import type { LoanRequest, UserAccount } from '@/api/records';
import { api, type Query } from '@/api/request';
import { Colors } from '@/theme';

/** Who works for a dealer sees the requests on that dealer's cars, a lender all of them, anybody else the own ones. */
export function requestsFor({ dealerUser, role, email }: UserAccount): Query {
  if (dealerUser) return { dealerUser };
  return role === 'loan' ? {} : { user: email };
}

export const getrequestedLoans = async (user: UserAccount) =>
  required(listOf(loanRequest)(await api.get('loans', requestsFor(user))));

const states = {
  pending: { text: 'In Progress', icon: 'timer-outline', color: Colors.blue },
  accepted: { text: 'Accepted', icon: 'checkmark-circle', color: Colors.green },
  rejected: { text: 'Rejected', icon: 'close-circle', color: Colors.lightRed },
} as const;

export function loanState({ eligible }: LoanRequest) {
  if (eligible === undefined) return states.pending;
  return eligible ? states.accepted : states.rejected;
}

/** The car is gone, or on sale again: there is nothing to decide. */
export const isClosed = ({ visible, attributes }: LoanRequest) => Boolean(visible || attributes?.sold);
