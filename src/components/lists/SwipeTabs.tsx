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
  const start = useRef<Point>(undefined);

  const isSwipe = ({ pageX, pageY }: Point) => {
    if (disabled || !start.current) return false;
    const across = Math.abs(pageX - start.current.pageX);
    return across > CLEARLY && across > 2 * Math.abs(pageY - start.current.pageY);
  };
  const turn = ({ pageX }: Point) => {
    if (!start.current) return;
    const index = options.findIndex((option) => option.value === value);
    const next = options[index + (pageX < start.current.pageX ? 1 : -1)];
    if (next) onChange(next.value);
  };

  return (
    <View
      style={style ?? styles.area}
      // Only touches tell where they start: a mouse drags to mark text.
      onTouchStart={({ nativeEvent }) => {
        start.current = nativeEvent.touches.length === 1 ? nativeEvent.touches[0] : undefined;
      }}
      onMoveShouldSetResponderCapture={({ nativeEvent }) => isSwipe(nativeEvent)}
      onResponderTerminationRequest={() => false}
      onResponderGrant={() => true} // or a list in it would take the swipe, once it goes up or down
      onResponderRelease={({ nativeEvent }) => turn(nativeEvent)}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
