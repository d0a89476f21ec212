import type { ComponentProps } from 'react';

import { indianStates } from '@/utils/indianStates';

import { UIModalDropdown } from './UIModalDropdown';

const states = indianStates.map(({ name, abbreviation }) => ({ Name: name, value: abbreviation }));

interface StateFieldProps extends Pick<
  ComponentProps<typeof UIModalDropdown>,
  'label' | 'error' | 'contentContainerStyle'
> {
  /** The state's abbreviation, as records hold it. Another one shows as none. */
  value: string;
  onChange: (abbreviation: string) => void;
}

/** Where in India an address lies. */
export const StateField = ({ value, onChange, label, ...field }: StateFieldProps) => (
  <UIModalDropdown
    data={states}
    initial={states.find((state) => state.value === value)}
    label={value === '' ? label : ''}
    aria-label="State"
    onSelected={(state) => onChange(state.value ?? '')}
    {...field}
  />
);
