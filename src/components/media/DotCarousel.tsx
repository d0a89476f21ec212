import { useIsFocused } from '@react-navigation/native';
import { useEffect, useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { inertWhile } from '@/platform/inert';
import { actOnKey, type KeyPress } from '@/platform/keys';
import { Colors } from '@/theme';

export interface CarouselHandle {
  show: (index: number) => void;
}

interface DotCarouselProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement;
  /** Of one item; else the window's. */
  width?: number;
  /** The item that shows first. */
  startAt?: number;
  loops?: boolean;
  /** Milliseconds until the next item shows by itself. */
  autoplay?: number;
  /** How many items have a dot, from the first on. */
  dots?: number;
  /** White dots over the items, in place of dark ones below them. */
  dotsOver?: boolean;
  onChange?: (index: number) => void;
  ref?: Ref<CarouselHandle>;
}

export function DotCarousel<Item>(props: DotCarouselProps<Item>) {
  const { items, renderItem, startAt = 0, loops, autoplay, dotsOver = false, onChange, ref } = props;
  const { width: windowWidth } = useWindowDimensions();
  const { width = windowWidth, dots = Infinity } = props;
  const dotted = items.slice(0, dots);
  const list = useRef<FlatList<Item>>(null);
  const [index, setIndex] = useState(startAt);
  const [held, setHeld] = useState(false);
  const onScreen = useIsFocused();

  // A loop has its last item once more in front and its first once more behind, to swipe on to.
  const count = items.length;
  const before = loops && count > 1 ? 1 : 0;
  const pages = before ? [...items.slice(-1), ...items, ...items.slice(0, 1)] : items;

  const scrollTo = (page: number, animated = true) =>
    list.current?.scrollToOffset({ offset: page * width, animated });
  useImperativeHandle(ref, () => ({ show: (wanted) => scrollTo(wanted + before) }));

  const turn = (step: 1 | -1) => {
    const page = index + before + step;
    if (page >= 0 && page < pages.length) scrollTo(page);
  };

  const onKeyDown = (event: KeyPress) =>
    actOnKey(event, { ArrowRight: () => turn(1), ArrowLeft: () => turn(-1) });

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    const page = Math.round(position);
    const shown = (page - before + count) % count;
    if (shown !== index) {
      setIndex(shown);
      onChange?.(shown);
    }
    const settled = Math.abs(position - page) * width < 1;
    if (settled && page !== shown + before) scrollTo(shown + before, false);
  };

  const next = (before || index < count - 1 ? index + before + 1 : 0) * width;
  useEffect(() => {
    if (!autoplay || held || !onScreen || count < 2) return;
    const advance = () => list.current?.scrollToOffset({ offset: next, animated: true });
    const timer = setTimeout(advance, autoplay);
    return () => clearTimeout(timer);
  }, [autoplay, held, onScreen, count, next]);

  return (
    <View
      style={{ width }}
      onTouchStart={() => setHeld(true)}
      onTouchEnd={() => setHeld(false)}
      onTouchCancel={() => setHeld(false)}
      // A finger that scrolls leaves too, by the browser's reckoning, while it still holds the list.
      onPointerEnter={({ nativeEvent }) => nativeEvent.pointerType === 'mouse' && setHeld(true)}
      onPointerLeave={({ nativeEvent }) => nativeEvent.pointerType === 'mouse' && setHeld(false)}
      onFocus={() => setHeld(true)}
      onBlur={() => setHeld(false)}
      {...{ onKeyDown }}
    >
      <FlatList
        ref={list}
        horizontal
        pagingEnabled
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        data={pages}
        keyExtractor={(_, page) => String(page)}
        renderItem={({ item, index: page }) => {
          const shown = (page - before + count) % count;
          const onView = shown === index && page === shown + before;
          return (
            <View style={{ width }} aria-hidden={!onView} ref={inertWhile(!onView)}>
              {renderItem(item, shown)}
            </View>
          );
        }}
        getItemLayout={(_, page) => ({ length: width, offset: page * width, index: page })}
        initialScrollIndex={startAt + before}
        initialNumToRender={2}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        scrollEventThrottle={16}
      />
      <View
        role="img"
        aria-label={`${index + 1} of ${count}`}
        style={[styles.dots, dotsOver && styles.dotsOver, dotted.length === 0 && styles.none]}
      >
        {dotted.map((_, dot) => (
          <View
            key={dot}
            style={[
              dotsOver ? styles.whiteDot : styles.dot,
              dot === index && (dotsOver ? styles.currentWhiteDot : styles.currentDot),
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 6, height: 20 },
  /** Above the buttons that lie over the picture's foot; dark, so that a light picture doesn't swallow them. */
  dotsOver: {
    position: 'absolute',
    bottom: 54,
    alignSelf: 'center',
    gap: 0,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
    pointerEvents: 'none',
  },
  none: { opacity: 0 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.lightGray2 },
  currentDot: { width: 22, backgroundColor: Colors.labelColor },
  whiteDot: {
    width: 10,
    height: 10,
    borderRadius: 5,
    marginHorizontal: 4,
    backgroundColor: Colors.white,
    opacity: 0.6,
    transform: [{ scale: 0.6 }],
  },
  currentWhiteDot: { opacity: 1, transform: [{ scale: 1 }] },
});
