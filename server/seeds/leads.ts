import { mediaKey } from '../http/json';
import type {
  Car,
  DealerVisits,
  Lead,
  LeadNote,
  LeadType,
  LoanRequest,
  TestDrive,
  VehicleLead,
} from '../records';
import { DAY, dayAt, HOUR } from '../time';
import { carId, email, leadId, loanId, testDriveId, vehicleLeadId } from './ids';

type Row = [
  no: number,
  type: LeadType,
  car: number,
  buyer: string,
  number: string,
  daysAgo: number,
  status: Lead['status'],
  note: string,
];

// The dealer's direct ones fill more than a page.
// prettier-ignore
const rows: Row[] = [
  [1,  'direct',   4,  'Aarav Mehta',    '9000000001', 1,  'green',  'Comes for a test drive tomorrow.'],
  [2,  'direct',   28, 'Divya Menon',    '9100000021', 2,  'yellow', 'Asks whether the LPG kit is on the papers.'],
  [3,  'direct',   29, 'Karthik Subbu',  '9100000022', 4,  'red',    ''],
  [4,  'direct',   31, 'Farhan Ali',     '9100000023', 6,  'green',  'Has a loan, needs the invoice.'],
  [5,  'direct',   33, 'Sneha Kapoor',   '9100000024', 9,  'yellow', 'Call again after the holidays.'],
  [6,  'direct',   35, 'Joseph Mathew',  '9100000025', 12, 'red',    ''],
  [7,  'call',     30, 'Ritu Bansal',    '9100000026', 3,  'yellow', ''],
  [8,  'scanned',  32, 'Ganesh Patil',   '9100000027', 5,  'red',    'Scanned the poster at the showroom.'],
  [9,  'whatsapp', 34, 'Ananya Bose',    '9100000028', 2,  'green',  ''],
  [11, 'direct',   3,  'Aarav Mehta',    '9000000001', 1,  'red',    ''],
  [12, 'direct',   1,  'Manoj Tiwari',   '9100000029', 8,  'yellow', 'Wants to see it on Sunday.'],
  // On the free dealer plan the first of these opens, the second doesn't.
  [13, 'direct',   42, 'Pooja Chawla',   '9100000030', 2,  'green',  'Offers to pay in cash.'],
  [14, 'call',     42, 'Imtiaz Khan',    '9100000031', 3,  'yellow', ''],
];

export const leads = (now: number): Lead[] =>
  rows.map(([no, leadType, car, buyer, number, daysAgo, status, text]) => {
    const [firstName = '', lastName = ''] = buyer.split(' ');
    const date = now - daysAgo * DAY;
    const entry = (note: string, more: Partial<LeadNote> = {}): LeadNote[] =>
      note ? [{ note, date: date + HOUR, type: 'seller', ...more }] : [];
    return {
      id: leadId(no),
      leadType,
      date,
      status,
      carId: carId(car),
      buyer: { firstName, lastName, number },
      notes: entry(text),
      callList:
        leadType === 'call' ? entry('Asked for the last price', { file: mediaKey('leads/call.mp3') }) : [],
      whatsappList:
        leadType === 'whatsapp'
          ? entry('Message', { type: 'buyer', message: 'Hello, is the car still available?' })
          : [],
    };
  });

/** Whoever looks after the talks and test drives of car 4 has spoken with its seller. */
export const vehicleLeads = (now: number, cars: Car[]): VehicleLead[] =>
  (['offer', 'test_drive'] as const).map((leadType, index) => ({
    id: vehicleLeadId(index + 1),
    vin: cars.find((car) => car.carId === carId(4))?.vin ?? '',
    leadType,
    notes: [
      {
        note:
          leadType === 'offer' ? 'Would go down by ₹20,000.' : 'The car is ready from ten in the morning.',
        date: now - (index + 1) * DAY,
        file: mediaKey(`leads/${leadType}.mp3`),
      },
    ],
    images: [],
  }));

/** Undecided, granted and declined. */
export const loans = (now: number): LoanRequest[] =>
  [undefined, true, false].map((eligible, index) => ({
    id: loanId(index + 1),
    carId: carId(31 + index),
    userEmail: email('buyer'),
    amount: 400000 + index * 150000,
    date: now - (index * 6 + 1) * DAY,
    ...(eligible !== undefined && { eligible }),
  }));

export const testDrives = (now: number): TestDrive[] => {
  const drive = { buyerId: email('buyer'), amount: 0, area: '', booked: true };
  return [
    {
      ...drive,
      id: testDriveId(1),
      carId: carId(4),
      sellerId: email('dealer'),
      scheduled: dayAt(now, 1, 11),
    },
    {
      ...drive,
      id: testDriveId(2),
      carId: carId(2),
      sellerId: email('seller'),
      scheduled: dayAt(now, 2, 16),
      amount: 500,
      area: 'Jayabheri Park, Kompally',
      houseNo: '12',
      location: { latitude: 17.5471, longitude: 78.4842 },
    },
    {
      ...drive,
      id: testDriveId(3),
      carId: carId(3),
      sellerId: email('seller'),
      scheduled: dayAt(now, -5, 10),
    },
  ];
};

export const dealerVisits = (now: number): DealerVisits[] => [
  {
    dealer: email('dealer'),
    agent: email('agent'),
    visited: true,
    notes: [
      { date: now - 3 * DAY, note: 'Showed the new poster. Wants to certify five more cars.', images: [] },
    ],
  },
  { dealer: email('smalldealer'), agent: email('agent'), visited: false, notes: [] },
];
