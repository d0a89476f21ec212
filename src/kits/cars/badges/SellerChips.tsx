import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Colors, Fonts, Shadows, Texts } from '@/theme';

import type { BadgeTopic } from './badges';
import { explainBadge, type BadgeSheetProps } from './badgeSheet';
import { SteeringWheel } from './SteeringWheel';

type IconName = ComponentProps<typeof Ionicons>['name'];

interface ChipProps {
  icon: ReactNode;
  text?: string;
  light?: boolean;
  fromBrowse?: boolean;
  style: ViewStyle;
}

const Chip = ({ icon, text, light, fromBrowse, style }: ChipProps) => (
  <View style={[styles.chip, fromBrowse && styles.smallChip, style]}>
    {icon}
    {text && (
      <Text style={[styles.text, fromBrowse && styles.smallText, light && styles.lightText]}>{text}</Text>
    )}
  </View>
);

const icon = (name: IconName, size: number) => <Ionicons name={name} size={size} color={Colors.white} />;

interface KindProps<Type> {
  type?: Type;
  fromBrowse?: boolean;
}

/** `type` is whatever tells that the seller has been verified. */
export function VerifiedSeller({ type, fromBrowse }: KindProps<string | boolean>) {
  if (!type) return null;
  return (
    <Chip
      icon={icon('checkmark-done-circle', fromBrowse ? 14 : 24)}
      text="Verified"
      fromBrowse={fromBrowse}
      style={fromBrowse ? styles.verifiedSmall : styles.verified}
    />
  );
}

const sellerKinds: Partial<Record<string, { text: string; topic: BadgeTopic }>> = {
  user: { text: 'Direct Owner', topic: 'direct' },
  dealer: { text: 'Partner', topic: 'partner' },
};

export function DirectOwner({ type, fromBrowse }: KindProps<string>) {
  if (!type) return null;
  return (
    <Chip
      icon={icon(type === 'user' ? 'person' : 'people', fromBrowse ? 12 : 20)}
      text={sellerKinds[type]?.text}
      fromBrowse={fromBrowse}
      style={fromBrowse ? styles.ownerSmall : styles.owner}
    />
  );
}

export const FreeTestDrive = ({ fromBrowse }: { fromBrowse?: boolean }) => (
  <Chip
    icon={<SteeringWheel size={fromBrowse ? 12 : 20} color={Colors.lightText} />}
    text="Free Test Drive"
    light
    fromBrowse={fromBrowse}
    style={fromBrowse ? styles.testDriveSmall : styles.testDrive}
  />
);

interface SellerChipsProps extends BadgeSheetProps {
  seller?: { type?: string; verified?: boolean };
  fromBrowse?: boolean;
}

/** Who sells the car; a press explains it in the screen's badge sheet. */
export function SellerChips({ seller = {}, fromBrowse, ...sheet }: SellerChipsProps) {
  const { type, verified } = seller;
  const kind = type ? sellerKinds[type] : undefined;
  return (
    <View style={styles.row}>
      {verified && (
        <Pressable role="button" aria-label="Verified" onPress={() => explainBadge(sheet, 'verified')}>
          <VerifiedSeller type={verified} fromBrowse={fromBrowse} />
        </Pressable>
      )}
      {type && (
        <Pressable role="button" aria-label={kind?.text} onPress={() => explainBadge(sheet, kind?.topic)}>
          <DirectOwner type={type} fromBrowse={fromBrowse} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 5,
    ...Shadows.card,
  },
  smallChip: { gap: 3, paddingVertical: 2, paddingHorizontal: 2, minHeight: 20 },
  text: { ...Texts.tiny, ...Fonts.fontSemiBold, color: Colors.white },
  smallText: { fontSize: 8, lineHeight: 12 },
  lightText: { color: Colors.lightText },
  verified: { marginRight: 5, backgroundColor: Colors.green },
  verifiedSmall: { width: 70, marginRight: 5, backgroundColor: Colors.green },
  owner: { backgroundColor: Colors.blue },
  ownerSmall: { width: 85, backgroundColor: Colors.blue },
  testDrive: { backgroundColor: Colors.lightGray },
  testDriveSmall: { width: 85, backgroundColor: Colors.lightGray },
});
