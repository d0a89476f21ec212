import { Platform } from 'react-native';

import { GOOGLE_APP_URL, IOS_APP_URL } from '@/config';
import { formatCurrency } from '@/utils/format';

const STORE = Platform.OS === 'ios' ? IOS_APP_URL : GOOGLE_APP_URL;

/** Whoever has no code yet still can tell others of the app. */
export const invitation = (code: string) =>
  code === ''
    ? `Sell your car quickly on vantrel. Install the app ${STORE}`
    : `Use this promo code: ${code} to sell your car quickly on vantrel. Install the app ${STORE}`;

/** Each with its title. */
export const instructions: [title: string, text: string][] = [
  [
    'Share Your Code',
    `Send your promo code to friends and family and post it on social media. A car counts once it is uploaded with your code and promoted for ${formatCurrency(500)}.`,
  ],
  [
    'Make Sure It Is Used',
    'Ask them to enter your code when they upload their cars; it can’t be added later.',
  ],
  ['Upload More Cars', 'The more cars are uploaded with your code, the higher your reward.'],
  [
    'Rewards',
    'Your friends’ cars are promoted and sell more easily, and you earn a free match ticket to the cricket event.',
  ],
  [
    'Redeem Your Ticket',
    'Once you have reached a reward, press Claim and give your UPI id. The money for the ticket is sent there.',
  ],
  ['Spread the Word', 'The offer is open to everybody, so tell others about it.'],
  ['Terms and Conditions', 'Please read the terms and conditions in the menu before you take part.'],
];
