import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Keyboard, Platform, useWindowDimensions, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const GAP = 10;
/** The bubble of the live chat, which floats at the right over the foot of every page. */
export const BUBBLE_SIZE = 70;
export const BUTTON_SIZE = 60;

const ABOVE_BUBBLE = BUBBLE_SIZE + 2 * GAP;
/** The tallest bar of a phone's own at the foot of the window, over which the bubble floats: Android's three buttons. */
const SYSTEM_BAR = Platform.OS === 'web' ? 0 : 48;

/** What a scrolling page leaves free at its end, so that all of it can be brought clear of the bubble. */
export const END_SPACE = ABOVE_BUBBLE + SYSTEM_BAR;
/** The same for a page with floating buttons of its own, which stand above the bubble. */
export const endSpaceWith = (buttons: number) => END_SPACE + buttons * (BUTTON_SIZE + GAP);
export const END_SPACE_WITH_BUTTON = endSpaceWith(1);

/** The bars at the foot of what is on view, one above the other, each with its height. */
const bars = new Map<object, number>();
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

/** What a bar counts as until it has been measured, which is after it's seen. */
const USUAL_HEIGHT = 70;

/** iPhones tell before it moves, so that what makes room moves along. */
const opens = ['keyboardWillShow', 'keyboardDidShow'] as const;
const closes = ['keyboardWillHide', 'keyboardDidHide'] as const;

export function useKeyboardShown() {
  const [shown, setShown] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const events = [
      ...opens.map((name) => Keyboard.addListener(name, () => setShown(true))),
      ...closes.map((name) => Keyboard.addListener(name, () => setShown(false))),
    ];
    return () => events.forEach((event) => event.remove());
  }, []);
  return shown;
}

/**
 * For a bar that stays at the foot of a screen: what floats keeps above it, and the system's own bar or home line
 * covers nothing in it. `padding` is what it leaves free below its contents.
 */
export function useFootBar(padding: number) {
  const onView = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  // The keyboard covers the system's bar: what stands above it needs no room for that.
  const free = useKeyboardShown() ? 0 : bottom;
  const [height, setHeight] = useState(USUAL_HEIGHT);
  useLayoutEffect(() => {
    if (!onView) return;
    const bar = {};
    bars.set(bar, height);
    tell();
    return () => {
      bars.delete(bar);
      tell();
    };
  }, [onView, height]);
  return {
    style: { paddingBottom: padding + free },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const heightOfBars = () => [...bars.values()].reduce((sum, height) => sum + height, 0);

/** How far above the foot of the window what floats has to rest. */
export const useFloatingHeight = () =>
  Math.max(useSyncExternalStore(subscribe, heightOfBars), useSafeAreaInsets().bottom) + GAP;

/** On the narrowest phones large ones would hide half of a list. */
export const useButtonSize = () => (useWindowDimensions().width < 360 ? 44 : BUTTON_SIZE);

/** How far above the foot of its page a floating button stands, with `others` between it and the bubble. */
export function useButtonHeight(others: number) {
  const size = useButtonSize();
  const { bottom } = useSafeAreaInsets();
  const hasBar = useSyncExternalStore(subscribe, heightOfBars) > 0;
  return ABOVE_BUBBLE + others * (size + GAP) + (hasBar ? 0 : bottom);
}
