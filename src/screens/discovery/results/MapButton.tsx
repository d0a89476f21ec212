/*
 * Draws a floating button with a map pin; the caller decides what a press does.
 */
import Ionicons from '@expo/vector-icons/Ionicons';

import { UIFABButton } from '@/components/buttons/UIFABButton';
import { Colors } from '@/theme';

export const MapButton = ({ onPress }: { onPress: () => void }) => (
  <UIFABButton
    aria-label="Map"
    icon={<Ionicons name="location" size={28} color={Colors.white} />}
    onPress={onPress}
  />
);
