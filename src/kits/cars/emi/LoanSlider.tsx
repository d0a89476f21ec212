import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { position, type Scale } from '@/components/fields/range';
import { SliderThumb } from '@/components/fields/SliderThumb';
import { styles as sliderStyles } from '@/components/fields/UIMultiSlider.styles';
import { Colors, Fonts } from '@/theme';

interface LoanSliderProps {
  label: string;
  /** The value as the user reads it. */
  text: string;
  value: number;
  scale: Scale;
  onChange: (value: number) => void;
}

export function LoanSlider({ label, text, value, scale, onChange }: LoanSliderProps) {
  const [trackWidth, setTrackWidth] = useState(0);
  return (
    <View>
      <View style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{text}</Text>
      </View>
      <View style={styles.slider} onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}>
        <View style={sliderStyles.track} />
        <View
          style={[
            sliderStyles.track,
            sliderStyles.chosen,
            { right: `${100 - position(value, scale) * 100}%` },
          ]}
        />
        <SliderThumb
          label={label}
          value={value}
          scale={scale}
          lowest={scale.minimum}
          highest={scale.maximum}
          trackWidth={trackWidth}
          onMove={onChange}
          onDone={onChange}
          onCancel={() => {}}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  label: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.lightText },
  value: { ...Fonts.fontSemiBold, ...Fonts.h2, color: Colors.labelColor },
  // The thumb's half reaches over either end.
  slider: { height: 44, marginHorizontal: 10, justifyContent: 'center' },
});
