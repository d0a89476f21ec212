import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { ChipRow, type Chip } from '@/components/buttons/ChipRow';

import { Collapsible } from './Collapsible';

interface FiltersDropdownProps {
  dropDownTitle: string;
  /** What is chosen, each with the press that takes it back; they show under the title, open or closed. */
  chips?: Chip[];
  expandedFilter?: boolean;
  children: ReactNode;
}

/** A section of a filter. */
export function FiltersDropdown(props: FiltersDropdownProps) {
  const { dropDownTitle, chips = [], expandedFilter, children } = props;
  const { height } = useWindowDimensions();
  return (
    <Collapsible
      title={dropDownTitle}
      startsOpen={expandedFilter}
      summary={chips.length > 0 && <ChipRow chips={chips} />}
      style={[styles.section, { marginBottom: height * 0.04 }]}
    >
      {children}
    </Collapsible>
  );
}

const styles = StyleSheet.create({ section: { gap: 8 } });
