import type { Chapter } from '../page/Article';

export const policy: Chapter[] = [
  {
    title: '1. Introduction',
    lines: [
      'This policy explains how vantrel finds out, before you choose a car, how much you can borrow for it.',
    ],
  },
  {
    title: '2. Eligibility',
    lines: [
      '- You are at least 21 years old and live in India.',
      '- You have a valid PAN and a permanent address.',
      '- You are salaried or run a business of your own.',
      '- Your monthly income covers the new instalments beside those that you pay already.',
      '- Your credit history shows that earlier loans were paid back in time.',
    ],
  },
  {
    title: '3. Application Process',
    lines: [
      '- You apply within the app, in three short steps: identity, address and income.',
      '- No papers are needed at this point; please give the same details as on your documents.',
      '- Asking for a pre-approval costs nothing and binds you to nothing.',
    ],
  },
  {
    title: '4. Pre-Approval Decision',
    lines: [
      '- The decision comes at once, after the last step.',
      '- It names the maximum amount that you can borrow and your credit score.',
      '- If the answer is no, you can apply again as soon as your circumstances have changed.',
    ],
  },
  {
    title: '5. Loan Customization',
    lines: [
      '- You choose the down payment, the term and, where several are offered, the interest rate.',
      '- The EMI calculator shows what each choice costs a month.',
    ],
  },
  {
    title: '6. Vehicle Search Integration',
    lines: [
      '- Your limit goes along while you look for a car.',
      '- Cars show what they would cost you a month.',
      '- You ask for the loan on the page of the car that you have chosen.',
    ],
  },
  {
    title: '7. Document Management',
    lines: [
      '- Pictures of your PAN and Aadhaar cards are asked for with your first request only.',
      '- They are kept safely and shown to nobody but those who decide about your request.',
    ],
  },
  {
    title: '8. Communication Channels',
    lines: [
      '- Loan officers write to you in the app or call the number in your profile.',
      '- You can reach them by the same ways, or through Help in the menu.',
    ],
  },
  {
    title: '9. Loan Approval and Disbursement',
    lines: [
      '- The final approval follows once your documents and the car have been checked.',
      '- The amount is paid to the dealer or seller directly.',
    ],
  },
  {
    title: '10. Account Management',
    lines: [
      '- Your requests and how they stand are listed under My Loans.',
      '- Please keep your address and phone number up to date for as long as a loan runs.',
    ],
  },
  {
    title: '11. Security and Compliance',
    lines: [
      '- Your details travel encrypted and are used for your loan only.',
      '- Lenders on vantrel work under the rules of the Reserve Bank of India.',
      '- You can ask at any time which of your details are kept, and have them corrected.',
    ],
  },
];
