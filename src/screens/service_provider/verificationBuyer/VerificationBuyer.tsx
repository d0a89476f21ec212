import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ServiceOrderRecord, UserAccount } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { Locked } from '@/components/fields/Locked';
import { mayUpload } from '@/components/media/mayUpload';
import { usePhotoSource } from '@/components/media/usePhotoSource';
import { PhotoPickerSheet } from '@/components/overlays/PhotoPickerSheet';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import type { PickedFile } from '@/platform/mediaPicker';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Texts } from '@/theme';

import { PhotoTile } from '../PhotoTile';
import { useServiceOrder, type StepProps } from '../serviceOrder/useServiceOrder';
import { useVerification } from './useVerification';

/** The car has come to its buyer, who shows the provider a licence and signs. */
export function VerificationBuyer({ route }: ScreenProps<'VerificationBuyer'>) {
  const { order, merge, look } = useServiceOrder(route.params);
  const [signing, setSigning] = useState(false);
  const draw = (user: UserAccount, record: ServiceOrderRecord) => (
    <Verification {...{ user, record, merge, look }} onSigning={setSigning} />
  );
  return (
    <Page title="Verify Buyer" from="Order" showNotifications={false} scrollEnabled={!signing}>
      <ForUser>
        {(user) => (
          <Loaded query={order} failed="Couldn't get order">
            {(record) => draw(user, record)}
          </Loaded>
        )}
      </ForUser>
    </Page>
  );
}

type Photo = 'license' | 'car';

interface VerificationProps extends StepProps {
  onSigning: (signing: boolean) => void;
}

function Verification({ onSigning, ...order }: VerificationProps) {
  const [photos, setPhotos] = useState<Partial<Record<Photo, PickedFile>>>({});
  const [signature, setSignature] = useState('');
  const [chosen, setChosen] = useState<Photo>('license');
  const source = usePhotoSource((photo) => setPhotos((now) => ({ ...now, [chosen]: photo })));
  const { busy, onVerificationComplete } = useVerification(order);

  const openPicker = async (photo: Photo) => {
    if (!(await mayUpload())) return;
    setChosen(photo);
    source.open();
  };
  const tile = (photo: Photo, title: string) => (
    <PhotoTile
      title={title}
      text={photos[photo] ? '1 image added' : 'Add Image'}
      onPress={() => void openPicker(photo)}
    />
  );
  const { license, car } = photos;

  return (
    <>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          Confirm Buyer Verification
        </Text>
        <Text style={styles.text}>
          Verification is required to check if buyer is eligible to have a vehicle or not and also confirms he
          has recived the vehicle.
        </Text>
      </View>
      <Locked when={busy} style={styles.tiles}>
        {tile('license', 'License')}
        {tile('car', 'Car Image')}
      </Locked>
      <SignatureBlock
        heading="Signature"
        height={200}
        signature={signature}
        disabled={busy}
        onChange={setSignature}
        onSigning={onSigning}
      />
      <UIButton
        text="Save"
        type="secondary"
        size="large"
        loading={busy}
        disabled={!license || !car || !signature || busy}
        onPress={() => license && car && onVerificationComplete({ license, car, signature })}
      />
      <PhotoPickerSheet
        {...source.sheet}
        title="Upload Image"
        description="Choose option for media"
        takeButtonText="Take Image"
      />
    </>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 6 },
  title: { ...Texts.title, color: Colors.labelColor },
  text: { ...Texts.text, color: Colors.lightText },
  tiles: { flexDirection: 'row', gap: 12 },
});
