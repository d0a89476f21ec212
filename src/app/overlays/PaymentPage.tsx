import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Overlay } from '@/components/overlays/Overlay';
import { errorToast } from '@/components/overlays/toasts';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { later } from '@/components/states/later';
import { openLink } from '@/platform/openLink';
import { useStore, useStoreDispatch } from '@/store';
import { paymentPageLeft } from '@/store/purchases';
import { Colors } from '@/theme';

/** A start doesn't need web pages. */
const WebPage = later(() => import('@/components/page/WebPage').then((m) => m.WebPage));

/** The gateway's page leads through those of banks; the apps that pay open outside. */
function mayFollow(url: string) {
  if (/^https?:/.test(url)) return true;
  openLink(url).then((opened) => {
    if (!opened) errorToast('No app on this phone can open that');
  }, console.warn);
  return false;
}

/** Where phones pay what the gateway's SDK doesn't take. It closes by itself once the payment has ended. */
export function PaymentPage() {
  const page = useStore(({ purchases }) => purchases.page);
  const dispatch = useStoreDispatch();
  const { top, bottom } = useSafeAreaInsets();
  if (!page) return null;
  const leave = () => dispatch(paymentPageLeft());
  return (
    <Overlay aria-label="Payment" animationType="slide" onRequestClose={leave}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <ErrorBoundary>
          <WebPage title="Payment" url={page.url} mayFollow={mayFollow} onClose={leave} />
        </ErrorBoundary>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
