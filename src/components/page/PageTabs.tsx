import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { PillTabs } from '../buttons/PillTabs';
import { ErrorBoundary } from '../states/ErrorBoundary';

interface PageTabsProps<Props extends object> {
  tabs: { text: string; Contents: ComponentType<Props> }[];
  /** What each of them is given. */
  contents: Props;
}

/** Several views of one thing within its page. A tab is drawn when first opened, and kept. */
export function PageTabs<Props extends object>({ tabs, contents }: PageTabsProps<Props>) {
  const [current, setCurrent] = useState(0);
  const [opened, setOpened] = useState([0]);
  const open = (tab: number) => {
    setCurrent(tab);
    setOpened([...opened, tab]);
  };
  return (
    <View>
      <PillTabs
        light
        options={tabs.map(({ text }, value) => ({ text, value }))}
        value={current}
        onChange={open}
      />
      {tabs.map(
        ({ text, Contents }, tab) =>
          opened.includes(tab) && (
            <View key={text} style={tab !== current && styles.hidden}>
              <ErrorBoundary>
                <Contents {...contents} />
              </ErrorBoundary>
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { display: 'none' } });
