import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { CustomUIModal } from '@/components/overlays/CustomUIModal';
import { Path, Svg } from '@/platform/svg';
import { Colors, Shadows } from '@/theme';

import { waveOutline, wavePoints } from './wavePath';

interface Wave {
  hangs?: boolean;
  color: string;
  height: number;
  opacity: number;
  speed: number;
}

const upper = { hangs: true, color: Colors.primary, height: 10 };
const lower = { color: Colors.lightPurple, height: 30 };

/** They lie on top of each other in one circle: the upper ones hang from its top, the lower ones rise. */
const waves: Wave[] = [
  { ...upper, opacity: 0.4, speed: 20 },
  { ...upper, opacity: 0.7, speed: 25 },
  { ...upper, opacity: 0.5, speed: 15 },
  { ...upper, opacity: 0.2, speed: 10 },
  { ...lower, opacity: 0.1, speed: 10 },
  { ...lower, opacity: 0.3, speed: 15 },
  { ...lower, opacity: 0.5, speed: 25 },
  { ...lower, opacity: 0.7, speed: 20 },
];

/** Grows with every frame while it runs. */
function useTick(runs: boolean) {
  const [tick, setTick] = useState(0);
  useEffect(() => {
    if (!runs) return;
    let frame = 0;
    const next = () => {
      setTick((last) => (last > 800 ? 0 : last + 0.1));
      frame = requestAnimationFrame(next);
    };
    frame = requestAnimationFrame(next);
    return () => cancelAnimationFrame(frame);
  }, [runs]);
  return tick;
}

interface WaveformProps {
  isPlaying: boolean;
  onStop: () => void;
}

/** Lies over the screen while something is read out. */
export function Waveform({ isPlaying, onStop }: WaveformProps) {
  const { height } = useWindowDimensions();
  return (
    <CustomUIModal aria-label="Reading out" modalVisible={isPlaying} setModalVisible={onStop}>
      <View style={[styles.panel, { height: height - 60 }]}>
        <Circle moves={isPlaying} />
        <UIButton text="Stop" size="large" onPress={onStop} containerStyle={styles.stop} />
      </View>
    </CustomUIModal>
  );
}

function Circle({ moves }: { moves: boolean }) {
  const { width } = useWindowDimensions();
  const tick = useTick(moves);
  const size = width / 3.5;
  return (
    <View style={{ width: size, height: size }}>
      {waves.map(({ hangs, color, height, opacity, speed }, index) => {
        const points = wavePoints({ maxPoints: 2, speed, delta: 60 }, tick * Math.PI, width - 40, height);
        return (
          <View key={index} style={[styles.wave, { borderRadius: size / 2, opacity }, hangs && styles.hangs]}>
            <Svg width={size} height={size}>
              <Path d={waveOutline(points, size)} fill={color} transform="translate(0 10)" />
            </Svg>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  wave: { ...StyleSheet.absoluteFill, overflow: 'hidden', ...Shadows.card },
  hangs: { transform: [{ rotate: '180deg' }] },
  panel: { alignItems: 'center', justifyContent: 'flex-end', gap: 20 },
  stop: { width: 160 },
});
