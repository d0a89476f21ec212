import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface ButtonPairProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Buttons side by side, equally wide; one alone takes the whole row. */
export const ButtonPair = ({ style, children }: ButtonPairProps) => (
  <View style={[styles.row, style]}>
    {Children.toArray(children).map((button, index) => (
      <View key={index} style={styles.half}>
        {button}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, minWidth: 0 },
});
