import { Colors } from '@/theme';

export const tabs = [
  { value: 'car_documents', text: 'Car Documents' },
  { value: 'exterior', text: 'Exterior (4)' },
  { value: 'engine', text: 'Engine (4.5)' },
  { value: 'ac', text: 'Ac (4)' },
];

export interface Sample {
  label: string;
  value?: string;
  color?: string;
  pictured?: boolean;
}
export interface SampleGroup {
  heading?: string;
  rows: Sample[];
}

const { green, black, red } = Colors;
const line = (label: string, value: string, color: string): Sample => ({ label, value, color });
const photo = (label: string, value?: string): Sample => ({ label, value, pictured: true });

export const documents: SampleGroup[] = [
  {
    rows: [
      line('RC Availability', 'Okay', green),
      line('Mis Match in RC', 'No Mis Match', black),
      line('RTO NOC Issued', 'No', green),
      line('Insurance Type', 'Insurance Expired', red),
      line('Under Hypothecation', 'No', green),
    ],
  },
  {
    heading: 'Other Info',
    rows: [
      line('Road tax Paid', 'OTT/LTT till 12 jult 2035', black),
      line('Partipeshi Request', 'Yes (100 Days)', red),
      line('Duplicate Key', 'Yes', green),
      line('Chessis Number Embossing', 'Ok', green),
    ],
  },
  {
    heading: 'Registration & Fitness',
    rows: [
      line('Manufacturing Date', 'Oct 2019', black),
      line('Registration Date', 'Jul 2020', black),
      line('RTO', 'DL-35 (Delhi)', black),
      line('Fitness Upto', '12-jul-2035', green),
      line('CNG/LPG Fitment in RC', 'N/A', green),
    ],
  },
];

export const exterior: SampleGroup[] = [
  { rows: [photo('Pillar,Apron,Boot Floor,Cowl Top')] },
  {
    heading: 'Ext.Panels',
    rows: [
      photo('Roof,Dicky Door / Boot Door, Left Quarter Panel'),
      photo('Bonnet/Hood', 'Dented'),
      photo('Left Door Front', 'Scratched'),
      photo('Left Door Rear', 'Dented'),
      photo('Right Door Front', 'Scratched'),
      photo('Right Door Rear', 'Dented'),
    ],
  },
  {
    heading: 'Tyres',
    rows: [
      photo('LHS Front Tyre', '53-69%'),
      photo('RHS Front Tyre', '69%-85%'),
      photo('LHS Rear Tyre', '53-69%'),
      photo('RHS Rear Tyre', '53-69%'),
      photo('Spare Tyre', '53-69%'),
    ],
  },
  {
    heading: 'Windshield and Lights',
    rows: [
      { label: 'Windshield,Light,ORVM-Manual / Electrical' },
      photo('Front Bumper', 'Dented'),
      photo('Rear Bumper', 'Dented'),
    ],
  },
];
