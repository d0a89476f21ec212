import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { LoanRequest, UserAccount } from '@/api/records';
import { loanRequest } from '@/api/records/finance';
import { api, type Query } from '@/api/request';

/** Who works for a dealer sees the requests on that dealer's cars, a lender all of them, anybody else the own ones. */
function requestsFor({ dealerUser, role, email }: UserAccount): Query {
  if (dealerUser) return { dealerUser };
  return role === 'loan' ? {} : { user: email };
}

export const getrequestedLoans = async (user: UserAccount) =>
  required(listOf(loanRequest)(await api.get('loans', requestsFor(user))));

/** The car is gone, or on sale again: there is nothing to decide. */
export const isClosed = ({ visible, attributes }: LoanRequest) => Boolean(visible || attributes?.sold);
