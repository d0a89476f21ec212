import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';

import { PillTabs } from '@/components/buttons/PillTabs';

interface ChecklistTabsProps {
  tabs: { value: string; text: string }[];
  value: string;
  onChange: (value: string) => void;
}

/** More tabs than fit side by side: the current one is brought into view. */
export function ChecklistTabs({ tabs, value, onChange }: ChecklistTabsProps) {
  const strip = useRef<ScrollView>(null);
  const widths = useRef({ shown: 0, whole: 0 });
  const index = tabs.findIndex((tab) => tab.value === value);
  const share = index / Math.max(1, tabs.length - 1);
  useEffect(() => {
    const { shown, whole } = widths.current;
    strip.current?.scrollTo({ x: share * Math.max(0, whole - shown) });
  }, [share]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => (widths.current.shown = nativeEvent.layout.width)}
      onContentSizeChange={(width) => (widths.current.whole = width)}
    >
      <PillTabs options={tabs} value={value} onChange={onChange} />
    </ScrollView>
  );
}
