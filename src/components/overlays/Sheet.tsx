import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFocusInside } from '@/platform/focusInside';
import { ownDrags } from '@/platform/ownDrags';
import { Colors, Fonts, Shadows } from '@/theme';

import { Overlay } from './Overlay';
import { snapHeight, type SnapPoint } from './sheetSnaps';
import { useSlide } from './useSlide';

export interface SheetHandle {
  /** Opens at the first snap point that isn't "closed", and comes back there when already open. */
  present: () => void;
  dismiss: () => void;
  snapToIndex: (index: number) => void;
}

interface SheetProps {
  ref?: Ref<SheetHandle>;
  /** How high it may get. With less to show it is lower, unless its contents scroll by themselves. */
  snapPoints?: SnapPoint[];
  title?: string;
  /** What screen readers call a sheet without a title. */
  'aria-label'?: string;
  /** Called after every closing, whoever closed it. */
  onClose?: () => void;
  /** While set, the user can't close it: for work that mustn't be left. */
  locked?: boolean;
  /** False for contents that scroll by themselves, such as a list. */
  scrolls?: boolean;
  children: ReactNode;
}

/** The backdrop darkens as the sheet rises. */
const fade = { inputRange: [0, 200], outputRange: [0, 1], extrapolate: 'clamp' as const };

/** A sheet that rises from the bottom. Its handle drags it between the snap points, and down to close it. */
export function Sheet({
  ref,
  snapPoints = ['50%'],
  title,
  'aria-label': name = title ?? '',
  onClose,
  locked = false,
  scrolls = true,
  children,
}: SheetProps) {
  const insets = useSafeAreaInsets();
  const available = useWindowDimensions().height - insets.top;
  const heights = snapPoints.map((point) => snapHeight(point, available));
  const [open, setOpen] = useState(false);
  const focus = useFocusInside(open);
  const { height, target, drag, onLayout, ...slide } = useSlide({
    heights,
    tallest: available,
    onDrop: slideTo,
  });

  function slideTo(to: number) {
    if (to === 0 && target.current === 0) return;
    if (to > 0) setOpen(true);
    slide.slideTo(to, () => {
      // Also when it was cut short, as by another screen. Only a sheet that rises again stays open.
      if (to > 0 || target.current > 0) return;
      setOpen(false);
      onClose?.();
    });
  }
  const dismiss = () => slideTo(0);

  useImperativeHandle(ref, () => ({
    present: () => slideTo(heights.find((point) => point > 0) ?? available),
    dismiss,
    snapToIndex: (index) => slideTo(heights[index] ?? target.current),
  }));

  return (
    <Overlay aria-label={name} visible={open} onRequestClose={() => !locked && dismiss()}>
      <Animated.View
        testID="sheet-backdrop"
        style={[styles.backdrop, { opacity: height.interpolate(fade) }]}
        onStartShouldSetResponder={() => !locked}
        onResponderRelease={dismiss}
      />
      <Animated.View
        ref={focus}
        tabIndex={-1}
        style={[styles.sheet, scrolls ? { maxHeight: height } : { height }]}
        onLayout={onLayout}
      >
        <View
          testID="sheet-handle"
          style={styles.grip}
          onStartShouldSetResponder={() => target.current > 0 && !locked} // on its way out it can't be caught
          {...drag()}
        >
          <View style={styles.bar} />
          {title ? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          ) : null}
        </View>
        {scrolls ? (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: insets.bottom }}
          >
            {children}
          </ScrollView>
        ) : (
          <View style={styles.contents}>{children}</View>
        )}
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    marginTop: 'auto',
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
    ...Shadows.floating,
  },
  grip: { ...ownDrags, paddingTop: 10, paddingBottom: 10, cursor: 'pointer' },
  bar: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: Colors.lightGray2 },
  title: {
    ...Fonts.fontSemiBold,
    ...Fonts.h3,
    marginTop: 8,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: Colors.labelColor,
  },
  contents: { flex: 1 },
});
