import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Shadows } from '@/theme';

import { CardButton } from '../buttons/CardButton';

interface StripButtonProps {
  /** From the right edge on; the others keep their places when one isn't there. */
  slot: number;
  label: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  busy?: boolean;
  onPress: () => void;
}

/** A round button over the lower edge of a `MediaStrip`. */
export const StripButton = ({ slot, icon, ...button }: StripButtonProps) => (
  <View style={[styles.button, { right: 10 + 40 * slot }]}>
    <CardButton {...button}>
      <Ionicons name={icon} size={20} color={Colors.primary_Color} />
    </CardButton>
  </View>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 15,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
});
