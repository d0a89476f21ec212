import { Platform, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/theme';

interface ColourSwatchProps {
  /** The entry of a colour table. */
  colour: { hex?: string; gradient?: string };
  size?: number;
  style?: StyleProp<ViewStyle>;
}

const hexColours = /#(?:[0-9a-f]{6}|[0-9a-f]{3})/gi;

/** From top to bottom through the colours of a CSS gradient; its angle and its stops don't count. */
function gradientStyle(gradient: string): ViewStyle {
  const image = `linear-gradient(to bottom, ${(gradient.match(hexColours) ?? []).join(', ')})`;
  // The browser's name for it is missing from the types.
  return Platform.OS === 'web'
    ? ({ backgroundImage: image } as ViewStyle)
    : { experimental_backgroundImage: image };
}

export function ColourSwatch({ colour: { hex, gradient }, size = 70, style }: ColourSwatchProps) {
  const box = { width: size, height: size, borderRadius: 10, borderWidth: 1, borderColor: Colors.lightGray2 };
  return <View style={[box, gradient ? gradientStyle(gradient) : { backgroundColor: hex }, style]} />;
}
