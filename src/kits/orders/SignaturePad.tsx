import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { ownDrags } from '@/platform/ownDrags';
import { Path, Picture, Svg } from '@/platform/svg';
import { Colors } from '@/theme';

interface SignaturePadProps {
  /** The signature as the host holds it, a data address. Emptying it clears the pad. */
  signData?: string | null;
  /** Gets the whole drawing as a PNG after each stroke. */
  setsignData: (image: string) => void;
  onBegin?: () => void;
  /** After the image has been handed over. */
  onEnd?: () => void;
}

const point = ({ nativeEvent }: GestureResponderEvent) =>
  `${Math.round(nativeEvent.locationX)} ${Math.round(nativeEvent.locationY)}`;

/** How far a finger slips in a tap. */
const DOT = 10;

/** Takes a signature by finger or mouse. While signing, the host keeps the page from scrolling. */
export function SignaturePad({ signData, setsignData, onBegin, onEnd }: SignaturePadProps) {
  const held = signData ?? '';
  const canvas = useRef<Svg>(null);
  const [strokes, setStrokes] = useState<string[]>([]);
  const [background, setBackground] = useState(held);
  const [handedOver, setHandedOver] = useState(held);
  const begun = useRef({ pageX: 0, pageY: 0 });
  /** A tap alone is none: it may have been meant for a button that stood here before. */
  const isSigned = useRef(false);

  if (held !== handedOver) {
    setHandedOver(held);
    setBackground(held);
    setStrokes([]);
  }

  const begin = (event: GestureResponderEvent) => {
    const start = point(event);
    if (strokes.length === 0) isSigned.current = background !== '';
    begun.current = event.nativeEvent;
    setStrokes([...strokes, `M${start}L${start}`]);
    onBegin?.();
    return true; // or a list around it would take the drag, once it goes up or down
  };
  const draw = (event: GestureResponderEvent) => {
    const { pageX, pageY } = event.nativeEvent;
    if (Math.hypot(pageX - begun.current.pageX, pageY - begun.current.pageY) > DOT) isSigned.current = true;
    const next = `L${point(event)}`;
    setStrokes((drawn) => [...drawn.slice(0, -1), drawn.at(-1) + next]);
  };
  const end = () => {
    if (!isSigned.current) {
      setStrokes([]);
      return onEnd?.();
    }
    canvas.current?.toDataURL((png) => {
      const image = `data:image/png;base64,${png}`;
      setHandedOver(image);
      setsignData(image);
      onEnd?.();
    });
  };

  return (
    <View
      accessible
      role="img"
      aria-label="Signature"
      style={styles.pad}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={draw}
      onResponderRelease={end}
      onResponderTerminate={end}
    >
      {/* Touches belong to the pad: on a stroke, they would count from the stroke's corner. */}
      <Svg ref={canvas} width="100%" height="100%" style={styles.canvas}>
        {background !== '' && <Picture href={background} width="100%" height="100%" />}
        {strokes.map((stroke, index) => (
          <Path
            key={index}
            d={stroke}
            fill="none"
            stroke={Colors.black}
            strokeWidth={2.5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { ...ownDrags, flex: 1, backgroundColor: Colors.white },
  canvas: { pointerEvents: 'none' },
});
