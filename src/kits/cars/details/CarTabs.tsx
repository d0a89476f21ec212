import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { PillTabs } from '@/components/buttons/PillTabs';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';

import { CarDeails } from './CarDeails';
import { Condition } from './Condition';
import { Features } from './Features';

const tabs = [
  { text: 'Details', Contents: CarDeails },
  { text: 'Features', Contents: Features },
  { text: 'Condition', Contents: Condition },
];
const options = tabs.map(({ text }, value) => ({ text, value }));

/** All that is told about a car, on its page and in its seller's preview. A tab is drawn when first opened, and kept. */
export function CarTabs({ car }: { car: CarListing }) {
  const [current, setCurrent] = useState(0);
  const [opened, setOpened] = useState([0]);
  const open = (tab: number) => {
    setCurrent(tab);
    setOpened([...opened, tab]);
  };
  return (
    <View>
      <PillTabs light options={options} value={current} onChange={open} />
      {tabs.map(
        ({ text, Contents }, tab) =>
          opened.includes(tab) && (
            <View key={text} style={tab !== current && styles.hidden}>
              <ErrorBoundary>
                <Contents car={car} />
              </ErrorBoundary>
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
