import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { DashboardCounts } from '@/api/records';
import { Colors, Fonts, myVehiclesStyles } from '@/theme';

import type { HubSection, HubTile } from './hubTiles';

interface TileSectionProps {
  section: HubSection;
  counts: DashboardCounts;
}

export const TileSection = ({ section: { label, tiles }, counts }: TileSectionProps) => (
  <View style={myVehiclesStyles.section}>
    {label && (
      <Text role="heading" style={myVehiclesStyles.label}>
        {label}
      </Text>
    )}
    <View style={[myVehiclesStyles.row, styles.row]}>
      {tiles.map((tile) => (
        <Tile key={tile.title} tile={tile} counts={counts} />
      ))}
    </View>
  </View>
);

/** Four tiles stand in a row on every phone, and their longest words can't be broken. */
function useTextSize() {
  const { width } = useWindowDimensions();
  return (points: number) => ({ fontSize: points * Math.min(1, width / 400) });
}

function Tile({ tile, counts }: { tile: HubTile; counts: DashboardCounts }) {
  const { title, icon, open } = tile;
  const count = tile.count?.(counts) ?? 0;
  const size = useTextSize();
  return (
    <Pressable
      role="button"
      disabled={!open}
      style={({ pressed }) => [myVehiclesStyles.item, styles.tile, pressed && styles.pressed]}
      onPress={() => open?.(counts)}
    >
      <View style={[myVehiclesStyles.iconStyle, styles.icon]}>
        <Ionicons aria-hidden name={icon} size={26} color={Colors.primary_Color} />
      </View>
      <Text style={[myVehiclesStyles.title, size(12)]}>{title}</Text>
      {count > 0 && <Text style={[styles.count, !open && styles.belowSoon]}>{count}</Text>}
      {!open && <ComingSoon />}
    </Pressable>
  );
}

export function ComingSoon() {
  const size = useTextSize();
  return <Text style={[styles.soon, size(9)]}>Coming Soon</Text>;
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingHorizontal: 0 },
  tile: { justifyContent: 'flex-start', minHeight: 62, marginBottom: 30 },
  pressed: { opacity: 0.6 },
  icon: { width: 44, height: 36 },
  count: {
    ...Fonts.fontSemiBold,
    fontSize: 11,
    position: 'absolute',
    top: -8,
    right: 8,
    minWidth: 20,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    textAlign: 'center',
    color: Colors.white,
    backgroundColor: Colors.orange,
  },
  belowSoon: { top: 8 },
  soon: {
    ...Fonts.fontSemiBold,
    position: 'absolute',
    top: -13,
    width: '90%',
    textAlign: 'center',
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: 'rgba(237, 110, 39, 0.9)',
  },
});
