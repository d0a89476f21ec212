import { Circle, Svg } from '@/platform/svg';
import { Colors } from '@/theme';

const OUTER = 115;
const INNER = 0.7 * OUTER;
const radius = (OUTER + INNER) / 2;
const around = 2 * Math.PI * radius;

/** The principal's share from 0 to 1, the interest for the rest. */
export function LoanRing({ share }: { share: number }) {
  const ring = { r: radius, fill: 'none', strokeWidth: OUTER - INNER };
  return (
    <Svg width={2 * OUTER} height={2 * OUTER} viewBox={`${-OUTER} ${-OUTER} ${2 * OUTER} ${2 * OUTER}`}>
      <Circle {...ring} stroke={Colors.darkLabel} />
      <Circle
        {...ring}
        stroke={Colors.labelColor}
        strokeDasharray={[share * around, around]}
        // From the top, less ten degrees; a circle's line starts on the right.
        transform="rotate(-100)"
      />
    </Svg>
  );
}
