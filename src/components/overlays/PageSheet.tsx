import Ionicons from '@expo/vector-icons/Ionicons';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { onKeys } from '@/platform/keys';
import { ownDrags } from '@/platform/ownDrags';
import { useSheetTouches } from '@/platform/sheetTouches';
import { useBackAction } from '@/platform/useBackAction';
import { Colors, Shadows } from '@/theme';

import { END_SPACE } from '../page/floating';
import { pullsSheet, snapHeight, type SnapPoint, type Touch } from './sheetSnaps';
import { useSlide } from './useSlide';

interface PageSheetProps {
  /** What screen readers call it. */
  'aria-label': string;
  /** The height at which it leaves the page beneath in reach. */
  low: SnapPoint;
  /** It covers the page. */
  full: boolean;
  onFullChange: (full: boolean) => void;
  children: ReactNode;
}

/**
 * A sheet that belongs to the page: it lies over the foot of what surrounds it, can be pulled over all of it, and
 * never closes. Its contents scroll at full height only; before, they pull it up.
 */
export function PageSheet({ 'aria-label': name, low, full, onFullChange, children }: PageSheetProps) {
  const [tallest, setTallest] = useState(0);
  const lowest = snapHeight(low, tallest);
  const height = full ? tallest : lowest;
  const slide = useSlide({
    heights: [lowest, tallest],
    lowest,
    tallest,
    onDrop: (to) => {
      slide.slideTo(to);
      onFullChange(to === tallest);
    },
  });

  const contents = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  /** Where a finger came down. A mouse has the handle and its wheel: it would press what it is let go on. */
  const touched = useRef<Touch>(undefined);
  const pulls = (touch: Touch) =>
    touched.current !== undefined && pullsSheet(touched.current, touch, full, scrolled.current <= 0);

  const comeTo = useEffectEvent((to: number) => slide.slideTo(to));
  useEffect(() => {
    if (height > 0) comeTo(height);
  }, [height]);
  // At once: a lowered sheet that is still scrolled would be raised again.
  useLayoutEffect(() => {
    // What can't be scrolled shows its beginning.
    if (!full) contents.current?.scrollTo({ y: 0, animated: false });
  }, [full]);

  function turn() {
    if (!full) Keyboard.dismiss();
    onFullChange(!full);
  }
  useBackAction(() => {
    onFullChange(false);
    return true;
  }, useIsFocused() && full);

  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setTallest(nativeEvent.layout.height)}>
      <Animated.View role="region" aria-label={name} style={[styles.sheet, { height: slide.height }]}>
        <View
          accessible
          role="button"
          aria-label={full ? 'Show less' : 'Show more'}
          tabIndex={0}
          {...onKeys({ Enter: turn, ' ': turn })}
          onAccessibilityTap={turn}
          style={styles.handle}
          onStartShouldSetResponder={() => true}
          {...slide.drag(turn)}
        >
          <Ionicons
            name={full ? 'caret-down-circle' : 'caret-up-circle'}
            size={28}
            color={Colors.primary_Color}
          />
        </View>
        <View
          ref={useSheetTouches({ pulls, onFurther: () => !full && onFullChange(true) })}
          style={styles.contents}
          onTouchStart={({ nativeEvent }) => {
            touched.current = nativeEvent.touches.length === 1 ? nativeEvent.touches[0] : undefined;
          }}
          onTouchEnd={() => {
            touched.current = undefined;
          }}
          onMoveShouldSetResponderCapture={({ nativeEvent }) => pulls(nativeEvent)}
          {...slide.drag()}
        >
          <ScrollView
            ref={contents}
            scrollEnabled={full}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => {
              scrolled.current = nativeEvent.contentOffset.y;
            }}
            contentContainerStyle={styles.end}
          >
            {children}
          </ScrollView>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  sheet: {
    marginTop: 'auto',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  handle: { ...ownDrags, alignItems: 'center', paddingVertical: 6, cursor: 'pointer' },
  contents: { flex: 1 },
  end: { paddingBottom: END_SPACE },
});
