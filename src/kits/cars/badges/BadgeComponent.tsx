import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text } from 'react-native';

import { useStore } from '@/store';
import { Colors, Fonts, Shadows, Texts } from '@/theme';

import { badgeTop, describeBadge, type Badge, type BadgeLayout } from './badges';
import { explainBadge, type BadgeSheetProps } from './badgeSheet';

interface BadgeComponentProps extends BadgeSheetProps {
  badges?: Badge[];
  type?: BadgeLayout;
  /** Smaller, for lists. */
  fromBrowse?: boolean;
  disabledBottomsheet?: boolean;
  isCarLive?: boolean;
  isCarSold?: boolean;
}

/** The chips that lie over a car's picture, one under the other. */
export function BadgeComponent({
  badges = [],
  type = 'gallery',
  fromBrowse = false,
  disabledBottomsheet = false,
  isCarLive = false,
  isCarSold = false,
  ...sheet
}: BadgeComponentProps) {
  const plans = useStore((state) => state.subscriptions.combinedList);
  return badges.map((badge, index) => {
    const { label, color, topic } = describeBadge(badge, plans);
    const top = badgeTop(type, index, isCarLive || isCarSold);
    return (
      <Pressable
        key={index}
        role={disabledBottomsheet ? undefined : 'button'}
        aria-label={label}
        disabled={disabledBottomsheet}
        hitSlop={4}
        style={[
          styles.chip,
          type === 'gallery' ? styles.atRight : styles.atLeft,
          { top, backgroundColor: color },
        ]}
        onPress={() => explainBadge(sheet, topic)}
      >
        <Ionicons name="checkmark-circle" size={17} color={Colors.white} />
        <Text style={[styles.label, fromBrowse && styles.small]}>{label}</Text>
      </Pressable>
    );
  });
}

const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingVertical: 3,
    paddingLeft: 4,
    paddingRight: 8,
    borderRadius: 10,
    ...Shadows.card,
  },
  atLeft: { left: 0 },
  atRight: { right: 10 },
  label: { ...Texts.tiny, ...Fonts.fontMedium, color: Colors.white },
  small: { fontSize: 8, lineHeight: 12 },
});
