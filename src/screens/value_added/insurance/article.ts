import type { Chapter } from '../page/Article';

export const article: Chapter[] = [
  {
    title: 'Welcome to vantrel Motor Insurance',
    lines: [
      'Your vehicle takes you to work, to your family and away on weekends. We help you find the cover that keeps it, and you, safe on the way.',
    ],
  },
  {
    title: 'Why Choose vantrel?',
    lines: [
      '1. Comprehensive coverage: from a scratch in the car park to a total loss, one policy covers it.',
      '2. Customisable plans: you choose what is insured, and pay for nothing else.',
      '3. Quick claims: report a damage from your phone and follow it until it is settled.',
      '4. Support at any hour: somebody answers, day and night.',
      '5. Competitive premiums: our partners compete for your vehicle.',
    ],
  },
  {
    title: 'Coverage Options',
    lines: [
      '- Liability: injury or damage that your vehicle causes to others.',
      '- Own damage: accidents, theft, fire and natural disasters.',
      '- Personal accident cover: for you as the owner and driver.',
      '- Add-ons: roadside assistance, zero depreciation and engine protection.',
    ],
  },
  {
    title: 'Get Your Quote Today',
    lines: [
      'All it takes is the registration certificate and the number plate. Apply now, and our partners come back to you with an offer.',
    ],
  },
];
