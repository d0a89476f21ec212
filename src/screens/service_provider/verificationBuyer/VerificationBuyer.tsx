import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { SignatureBlock } from '@/kits/orders/SignatureBlock';
import type { PickedFile } from '@/platform/mediaPicker';
import type { ScreenProps } from '@/shell/routeParams';
import { Colors, Texts } from '@/theme';

import { PhotoTiles } from '../PhotoTiles';
import { StepPage } from '../serviceOrder/StepPage';
import type { StepProps } from '../serviceOrder/useServiceOrder';
import { useVerification } from './useVerification';

/** The car has come to its buyer, who shows the provider a licence and signs. */
export function VerificationBuyer({ route }: ScreenProps<'VerificationBuyer'>) {
  const [signing, setSigning] = useState(false);
  return (
    <StepPage title="Verify Buyer" params={route.params} scrollEnabled={!signing}>
      {(order) => <Verification {...order} onSigning={setSigning} />}
    </StepPage>
  );
}

interface VerificationProps extends StepProps {
  onSigning: (signing: boolean) => void;
}

function Verification({ onSigning, ...order }: VerificationProps) {
  const [license, setLicense] = useState<PickedFile>();
  const [car, setCar] = useState<PickedFile>();
  const [signature, setSignature] = useState('');
  const { busy, onVerificationComplete } = useVerification(order);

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
      <PhotoTiles
        disabled={busy}
        tiles={[
          { title: 'License', count: license ? 1 : 0, onPicked: setLicense },
          { title: 'Car Image', count: car ? 1 : 0, onPicked: setCar },
        ]}
      />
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
    </>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 6 },
  title: { ...Texts.title, color: Colors.labelColor },
  text: { ...Texts.text, color: Colors.lightText },
});
