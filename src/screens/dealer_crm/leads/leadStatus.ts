import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

import { Colors } from '@/theme';

import type { Lead } from './records';

export type LeadStatus = NonNullable<Lead['status']>;

interface Rating {
  value: LeadStatus;
  /** On a lead. */
  text: string;
  /** Where one is chosen. */
  label: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  color: string;
}

const attention: Rating = {
  value: 'red',
  text: 'Attention',
  label: 'Attention',
  icon: 'close-circle',
  color: Colors.red,
};

/** How the seller rates a lead, the best first. */
export const ratings: Rating[] = [
  { value: 'green', text: 'Good', label: 'Good', icon: 'checkmark-circle', color: Colors.green },
  { value: 'yellow', text: 'Possible', label: 'Maybe', icon: 'warning', color: Colors.yellow },
  attention,
];

/** One that nobody has rated yet asks for attention. */
export const ratingOf = (status: LeadStatus | undefined) =>
  ratings.find(({ value }) => value === status) ?? attention;
