import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { FormScroll } from '@/components/fields/FormScroll';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { WhatsappUploadSheet } from '@/kits/listing/whatsapp/WhatsappUploadSheet';
import { registerScreen, ScreenNames } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';

import { Banners } from './Banners';
import { ListingSteps } from './ListingSteps';
import { styles } from './SellScreen.styles';
import { VehicleForm } from './VehicleForm';

/** Where a listing starts: with the vehicle's number, typed or read by the camera. */
export function SellScreen({ route, navigation }: ScreenProps<'Sell'>) {
  const { vin2 = '' } = route.params;
  const sheet = useRef<SheetHandle>(null);
  const [typing, setTyping] = useState(false);
  const [hasThings, setHasThings] = useState(false);
  /** Who comes back finds a new form, and answers to the old one are dropped. */
  const [visit, setVisit] = useState(0);
  useEffect(() => navigation.addListener('blur', () => setVisit((before) => before + 1)), [navigation]);
  useEffect(() => void registerScreen(ScreenNames.SELL_VIN_SEARCH), []);

  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader isShowLogo />
      <FormScroll contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          List your vehicle now!
        </Text>
        <VehicleForm
          key={`${visit} ${vin2}`}
          scanned={vin2}
          hasThings={hasThings}
          setHasThings={setHasThings}
          onTyping={setTyping}
        />
        <Banners openWhatsapp={() => sheet.current?.present()} />
        <ListingSteps />
      </FormScroll>
      {!typing && <WhatsappUploadSheet ref={sheet} />}
    </View>
  );
}
