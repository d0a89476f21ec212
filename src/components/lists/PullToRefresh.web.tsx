import { useState, type PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/theme';

import { usePull, type PullToRefreshProps } from './usePull';

interface WebProps extends PullToRefreshProps {
  style?: StyleProp<ViewStyle>;
}

interface Contact {
  currentTarget: HTMLElement;
  nativeEvent: { pageY: number; touches?: ArrayLike<{ pageY: number }> };
}

const height = ({ nativeEvent }: Contact) => (nativeEvent.touches?.[0] ?? nativeEvent).pageY;

const ENOUGH = 60;

/** Browsers have no such control. The scrolling view wraps itself in this one and hands over its style. */
export function PullToRefresh({ style, children, ...props }: PropsWithChildren<WebProps>) {
  const { refreshing, onRefresh } = usePull(props);
  const [start, setStart] = useState<number>();
  const [pulled, setPulled] = useState(0);

  const begin = (contact: Contact) => {
    const atTop = contact.currentTarget.lastElementChild?.scrollTop === 0;
    if (atTop && !refreshing) setStart(height(contact));
  };
  const pull = (contact: Contact) => {
    // Half as far as the finger, as phones do it.
    if (start !== undefined) setPulled(Math.min(ENOUGH, Math.max(0, (height(contact) - start) / 2)));
  };
  const end = () => {
    if (pulled === ENOUGH) onRefresh();
    setStart(undefined);
    setPulled(0);
  };

  const touch = { onTouchStart: begin, onTouchMove: pull, onTouchEnd: end, onTouchCancel: end };
  const mouse = { onMouseDown: begin, onMouseMove: pull, onMouseUp: end, onMouseLeave: end };
  return (
    <View style={[style, start !== undefined && styles.held]} {...(touch as object)} {...mouse}>
      <View style={[styles.mark, { height: refreshing ? ENOUGH : pulled }]}>
        {(refreshing || pulled > 0) && (
          <ActivityIndicator
            accessibilityLabel="Refreshing"
            color={Colors.primary_Color}
            animating={refreshing || pulled === ENOUGH}
            hidesWhenStopped={false}
          />
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A mouse would mark the text that it passes.
  held: { userSelect: 'none', overflow: 'hidden' },
  mark: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
