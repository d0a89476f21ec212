import { StyleSheet, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';

import { awaitsDecision, bidderButton, canRelist, type BidRow } from './bidRules';
import type { useDecision } from './useDecision';

interface BidOptionsProps {
  row: BidRow;
  email: string;
  decision: ReturnType<typeof useDecision>;
  log: (event: string) => void;
  onViewBids: () => void;
  onClose: () => void;
}

/** What the user can do about one bidding. */
export function BidOptions({ row, email, decision, log, onViewBids, onClose }: BidOptionsProps) {
  const isSelling = row.type === 'Selling';
  return (
    <View style={styles.buttons}>
      {isSelling ? (
        <MenuItem row={row} decision={decision} log={log} onClose={onClose} />
      ) : (
        <CarOfBidder row={row} email={email} log={log} onClose={onClose} />
      )}
      <UIButton
        text={isSelling ? 'View All Bids' : 'View My Bids'}
        size="large"
        onPress={() => {
          onViewBids();
          log(isSelling ? 'car_bids_view_all_bids_mobile_click' : 'car_bids_view_my_bids_mobile_click');
        }}
      />
      <UIButton
        text="Cancel"
        type="outline"
        size="large"
        onPress={() => {
          onClose();
          logEvent('car_bids_cancel_mobile_click', ScreenNames.MY_VEHICLES_BIDS);
        }}
      />
    </View>
  );
}

function CarOfBidder({
  row,
  email,
  log,
  onClose,
}: Pick<BidOptionsProps, 'row' | 'email' | 'log' | 'onClose'>) {
  const { text, opens } = bidderButton(row, email);
  const open = () => {
    onClose();
    navigate('Car', { carId: row.carId });
    log(text === 'Place New Bid' ? 'car_bids_place_new_bid_mobile_click' : 'car_bids_view_car_mobile_click');
  };
  return <UIButton text={text} size="large" type="secondary" disabled={!opens} onPress={open} />;
}

/** The seller's part: accept or reject the highest bid, or offer the car anew. */
function MenuItem({
  row,
  decision,
  log,
  onClose,
}: Pick<BidOptionsProps, 'row' | 'decision' | 'log' | 'onClose'>) {
  const { carId, sellerAgreed, car } = row;
  const running = decision.current?.carId === carId ? decision.current : undefined;
  return (
    <>
      {canRelist(row) && (
        <UIButton
          text="Relist Vehicle"
          size="large"
          type="secondary"
          onPress={() => {
            onClose();
            navigate('CarUpload', { carId });
            if (!sellerAgreed) log('car_bids_relist_vehicle_mobile_click');
          }}
        />
      )}
      {awaitsDecision(row, car?.status) && (
        <>
          <UIButton
            text="Accept Bid"
            kind="success"
            size="large"
            loading={running?.accept}
            disabled={decision.busy}
            onPress={() => decision.run({ carId, accept: true })}
          />
          <UIButton
            text="Reject Bid"
            kind="danger"
            size="large"
            loading={running?.accept === false}
            disabled={decision.busy}
            onPress={() => decision.run({ carId, accept: false })}
          />
        </>
      )}
      {sellerAgreed === 'Yes' && <UIButton text="Accepted Bid" kind="success" size="large" done />}
      {sellerAgreed === 'No' && <UIButton text="Rejected Bid" kind="danger" size="large" done />}
    </>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 12, padding: 16 } });
