import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { CAMERA_ICON } from '@/assets';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { Image } from '@/components/media/Image';
import { useFootBar } from '@/components/page/floating';
import type { Barcode, CameraHandle } from '@/platform/heavy/LiveCamera';
import { useCurrentLocation } from '@/platform/position';
import { logEvent, ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { navigate, openInTab } from '@/shell/navigation';
import type { ScreenProps } from '@/shell/routeParams';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';

import { CameraFrame } from '../frame/CameraFrame';
import { PlateReader } from './PlateReader';
import { styles } from './Scan.styles';

const CARD_AFTER = 15_000;
/** A barcode that the camera no longer sees goes after a moment. */
const BARCODE_STAYS = 1000;

/** Reads the vehicle's number off its plate. */
export function Scan({ route }: ScreenProps<'Scan'>) {
  const camera = useRef<CameraHandle>(null);
  const [, noPosition] = useCurrentLocation();
  const [barcodes, setBarcodes] = useState<Barcode[]>([]);
  const [card, setCard] = useState(false);
  const taken = useRef(route.params.vin);
  useRegisterScreen(ScreenNames.SELL_VIN_SCAN);
  useEffect(() => {
    const timer = setTimeout(() => setCard(true), CARD_AFTER);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    const timer = setTimeout(() => setBarcodes([]), BARCODE_STAYS);
    return () => clearTimeout(timer);
  }, [barcodes]);

  function take(vin: string) {
    if (vin === taken.current) return;
    taken.current = vin;
    openInTab('Sell', 'Sell', { vin2: vin });
    logEvent('text_recognizer_vin', ScreenNames.SELL_VIN_SCAN, { vin });
  }

  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader subTitle="Scan VIN" />
      <CameraFrame
        ref={camera}
        missing={noPosition ? 'LOCATION_NOT_ENABLED' : undefined}
        onTorch={(tstate) => logEvent('toggle_torch', ScreenNames.SELL_VIN_SCAN, { tstate })}
        onBarcodes={setBarcodes}
      >
        <PlateReader camera={camera} onPlate={take} />
        {barcodes.map(({ data, ...place }, index) => (
          <View key={index} style={[styles.barcode, place]}>
            <Text style={styles.barcodeText}>{data}</Text>
          </View>
        ))}
        {card && <OtherWay onClose={() => setCard(false)} />}
      </CameraFrame>
    </View>
  );
}

function OtherWay({ onClose }: { onClose: () => void }) {
  const { style, onLayout } = useFootBar(12);
  return (
    <View style={[styles.foot, style]} onLayout={onLayout}>
      <View style={styles.card}>
        <Image source={CAMERA_ICON} style={styles.picture} />
        <View style={styles.cardTexts}>
          <Text style={styles.cardText}>Unable to scan? Try Clicking Picture</Text>
          <UIButton text="Take Picture" onPress={() => navigate('ClickAndScan')} />
        </View>
        <CloseMark size={24} style={styles.close} onPress={onClose} />
      </View>
    </View>
  );
}
