import { StyleSheet } from 'react-native';

import type { SellerCar } from '@/api/records';
import { PillTabs } from '@/components/buttons/PillTabs';
import { PagedList } from '@/components/lists/PagedList';
import { SwipeTabs } from '@/components/lists/SwipeTabs';
import { Colors } from '@/theme';

import { useInspectedCars } from './useInspectedCars';

interface InspectedListProps {
  /** Whose cars; without it, those that the signed-in certifier inspects. */
  sellerId?: string;
  /** What the list of cars without a finished report is called. */
  pending: string;
  completed: boolean;
  onChange: (completed: boolean) => void;
  empty: string;
  renderRow: (car: SellerCar) => React.ReactElement;
}

/** Cars under inspection and certified ones, behind a tab each. */
export function InspectedList(props: InspectedListProps) {
  const { sellerId, pending, completed, onChange, empty, renderRow } = props;
  const lists = useInspectedCars({ sellerId, completed });
  const tabs = [
    { value: 'pending', text: pending },
    { value: 'completed', text: 'Completed' },
  ] as const;
  type Tab = (typeof tabs)[number]['value'];
  const tab: Tab = completed ? 'completed' : 'pending';
  const change = (chosen: Tab) => {
    onChange(chosen === 'completed');
    if (lists[chosen].data) void lists[chosen].refetch();
  };
  return (
    <>
      <PillTabs options={tabs} value={tab} onChange={change} style={styles.tabs} />
      <SwipeTabs options={tabs} value={tab} onChange={change}>
        <PagedList
          key={tab}
          list={lists[tab]}
          empty={empty}
          contentContainerStyle={styles.rows}
          renderRow={renderRow}
        />
      </SwipeTabs>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12, backgroundColor: Colors.white },
  rows: { paddingTop: 12 },
});
