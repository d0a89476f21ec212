import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type NativeTouchEvent, type StyleProp, type ViewStyle } from 'react-native';

interface SwipeTabsProps<Value> {
  /** As the tab bar above has them. */
  options: readonly { value: Value }[];
  value: Value;
  onChange: (value: Value) => void;
  /** What is shown takes sideways movements itself. */
  disabled?: boolean;
  /** Without measures of its own it fills its place. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

type Point = Pick<NativeTouchEvent, 'pageX' | 'pageY'>;

/** From here on a movement is none of a tap or of scrolling. */
const CLEARLY = 24;

/** What a tab bar shows: a finger that moves sideways over it leads to the next tab or the one before. */
export function SwipeTabs<Value>({
  options,
  value,
  onChange,
  disabled,
  style,
  children,
}: SwipeTabsProps<Value>) {
  /** Where the finger came down that is here now. One in an overlay that was opened from here isn't. */
  const touched = useRef<Point>(undefined);
  const swipedFrom = useRef(0);

  const isSwipe = ({ pageX, pageY }: Point) => {
    if (disabled || !touched.current) return false;
    const across = Math.abs(pageX - touched.current.pageX);
    return across > CLEARLY && across > 2 * Math.abs(pageY - touched.current.pageY);
  };
  const turn = ({ pageX }: Point) => {
    const index = options.findIndex((option) => option.value === value);
    const next = options[index + (pageX < swipedFrom.current ? 1 : -1)];
    if (next) onChange(next.value);
  };
  const forget = () => {
    touched.current = undefined;
  };

  return (
    <View
      style={style ?? styles.area}
      // Only touches tell where they start: a mouse drags to mark text.
      onTouchStart={({ nativeEvent }) => {
        touched.current = nativeEvent.touches.length === 1 ? nativeEvent.touches[0] : undefined;
      }}
      onTouchEnd={forget}
      onTouchCancel={forget}
      onMoveShouldSetResponderCapture={({ nativeEvent }) => isSwipe(nativeEvent)}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        swipedFrom.current = touched.current?.pageX ?? nativeEvent.pageX;
        return true; // or a list in it would take the swipe, once it goes up or down
      }}
      onResponderRelease={({ nativeEvent }) => turn(nativeEvent)}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
