import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseMark } from '@/components/buttons/CloseMark';
import { Overlay } from '@/components/overlays/Overlay';
import { IdentityStep, IdentityTiles } from '@/kits/identity/steps/IdentityStep';
import { canSkipCheck, useConfig } from '@/kits/identity/useConfig';
import { useIdentityCheck } from '@/kits/identity/useIdentityCheck';
import { Colors, Texts } from '@/theme';

interface DealWithOutBuyModalProps {
  dealModal: boolean;
  setdealModal: (shown: boolean) => void;
  /** Shows how to reach the seller. */
  setsellerInfoModal: (shown: boolean) => void;
  /** Shows it without the check, now and for as long as the car's page is open. */
  setSkipVerification: () => void;
}

const CLOSING_TIME = 1000;

/** Stands between an unverified user and the seller's contact details. The car's page keeps it, shown or not. */
export function DealWithOutBuyModal(props: DealWithOutBuyModalProps) {
  const { dealModal, setdealModal, setsellerInfoModal, setSkipVerification } = props;
  const insets = useSafeAreaInsets();
  const config = useConfig();
  const check = useIdentityCheck(() => {
    setdealModal(false);
    setTimeout(() => setsellerInfoModal(true), CLOSING_TIME);
  });

  const close = () => (canSkipCheck(config) ? setSkipVerification() : setdealModal(false));
  return (
    <Overlay aria-label="Continue Aadhaar Verification" visible={dealModal} onRequestClose={close}>
      <View style={[styles.backdrop, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.panel}>
          <View style={styles.header}>
            <Text role="heading" style={styles.title}>
              Continue Aadhaar Verification
            </Text>
            <CloseMark color={Colors.white} style={styles.close} onPress={close} />
          </View>
          <IdentityTiles check={check} />
          <ScrollView keyboardShouldPersistTaps="handled">
            <IdentityStep
              check={check}
              config={config}
              setSkipVerification={setSkipVerification}
              iswithoutDealmodal
            />
          </ScrollView>
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: { flex: 1, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { ...Texts.title, flex: 1, color: Colors.labelColor },
  close: {
    width: 32,
    height: 32,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.orange,
  },
});
