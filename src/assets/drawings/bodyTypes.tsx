import type { StyleProp, ViewStyle } from 'react-native';

import { Circle, G, Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';

import shapes from './bodyTypes.json';

interface BodyTypeProps {
  width?: number | string;
  height?: number | string;
  /** Of the bodywork. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

type Shape = (typeof shapes)['Sedan'] & { load?: string };

const ink = Colors.primary_Color;

/** One frame for all twelve: the same ground line, wheels and light, so that they read as a set. */
function drawing(name: keyof typeof shapes) {
  const shape: Shape = shapes[name];
  return function BodyType({ width = '100%', height = '100%', color = Colors.orange, style }: BodyTypeProps) {
    return (
      <Svg width={width} height={height} viewBox="-250 -200 500 210" style={style}>
        <Path d="M-246 3H246" stroke={ink} strokeWidth={6} strokeLinecap="round" opacity={0.2} />
        <G transform={shape.transform}>
          {shape.load && <Path d={shape.load} fill={Colors.white} stroke={ink} strokeWidth={6} />}
          <Path d={shape.seats} stroke={ink} strokeWidth={13} strokeLinecap="round" />
          <Path d={shape.body} fill={color} />
          <Path
            d={shape.glass}
            fill={Colors.lightPurple}
            stroke={ink}
            strokeWidth={6}
            strokeLinejoin="round"
          />
          <Path d={shape.pillars} stroke={ink} strokeWidth={7} />
          <Path d={shape.lamp} fill={Colors.white} />
          <Path d={shape.tailLamp} fill={Colors.gradient_primary} />
          {[-shape.wheelbase / 2, shape.wheelbase / 2].map((x) => (
            <G key={x} transform={`translate(${x} ${-shape.tyre})`}>
              <Circle r={shape.tyre + 4} fill={ink} />
              <Circle r={shape.tyre * 0.56} fill={Colors.white} />
              <Circle r={shape.tyre * 0.2} fill={ink} />
            </G>
          ))}
        </G>
      </Svg>
    );
  };
}

export const CAR_MODEL_CONVERTIBLE = drawing('Convertible');
export const CAR_MODEL_COUPE = drawing('Coupe');
export const CAR_MODEL_HATCHBACK = drawing('Hatchback');
export const CAR_MODEL_JEEP = drawing('Jeep');
export const CAR_MODEL_LIMOUSINE = drawing('Limousine');
export const CAR_MODEL_PICKUP = drawing('Pickup');
export const CAR_MODEL_ROADSTER = drawing('Roadster');
export const CAR_MODEL_SEDAN = drawing('Sedan');
export const CAR_MODEL_SUV = drawing('SUV');
export const CAR_MODEL_TRUCK = drawing('Truck');
export const CAR_MODEL_VAN = drawing('Van');
export const CAR_MODEL_WAGON = drawing('Wagon');
