import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Overlay } from '@/components/overlays/Overlay';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { useStore, useStoreDispatch } from '@/store';
import { isStarted, paymentPageShown } from '@/store/purchases';
import { Colors } from '@/theme';

/** A start doesn't need web pages. */
const GatewayPage = later(() => import('./GatewayPage').then((m) => m.GatewayPage));

/** Where the gateway's page lies over the app. It closes by itself once the payment has ended. */
export function PaymentPage() {
  const page = useStore(({ purchases }) => purchases.page);
  const isOpen = useStore(({ purchases }) => page !== null && isStarted(purchases, page.purchase));
  const dispatch = useStoreDispatch();
  const { top, bottom } = useSafeAreaInsets();
  if (!page || !isOpen) return null;
  const leave = () => dispatch(paymentPageShown(null));
  return (
    <Overlay aria-label="Payment" animationType="slide" onRequestClose={leave}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <ErrorBoundary>
          <GatewayPage url={page.url} onClose={leave} />
        </ErrorBoundary>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
