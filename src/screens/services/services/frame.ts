import { useEffect, useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';

import { useStoreDispatch } from '@/store';
import { toggleBottomTabs } from '@/store/ui';
import { useFlip } from '@/store/useFlip';

/** The rest of the page is the map's, and a little more behind the sheet's round corners. */
export const SHEET = '48%';
const MAP = 0.54;

/**
 * The map's height. It stays while the tab bar gives way to the sheet or a keyboard: another one would be another part of
 * the map, which is searched anew.
 */
export function useMapHeight() {
  const { height: window } = useWindowDimensions();
  const [room, setRoom] = useState({ window: 0, height: 0 });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // Beneath another screen it has none.
    if (height > 0 && room.window !== window) setRoom({ window, height: height * MAP });
  };
  return [room.height, onLayout] as const;
}

/** The raised sheet takes the tab bar's place too. */
export function useHiddenTabBar(raised: boolean) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    if (!raised) return;
    dispatch(toggleBottomTabs(true));
    return () => void dispatch(toggleBottomTabs(false));
  }, [raised, dispatch]);
  // Each change of screens brings the bar back, the return to this one as well.
  useFlip(
    ({ ui }) => ui.showBottomTabs,
    (hidden) => {
      if (raised && !hidden) dispatch(toggleBottomTabs(true));
    },
  );
}
