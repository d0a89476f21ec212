import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { choiceKeys } from '@/platform/keys';
import { Colors, Texts } from '@/theme';

import type { BadgeOffer } from './badgeOffers';

interface BadgeCardProps {
  offer: BadgeOffer;
  /** What the badge is for: "Car", "Bike" … */
  vehicle: string;
  /** Its features stand below. */
  open: boolean;
  checked: boolean;
  disabled: boolean;
  onPress: () => void;
}

export const BadgeCard = ({ offer, vehicle, open, checked, disabled, onPress }: BadgeCardProps) => (
  <View>
    <Pressable
      role="checkbox"
      aria-checked={checked}
      aria-label={offer.title}
      disabled={disabled}
      style={[styles.card, checked && styles.chosen]}
      onPress={onPress}
      {...choiceKeys(onPress, !disabled)}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{offer.title}</Text>
        <Text style={styles.text}>{vehicle} has a higher chance of getting sold</Text>
      </View>
      {checked && <Ionicons name="checkmark-circle" size={24} color={Colors.green} />}
    </Pressable>
    {open && (
      <View style={styles.features}>
        <Text style={styles.title}>Badge Features</Text>
        {offer.features.map((feature) => (
          <View key={feature} style={styles.feature}>
            <Ionicons name="checkmark" size={16} color={Colors.green} />
            <Text style={styles.text}>{feature}</Text>
          </View>
        ))}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
  },
  chosen: { borderColor: Colors.green },
  texts: { flex: 1 },
  title: { ...Texts.label, color: Colors.labelColor },
  features: { gap: 4, padding: 12 },
  feature: { flexDirection: 'row', gap: 6 },
  text: { ...Texts.note, flexShrink: 1, color: Colors.lightText },
});
