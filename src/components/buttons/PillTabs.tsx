/*
 * Shows `ChoiceButtons` as tabs, either plain or within a sideways scroller. The scroller collects
 * its own width and each tab's place from layout events, and from these it centres the chosen tab
 * whenever the choice or a measurement changes.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type LayoutRectangle } from 'react-native';

import { ChoiceButtons, type ChoiceButtonsProps } from './ChoiceButtons';

interface PillTabsProps<Value> extends Omit<ChoiceButtonsProps<Value>, 'look' | 'onButtonLayout'> {
  /** The chosen tab is a white chip on a light strip; otherwise it is filled dark. */
  light?: boolean;
  /** For more tabs than the screen is wide: they scroll sideways, the chosen one into view. */
  scrolls?: boolean;
}

export function PillTabs<Value extends string | number>(props: PillTabsProps<Value>) {
  const { light, scrolls, ...tabs } = props;
  const look = light ? 'chips' : 'tabs';
  return scrolls ? <ScrollingTabs {...tabs} look={look} /> : <ChoiceButtons {...tabs} look={look} />;
}

function ScrollingTabs<Value extends string | number>({ style, ...tabs }: ChoiceButtonsProps<Value>) {
  const bar = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  // Copied at each report, as React skips a render for the same map. The updater form keeps tabs
  // that report before the next render from overwriting one another.
  const [places, setPlaces] = useState(new Map<Value, LayoutRectangle>());
  // Undefined until the chosen tab has been laid out; nothing scrolls before that.
  const chosen = tabs.value === undefined ? undefined : places.get(tabs.value);
  const middle = chosen && chosen.x + chosen.width / 2;

  // In a bar 360 wide, a tab at 300 of width 80 has its middle at 340 and scrolls to 160. One with
  // its middle at 40 would give -140, so it stays at 0.
  useEffect(() => {
    if (middle !== undefined) bar.current?.scrollTo({ x: Math.max(0, middle - width / 2) });
  }, [middle, width]);

  return (
    <ScrollView
      ref={bar}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, style]}
      contentContainerStyle={styles.tabs}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <ChoiceButtons
        {...tabs}
        style={styles.tabs}
        onButtonLayout={(value, place) => setPlaces((known) => new Map(known).set(value, place))}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ bar: { flexGrow: 0, flexShrink: 0 }, tabs: { flexGrow: 1 } });
