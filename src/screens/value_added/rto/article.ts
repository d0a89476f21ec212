import { VAHAN_SMS_NUMBER, VAHAN_URL } from '@/config';

import type { Chapter } from '../page/Article';

export const article: Chapter[] = [
  {
    title: 'State-wise Vehicle Registration Details',
    lines: [
      'The RTO database of vantrel covers every Regional Transport Office in India’s 29 states and 7 union territories. From a registration number it tells the state and the city in which the vehicle is registered, and the address, phone number and e-mail of the office.',
    ],
  },
  {
    title: 'Car Ownership Information',
    lines: [
      'Who owns a vehicle is recorded in VAHAN, the national register of the Ministry of Road Transport and Highways. Anybody can look a vehicle up on its portals by the registration number.',
    ],
  },
  {
    title: 'What Else Can You Find Out?',
    lines: [
      'The registration, engine and chassis numbers of a vehicle reveal more about it:',
      '• The owner’s name',
      '• The date of registration',
      '• The fuel type',
      '• The maker and the model',
      '• The class of the vehicle',
      '• The road tax',
      '• When the insurance expires',
      '• When the fitness or the registration expires',
      '• The status of the RC',
      '• The emission norms',
      '• When the pollution under control certificate expires',
    ],
  },
  {
    title: 'Does VAHAN Charge for Vehicle Details?',
    lines: [
      'No. The government’s own portal shows the details of a vehicle without a fee.',
      'All you need is an account there, which you make with your mobile number.',
    ],
  },
  {
    title: 'How to Find the Owner on the VAHAN Portal',
    lines: ['With the registration number at hand, it takes a few minutes:'],
    steps: [
      `Step 1: Open the citizens’ login at ${VAHAN_URL}`,
      'Step 2: Create an account with your mobile number.',
      'Step 3: Choose “Know Your Vehicle Details”.',
      'Step 4: Enter the registration number.',
      'Step 5: Press “Search Vehicle”.',
      'Step 6: Read the details of the owner.',
      'Read More: How to Transfer the Ownership of a Vehicle',
    ],
  },
  {
    title: 'How to Get Registration Information by SMS',
    lines: [
      'Without an internet connection, a text message does as well:',
      `• Send an SMS to ${VAHAN_SMS_NUMBER}.`,
      '• Write VAHAN, a blank and the registration number.',
      '• For example: VAHAN TS09AB1234',
      '• The details come back by SMS.',
    ],
  },
  {
    title: 'Digital Copies of Vehicle Documents',
    lines: [
      'Documents that the government’s official apps show from VAHAN are valid throughout India, just like those on paper. The offices share one central database, so a vehicle’s details are the same wherever you ask.',
    ],
  },
];
