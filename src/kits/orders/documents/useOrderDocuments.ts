import { required } from '@/api/errors';
import type { CarOrderDetails } from '@/api/records';
import { api } from '@/api/request';
import { errorToast } from '@/components/overlays/toasts';
import { getBlob } from '@/platform/files';
import { saveAndOpen } from '@/platform/saveAndOpen';
import { useAction } from '@/utils/useAction';

import { documentKey } from './documentKey';

interface OrderSide {
  details: CarOrderDetails;
  isSeller: boolean;
}

const TYPE = 'application/pdf';

function useDocument(vin: string | undefined, file: string, savedAs: string) {
  const load = async () => {
    const type = documentKey(required(vin), file);
    const pdf = await api.get<string>('download/docs/order', { type });
    return getBlob(`data:${TYPE};base64,${pdf}`);
  };
  return useAction(
    () => saveAndOpen({ name: `${Date.now()}-${savedAs}.pdf`, type: TYPE, load }),
    () => errorToast("Couldn't Download"),
  );
}

/** The papers that the server writes for an order. They are had once they are signed, by the buyer with both names. */
export function useOrderDocuments({ details, isSeller }: OrderSide) {
  const { type, sellerSignUrl, buyerSignUrl } = details.order.Item;
  const vin = details.car?.Item?.vin;
  const invoice = useDocument(vin, 'order.pdf', 'Invoice');
  const billOfSale = useDocument(vin, 'billOfSale.pdf', 'BOS');

  const ifSigned = (download: () => void) => {
    if (sellerSignUrl && (isSeller || buyerSignUrl)) download();
    else errorToast('Sign Document First');
  };
  return {
    invoiceLoading: invoice.busy,
    bosLoading: billOfSale.busy,
    // What was won in an auction is settled outside: there is nothing to sign.
    downloadInvoice: () => (type === 'auction' ? invoice.run() : ifSigned(invoice.run)),
    downloadBos: () => ifSigned(billOfSale.run),
  };
}
