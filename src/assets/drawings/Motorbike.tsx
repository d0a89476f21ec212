import { Circle, Path, Svg } from '@/platform/svg';

/** The icon family has none, and one drawing isn't worth another font. */
export const Motorbike = ({ size, color }: { size: number; color: string }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" stroke={color} strokeWidth={1.8}>
    <Circle cx={5} cy={16.5} r={3.4} />
    <Circle cx={19} cy={16.5} r={3.4} />
    <Path d="M5 16.5L8 12H14.5L11.5 16.5H5M14 6.5H16.5L19 16.5M3.5 9.5H8.5L10 11" strokeLinejoin="round" />
    <Path d="M10 11C11.5 8.5 14 8.2 17 8.6L17.5 11L14.5 12H8.5Z" fill={color} stroke="none" />
  </Svg>
);
