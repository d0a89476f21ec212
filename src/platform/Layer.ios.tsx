import {
  createContext,
  use,
  useDeferredValue,
  useEffect,
  useState,
  type ComponentType,
  type Context,
  type PropsWithChildren,
} from 'react';
import { Animated, Keyboard, Modal, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { LayerProps } from './Layer';

/** By these a list knows that it stands in another one, and then leaves the scrolling to it. The types lack them. */
const { Context: OwnLists } = Modal as unknown as { Context: ComponentType<PropsWithChildren> };
const { Context: OwnScrolling } = ScrollView as unknown as { Context: Context<unknown> };

/**
 * A plain view of the window. React Native's modal is a page of the system's own here, as the photo library, the share
 * sheet and the payment gateway are: of these only one opens at a time, and it takes along what was opened from it.
 *
 * What opens later lies on top, also over those pages: show a layer first and open the page second.
 */
export function Layer(props: LayerProps) {
  const isInner = use(WithinLayer);
  // Mounted in the same update, the inner one of two layers would lie beneath the outer one.
  const isOuterThere = useDeferredValue(true, !isInner);
  return isOuterThere && <WindowView {...props} />;
}

const WithinLayer = createContext(false);

function WindowView({ animationType = 'none', onRequestClose, children, ...view }: LayerProps) {
  const { height } = useWindowDimensions();
  /** From 0 to 1, in place. */
  const [arrival] = useState(() => new Animated.Value(animationType === 'none' ? 1 : 0));
  useEffect(() => {
    Keyboard.dismiss();
    Animated.timing(arrival, { toValue: 1, duration: 300, useNativeDriver: true }).start();
  }, [arrival]);
  const look = {
    none: undefined,
    fade: { opacity: arrival },
    slide: {
      transform: [{ translateY: arrival.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }],
    },
  }[animationType];
  return (
    <FullWindowOverlay>
      {/* One view around everything: the window's would lose the order of several. */}
      <Animated.View
        {...view}
        collapsable={false}
        style={[styles.fill, look]}
        onAccessibilityEscape={onRequestClose}
        // A press that nothing in here takes would go on to what the layer is written in.
        onStartShouldSetResponder={() => true}
      >
        <OwnLists>
          <OwnScrolling.Provider value={null}>
            <WithinLayer value>{children}</WithinLayer>
          </OwnScrolling.Provider>
        </OwnLists>
      </Animated.View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
