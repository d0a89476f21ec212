import type { UserSearchHit } from '@/api/records';
import { knownName } from '@/utils/names';

export const dealerName = (dealer: UserSearchHit['_source']) =>
  dealer.dealerName || (dealer.firstName ? knownName(dealer) : 'N/A');
