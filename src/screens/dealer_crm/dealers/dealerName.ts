import type { UserSearchHit } from '@/api/records';

export const dealerName = ({ dealerName: business, firstName, lastName }: UserSearchHit['_source']) =>
  business || (firstName ? [firstName, lastName].filter(Boolean).join(' ') : 'N/A');
