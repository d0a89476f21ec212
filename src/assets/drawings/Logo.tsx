import { G, Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';

import paths from './logo.json';

interface LogoProps {
  /** The height follows. */
  width?: number;
  /** "light" is for dark grounds. */
  form?: 'dark' | 'light';
}

export function Logo({ width = 120, form = 'dark' }: LogoProps) {
  const ink = form === 'light' ? Colors.white : Colors.primary_Color;
  return (
    <Svg
      width={width}
      height={(width * 64) / 237}
      viewBox="0 0 237 64"
      accessibilityRole="image"
      accessibilityLabel="vantrel"
    >
      <G strokeWidth={4} strokeLinejoin="round">
        <Path d={paths.left} fill={ink} stroke={ink} />
        <Path d={paths.right} fill={Colors.orange} stroke={Colors.orange} />
      </G>
      <Path d={paths.lane} fill="none" stroke={Colors.white} strokeWidth={3.2} strokeLinecap="round" />
      <Path d={paths.word} fill={ink} />
    </Svg>
  );
}
