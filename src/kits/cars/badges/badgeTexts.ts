import type { BadgeTopic } from './badges';

type Point = [heading: string, text: string];

export const badgeTexts: Record<Exclude<BadgeTopic, 'certified'>, { title: string; points: Point[] }> = {
  partner: {
    title: 'Partner',
    points: [
      [
        '1. Car Listing by Partners:',
        'Dealers from your area list their cars here, with full specifications, features and prices.',
      ],
      [
        '2. Verification Process:',
        'Our team checks the details and pictures of every car, and the identity of the partner who sells it.',
      ],
      [
        '3. Benefits for Users:',
        'You choose among the stock of verified partners and know who stands behind the car you buy.',
      ],
    ],
  },
  direct: {
    title: 'Direct Owner',
    points: [
      [
        '1. Car Listing by Direct Owners:',
        'Private owners list the car they drive themselves, with its specifications, features and price.',
      ],
      [
        '2. Verification Process:',
        'Our team checks the details and pictures of the car, and the identity of its owner.',
      ],
      [
        '3. Benefits for Users:',
        'You talk to the person who knows the car best, and there is no one between you and the owner.',
      ],
    ],
  },
  verified: {
    title: 'Verified User',
    points: [
      [
        '1. Phone Number Verification:',
        'The user has confirmed their phone number with a code that we sent to it.',
      ],
      [
        '2. Identity Verification using Aadhaar and PAN Card:',
        'The Aadhaar and PAN cards of the user have been compared with the official records.',
      ],
      ['3. Car Verification:', "The details of the user's cars have been confirmed before they were listed."],
    ],
  },
  Popular: {
    title: 'Popular Cars',
    points: [
      ['1. Trending in the Market:', 'These cars are in high demand and usually find a buyer quickly.'],
      ['2. Search Volume:', 'Many buyers search for them and open their pages.'],
    ],
  },
  Featured: {
    title: 'Featured Cars',
    points: [
      [
        '1. Selection Criteria:',
        'Featured cars are chosen by popularity, demand and how much buyers engage with them.',
      ],
      ['2. Highlighting:', 'They stand in prominent places of the app and carry a badge.'],
      ['3. Benefits for Users:', 'You see the most sought-after cars first and spend less time searching.'],
    ],
  },
};

interface CertifiedSection {
  heading: string;
  text?: string;
  points?: Point[];
}

export const certifiedText: { title: string; sections: CertifiedSection[]; end: string } = {
  title: 'Certified Cars at Vantrel',
  sections: [
    {
      heading: 'What are Certified Cars?',
      text: 'Certified cars are used cars that our inspectors have examined and that were reconditioned where they needed it. Each one has passed a 150-point inspection.',
    },
    {
      heading: 'Benefits of Buying Certified Cars',
      points: [
        [
          '1. Comprehensive Inspection',
          'Engine, brakes, electrics, body and interior are examined point by point, and the report is yours to read.',
        ],
        ['2. Quality Assurance', 'The car comes with its history report, so you know where it has been.'],
        ['3. Extended Warranty', 'The warranty goes on after the sale and covers the costly repairs.'],
        ['4. Roadside Assistance', 'Help is on its way around the clock, wherever the car has stopped.'],
        [
          '5. Satisfaction Guarantee',
          'If the car is not right for you, you can give it back within the return period.',
        ],
      ],
    },
    {
      heading: 'Why Choose Vantrel?',
      points: [
        [
          'Expertise and Trust',
          'Our inspectors know used cars, and they work for the buyer as much as for the seller.',
        ],
        [
          'Extensive Selection',
          'Hatchbacks, sedans, SUVs and more, from owners and dealers across the country.',
        ],
        ['Competitive Pricing', 'Prices follow the market, so that you pay what the car is worth.'],
        ['Customer Support', 'Our team answers your questions before, during and after the purchase.'],
      ],
    },
  ],
  end: 'Look for the certified badge while you browse, and buy your next car with an easy mind.',
};
