import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { SELFIE_IMAGE } from '@/assets';
import { ButtonPair } from '@/components/buttons/ButtonPair';
import { CloseMark } from '@/components/buttons/CloseMark';
import { UIButton } from '@/components/buttons/UIButton';
import { UIButtonStyles } from '@/components/buttons/UIButton.styles';
import { UIOutlineButton } from '@/components/buttons/UIOutlineButton';
import { FieldError } from '@/components/fields/Field';
import { Image } from '@/components/media/Image';
import { removeFile } from '@/platform/files';
import { resizeImage } from '@/platform/resizeImage';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { successToast } from '@/utils/toasts';

import type { IdentityCheck } from '../useIdentityCheck';
import { styles } from './steps.styles';

export interface ImageVerifyProps {
  check: IdentityCheck;
  /** The step stands in a dialog or a box, where the picture has less room than on a screen. */
  iswithoutDealmodal?: boolean;
  /** What "Cancel" does in place of going back. */
  onCancel?: () => void;
}

const SHORTER_SIDE = 500;

const log = (event: string) => logEvent(event, ScreenNames.IMAGE_VERIFY_SCREEN);

export function ImageVerify({ check, iswithoutDealmodal = false, onCancel }: ImageVerifyProps) {
  const navigation = useNavigation();
  const [message, setMessage] = useState('');
  const { photo } = check;

  const take = () => check.takeSelfie(setMessage, () => log('aadhaar_selfie_upload_click'));

  const verify = async (original: string) => {
    const uri = await resizeImage(original, SHORTER_SIDE);
    await check.matchSelfie({ uri, type: 'image/jpeg' }).finally(() => removeFile(uri));
    successToast('Verification Successful!');
    log('aadhaar_selfie_verify_click');
  };
  const cancel = () => {
    if (onCancel) onCancel();
    else navigation.goBack();
    log('cancel_aadhar_selfie_click');
  };

  return (
    <View style={styles.step}>
      {photo ? (
        <View>
          {/* The picture component would keep a copy of the photo on the device. */}
          <Image
            source={photo.uri}
            accessibilityLabel="Your selfie"
            style={styles.photo}
            contentFit="contain"
            cachePolicy="none"
          />
          <CloseMark
            style={styles.discard}
            disabled={check.busy}
            onPress={() => {
              check.update({ photo: undefined });
              log('aadhaar_selfie_upload_cancel_click');
            }}
          />
        </View>
      ) : (
        <>
          <Image
            source={SELFIE_IMAGE}
            style={iswithoutDealmodal ? styles.smallSelfie : styles.selfie}
            contentFit="contain"
          />
          <Text style={UIButtonStyles.imgText}>
            Please upload a selfie with your aadhaar card and your face clearly visible
          </Text>
        </>
      )}
      <ButtonPair>
        <UIOutlineButton text="Cancel" disabled={check.busy} size="large" onPress={cancel} />
        <UIButton
          text={photo ? 'Verify Image' : 'Upload Selfie'}
          type="secondary"
          loading={check.busy}
          size="large"
          onPress={() => (photo ? check.run(() => verify(photo.uri), setMessage) : take())}
        />
      </ButtonPair>
      <FieldError text={message} style={styles.message} />
    </View>
  );
}
