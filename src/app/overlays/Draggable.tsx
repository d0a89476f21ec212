import type { DrawerNavigationState, ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, PanResponder, StyleSheet, useWindowDimensions } from 'react-native';

import { AI_BOT_ICON } from '@/assets';
import { Image } from '@/components/media/Image';
import { STILL } from '@/components/overlays/useSlide';
import { BUBBLE_SIZE, useFloatingHeight } from '@/components/page/floating';
import { CURRENT_ENV } from '@/config';
import { onKeys } from '@/platform/keys';
import { navigationRef } from '@/shell/navigation';
import { Colors } from '@/theme';

import { useRouteChange } from '../navigation/useRouteChange';
import { inWindow, settle, type Point } from './bubble';
import { LiveChat } from './LiveChat';

/** The side drawer belongs to the navigator, which lies beneath the bubble. */
function useDrawerOpen() {
  const [open, setOpen] = useState(false);
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        const { history } = navigationRef.getRootState() as DrawerNavigationState<ParamListBase>;
        setOpen(history.some(({ type }) => type === 'drawer'));
      }),
    [],
  );
  return open;
}

/** The live-chat bubble: a tap opens the chat, a finger moves it out of the way. */
export function Draggable() {
  const screen = useWindowDimensions();
  const [chatOpen, setChatOpen] = useState(false);
  const [moved, setMoved] = useState<Point>();
  const height = useFloatingHeight();
  const first = { x: screen.width - BUBBLE_SIZE - 10, y: screen.height - BUBBLE_SIZE - height };
  const resting = inWindow(moved ?? first, screen);
  const [offset] = useState(() => new Animated.ValueXY());
  const drawerOpen = useDrawerOpen();
  const openChat = () => setChatOpen(true);
  useRouteChange(() => setChatOpen(false));

  const drop = (dx: number, dy: number) => {
    const target = settle({ x: resting.x + dx, y: resting.y + dy }, resting, screen);
    const toValue = { x: target.x - resting.x, y: target.y - resting.y };
    Animated.spring(offset, { toValue, friction: 5, useNativeDriver: false }).start(() => {
      if (target !== resting) setMoved(target);
      offset.setValue({ x: 0, y: 0 });
    });
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove: Animated.event([null, { dx: offset.x, dy: offset.y }], { useNativeDriver: false }),
    onPanResponderRelease: (_, { dx, dy }) => {
      if (Math.hypot(dx, dy) >= STILL) return drop(dx, dy);
      offset.setValue({ x: 0, y: 0 });
      openChat();
    },
    onPanResponderTerminate: (_, { dx, dy }) => drop(dx, dy),
  });

  if (CURRENT_ENV !== 'prod' || drawerOpen) return null;
  return (
    <>
      <Animated.View
        {...panHandlers}
        role="button"
        aria-label="Open the live chat"
        tabIndex={0}
        {...onKeys({ Enter: openChat, ' ': openChat })}
        onAccessibilityTap={openChat}
        style={[
          styles.bubble,
          { left: resting.x, top: resting.y, transform: offset.getTranslateTransform() },
        ]}
      >
        <Image source={AI_BOT_ICON} style={styles.icon} />
      </Animated.View>
      {chatOpen && <LiveChat onClose={() => setChatOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    width: BUBBLE_SIZE,
    height: BUBBLE_SIZE,
    borderRadius: BUBBLE_SIZE / 2,
    borderWidth: 2,
    borderColor: Colors.yellow,
    backgroundColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 999,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  // Or a browser would drag the picture in place of the bubble.
  icon: { width: 49, height: 49, pointerEvents: 'none' },
});
