import type { CarOrderDetails } from '@/api/records';
import { usePdf } from '@/kits/documents/usePdf';
import { documentKey } from '@/kits/orders/documents/documentKey';
import { errorToast } from '@/utils/toasts';

interface OrderSide {
  details: CarOrderDetails;
  isSeller: boolean;
}

function useDocument(vin: string | undefined, file: string, savedAs: string) {
  const { busy, run } = usePdf("Couldn't Download");
  const load = () =>
    run({
      path: 'download/docs/order',
      query: { type: vin && documentKey(vin, file) },
      name: `${Date.now()}-${savedAs}`,
    });
  return { busy, run: load };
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
