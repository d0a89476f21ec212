import type { LocationData } from '@/api/records';

export const addressLine = ({ address, city, state, zipCode }: LocationData = {}) =>
  [address, city, state, zipCode].filter(Boolean).join(' ');
