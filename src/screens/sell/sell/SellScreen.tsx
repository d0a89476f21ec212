import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';

import type { VehicleType } from '@/api/records';
import { FormScroll } from '@/components/fields/FormScroll';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import type { ScreenProps } from '@/shell/routeParams';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';

import { Banners } from './Banners';
import { ListingSteps } from './ListingSteps';
import { styles } from './SellScreen.styles';
import { VehicleForm } from './VehicleForm';
import { WhatsappUploadSheet } from './WhatsappUploadSheet';

/** Where a listing starts: with the vehicle's number, typed or read by the camera. */
export function SellScreen({ route, navigation }: ScreenProps<'Sell'>) {
  const { vin2 = '' } = route.params;
  const sheet = useRef<SheetHandle>(null);
  const [typing, setTyping] = useState(false);
  const [hasThings, setHasThings] = useState(false);
  /** Who comes back finds a new form, and answers to the old one are dropped. */
  const [visit, setVisit] = useState(0);
  const [vehicleType, setVehicleType] = useState<VehicleType>('car');
  /** The user is at the form's own sign-in or camera, and goes on with the same vehicle. */
  const comesBack = useRef(false);
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        setVisit((before) => before + 1);
        if (!comesBack.current) setVehicleType('car');
        comesBack.current = false;
      }),
    [navigation],
  );
  useRegisterScreen(ScreenNames.SELL_VIN_SEARCH);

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
          vehicleType={vehicleType}
          setVehicleType={setVehicleType}
          hasThings={hasThings}
          setHasThings={setHasThings}
          onTyping={setTyping}
          onComingBack={() => (comesBack.current = true)}
        />
        <Banners openWhatsapp={() => sheet.current?.present()} />
        <ListingSteps />
      </FormScroll>
      {!typing && <WhatsappUploadSheet ref={sheet} />}
    </View>
  );
}
