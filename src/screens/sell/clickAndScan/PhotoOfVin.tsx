import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { KeyboardAvoidingView, Pressable, Text, View } from 'react-native';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { UIButton } from '@/components/buttons/UIButton';
import { UITextInput } from '@/components/fields/UITextInput';
import { Image } from '@/components/media/Image';
import { useFootBar } from '@/components/page/floating';
import { beginListing } from '@/kits/listing/vehicle';
import type { GeoPoint } from '@/platform/position';
import { logEvent } from '@/shell/analytics';
import { navigate, openInTab } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors, GlobalStyle } from '@/theme';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';
import { useStillHere } from '@/utils/useStillHere';

import { styles } from './ClickAndScan.styles';
import { SpecificationCard } from './SpecificationCard';
import { findSpecification, findVin, placeOf, readPhoto, vinError, type Specification } from './vin';

interface PhotoOfVinProps {
  photo: string;
  /** The device's. */
  position?: GeoPoint;
  onDelete: () => void;
}

/** Has the server read the photo. Where it finds no chassis number in the text, the seller types it. */
export function PhotoOfVin({ photo, position, onDelete }: PhotoOfVinProps) {
  const user = useStore((state) => state.user.user);
  const [typed, setTyped] = useState(false);
  const vin = useField({ typed: vinError, keeps: (text) => text.toUpperCase() });
  /** Stays with the number that it was asked for, whatever is typed meanwhile. */
  const [found, setFound] = useState<{ vin: string; specification: Specification }>();
  const isHere = useStillHere();
  const { style, onLayout } = useFootBar(20);
  const failed = (error: unknown) => errorToast(errorText(error, 'error'));

  const scan = useAction(async () => {
    const text = await readPhoto(photo);
    if (!isHere()) return;
    setTyped(text !== undefined);
    const vin2 = findVin(text ?? '');
    if (text !== undefined && !vin2) return errorToast(SOMETHING_WENT_WRONG);
    logEvent('scan_image', 'SVS2');
    if (vin2) openInTab('Sell', 'Sell', { vin2 });
    else errorToast('No VIN found in the given image.');
  }, failed);

  const search = useAction(async () => {
    const number = findVin(vin.value) ?? '';
    setFound({ vin: number, specification: await findSpecification(number) });
    logEvent('search_car', 'SVS2');
  }, failed);

  const clear = () => {
    vin.reset();
    setFound(undefined);
  };

  const upload = useAction(async (number: string) => {
    if (!user) return errorToast('You Need To Login First!');
    const place = await placeOf(user, position);
    const carId = await beginListing({ userId: user.userId, vin: number, ...place });
    successToast('Car Uploaded');
    logEvent('upload_car_by_vin', 'SVS2', place);
    if (!isHere()) return;
    clear();
    navigate('CarUpload', { carId });
  }, failed);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <View style={styles.fill}>
        <Image source={photo} accessibilityLabel="Your photo" style={styles.fill} contentFit="cover" />
        <Pressable
          role="button"
          aria-label="Delete the photo"
          style={GlobalStyle.flashContainer}
          onPress={onDelete}
        >
          <Ionicons name="trash-outline" size={24} color={Colors.red} />
        </Pressable>
      </View>
      <View onLayout={onLayout}>
        {found && (
          <SpecificationCard
            specification={found.specification}
            uploading={upload.busy}
            onUpload={() => upload.run(found.vin)}
            onClose={clear}
          />
        )}
        <View style={[styles.panel, style]}>
          <Text style={styles.title}>
            {typed ? "Enter the VIN by scanning it's barcode" : 'Let us scan for you'}
          </Text>
          <Text style={styles.text}>
            {typed
              ? "This is found in the driver's door jamb, or on the driver's side windshield"
              : 'Using this image we can find the vin for you.'}
          </Text>
          {typed ? (
            <>
              <UITextInput
                {...vin.input}
                labelText="VIN"
                placeholder="e.g (1JGBH41JXMN109188)"
                autoCapitalize="characters"
                autoCorrect={false}
                startIcon={<Ionicons name="search" size={20} color={Colors.gray} />}
              />
              <UIButton
                text="Search"
                size="large"
                loading={search.busy}
                onPress={() => vin.check() && search.run()}
              />
            </>
          ) : (
            <UIButton text="Scan" size="large" loading={scan.busy} onPress={() => scan.run()} />
          )}
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}
