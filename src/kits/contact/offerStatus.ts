/** The `status` of an offer's thread. */
export const OFFER_STATUS = { ACCEPTED: 1, REJECTED: 2, PROCESSING: 3, COMPLETED: 4 };
