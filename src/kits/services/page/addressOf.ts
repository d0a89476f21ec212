import type { ServiceListing } from '@/api/records';

/** "Alwal, Telangana, 500010". */
export const addressOf = ({ city, state, zipCode }: ServiceListing) =>
  [city, state, zipCode].filter(Boolean).join(', ');
