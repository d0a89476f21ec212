import { Pressable, StyleSheet, Text, View } from 'react-native';

import {
  HOME_AUCTIONS,
  HOME_BUY,
  HOME_INSURANCE,
  HOME_LOANS,
  HOME_RTO,
  HOME_SELL,
  HOME_SERVICES,
} from '@/assets';
import { Image } from '@/components/media/Image';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { openCarList } from '@/shell/openCarList';

import { block, tileLabel } from './sections.styles';

const services = [
  { label: 'Buy', picture: HOME_BUY, route: 'Browse' },
  { label: 'Sell', picture: HOME_SELL, route: 'Sell' },
  { label: 'Services', picture: HOME_SERVICES, route: 'Services' },
  { label: 'Loans', picture: HOME_LOANS, route: 'CarLoan' },
  { label: 'RTO Check', picture: HOME_RTO, route: 'RTO' },
  { label: 'Auctions', picture: HOME_AUCTIONS, route: 'Events' },
  { label: 'Insurance', picture: HOME_INSURANCE, route: 'Insurance' },
] as const;

export function QuickServices() {
  const open = ({ label, route }: (typeof services)[number]) => {
    if (route === 'Browse') openCarList();
    else navigate(route);
    logEvent(`home_${label.toLowerCase()}_service_mobile_click`, ScreenNames.HOME_QUCK_SERVICES, {
      serviceName: label,
    });
  };
  return (
    <View style={styles.tiles}>
      {services.map((service) => (
        <Pressable
          key={service.label}
          role="button"
          aria-label={service.label}
          style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          onPress={() => open(service)}
        >
          <Image source={service.picture} style={styles.picture} contentFit="contain" />
          <Text style={styles.label}>{service.label}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { ...block, flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, paddingVertical: 14 },
  tile: { width: '25%', minHeight: 80, alignItems: 'center', justifyContent: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
  picture: { width: 52, height: 52 },
  label: tileLabel,
});
