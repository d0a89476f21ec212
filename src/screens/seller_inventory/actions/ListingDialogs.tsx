import { CertifyModal } from './CertifyModal';
import { DealerLeadsModal } from './DealerLeadsModal';
import { SoldModal } from './SoldModal';
import type { ListingActions } from './useListingActions';

/** What the actions of a list ask, for the car pressed last. Each opening starts with empty fields. */
export function ListingDialogs({ actions }: { actions: ListingActions }) {
  if (!actions.dialog) return null;
  const { kind, car } = actions.dialog;
  const dialog = { car, actions };
  if (kind === 'sold') return <SoldModal {...dialog} />;
  if (kind === 'certifier') return <CertifyModal {...dialog} />;
  return <DealerLeadsModal dealerId={car.seller_id} onClose={actions.closeDialog} />;
}
