/** Asked of buyers who are about to leave a purchase half way. */
export const exitQuestion = {
  question: 'Are you sure you want to exit checkout for this vehicle?',
  no: 'Return to Checkout',
  // Whoever comes back goes on from the step saved last.
  harmless: true,
};
