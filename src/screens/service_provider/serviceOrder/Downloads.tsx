import { StyleSheet, View } from 'react-native';

import type { ServiceOrderItem } from '@/api/records';
import { LinkRow } from '@/components/buttons/LinkRow';
import { Overlay } from '@/components/overlays/Overlay';
import { RowSection } from '@/components/page/Section';
import { MinimalistLoader } from '@/components/states/MinimalistLoader';
import { S3_URL } from '@/config';
import { openAttachment } from '@/kits/documents/downloadAttachment';
import { usePdf } from '@/kits/documents/usePdf';
import { documentKey } from '@/kits/orders/documents/documentKey';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { fileNameOf } from '@/utils/webAddress';

import type { Step } from './steps';

const FAILED = "Couldn't download file";

/** The order's papers, once the work is done. */
export function Downloads({ order, due }: { order: ServiceOrderItem; due: Step[] }) {
  const { orderId, serviceId = '', reportDocUrl = '' } = order;
  const invoice = usePdf(FAILED);
  const report = useAction(
    () =>
      openAttachment(
        `${S3_URL}${documentKey('services', serviceId, orderId)}/${fileNameOf(reportDocUrl)}`,
        'report',
      ),
    () => errorToast(FAILED),
  );
  const loadInvoice = () =>
    invoice.run({
      path: 'download/docs/order',
      query: { type: documentKey('serviceOrders', orderId, 'order.pdf') },
      name: 'invoice',
    });

  return (
    <RowSection title="Downloads">
      {due.includes('invoiceFile') && <LinkRow title="Invoice" icon="receipt" open={loadInvoice} />}
      {due.includes('reportFile') && (
        <LinkRow title="Report" icon="document-text" open={() => report.run()} />
      )}
      {(invoice.busy || report.busy) && (
        <Overlay aria-label="Downloading">
          <View style={styles.cover}>
            <MinimalistLoader label="Downloading" />
          </View>
        </Overlay>
      )}
    </RowSection>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
