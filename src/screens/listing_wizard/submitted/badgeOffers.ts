/** What a seller may pay for once a listing is submitted. The operator sets the sums; these are only its words. */
export const badgeOffers = [
  {
    type: 'boost',
    title: 'VTL Ease (₹250)',
    features: [
      'With upto 6x times more views than regular ads',
      'Attract potential buyers',
      'Easy to spot and buy option for buyers, qualified traffic for sellers',
      'One step away from being ahead of sellers',
    ],
  },
  {
    type: 'diamond',
    title: 'VTL Elite (₹500)',
    features: [
      'Pay Now',
      'Top List',
      'Featured',
      'Moneyback',
      'Notification to Buyers',
      'Verify',
      'RC Verification',
      'Phone Verification',
      'Receive Funds Securely',
    ],
  },
] as const;

export type BadgeOffer = (typeof badgeOffers)[number];
