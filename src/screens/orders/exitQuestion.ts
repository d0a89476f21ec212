/** Of a buyer who has begun to buy a car. */
export const exitQuestion = {
  question: 'Are you sure you want to exit checkout for this vehicle?',
  no: 'Return to Checkout',
  // It goes on from the step saved last.
  harmless: true,
};
