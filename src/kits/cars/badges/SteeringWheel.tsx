import { View } from 'react-native';

interface SteeringWheelProps {
  size: number;
  color: string;
}

/** The icon family has none, and one drawing isn't worth another font. */
export function SteeringWheel({ size, color }: SteeringWheelProps) {
  const line = Math.max(1.5, size / 9);
  const spoke = { position: 'absolute', backgroundColor: color } as const;
  const middle = (size - line) / 2;
  return (
    <View
      style={{ width: size, height: size, borderRadius: size / 2, borderWidth: line, borderColor: color }}
    >
      <View style={[spoke, { top: middle - line, left: 0, right: 0, height: line }]} />
      <View style={[spoke, { top: middle - line, bottom: 0, left: middle - line, width: line }]} />
    </View>
  );
}
