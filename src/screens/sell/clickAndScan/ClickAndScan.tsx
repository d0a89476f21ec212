import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import { removeFile } from '@/platform/files';
import type { CameraHandle } from '@/platform/heavy/LiveCamera';
import { useCurrentLocation } from '@/platform/position';
import { useRegisterScreen } from '@/shell/analytics';
import { SearchAndDrawerHeader } from '@/shell/SearchAndDrawerHeader';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { PhotoOfVin } from './PhotoOfVin';
import { styles } from './ClickAndScan.styles';
import { CameraFrame } from '../frame/CameraFrame';
import { Shutter } from '../frame/Shutter';

const QUALITY = 0.5;

/** Reads the chassis number off a photo, for vehicles whose plate the camera can't read. */
export function ClickAndScan() {
  const camera = useRef<CameraHandle>(null);
  const [position, noPosition] = useCurrentLocation();
  const [photo, setPhoto] = useState<string>();
  useRegisterScreen('SVS2');
  useEffect(() => (photo ? () => removeFile(photo) : undefined), [photo]);

  const shutter = useAction(
    async () => setPhoto(await camera.current?.takePicture(QUALITY)),
    () => errorToast(SOMETHING_WENT_WRONG),
  );

  return (
    <View style={styles.page}>
      <SearchAndDrawerHeader subTitle="Capture VIN" />
      {photo ? (
        <PhotoOfVin photo={photo} position={position} onDelete={() => setPhoto(undefined)} />
      ) : (
        <CameraFrame ref={camera} missing={noPosition ? 'LOCATION_NOT_ENABLED' : undefined}>
          <Shutter label="Take a picture" disabled={shutter.busy} onPress={() => shutter.run()} />
        </CameraFrame>
      )}
    </View>
  );
}
