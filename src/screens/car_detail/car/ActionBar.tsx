import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { CarListing } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { ListingBar } from '@/components/page/ListingBar';
import { bidPhase } from '@/kits/auction/bidding/bidding';
import type { Bidding } from '@/kits/auction/bidding/useBidding';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { askSignIn } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors, Fonts } from '@/theme';
import { useTime } from '@/utils/clock';

import { barRow } from './barRules';
import { BidRow } from './BidRow';
import { WonRow } from './WonRow';

interface ActionBarProps {
  car: CarListing;
  bidding: Bidding;
  openLoan: () => void;
  /** The buttons of a car with a fixed price; once it can't be had, those that lead to what the user has begun. */
  contact: ReactNode;
}

/** The next step, always in reach below a car's page. */
export function ActionBar({ car, bidding, openLoan, contact }: ActionBarProps) {
  const signedIn = useStore(({ user }) => user.user !== null);
  const phase = useTime((now) => bidPhase(car, now));
  const { status, failed, read, placeBid } = bidding;

  const signIn = () => {
    askSignIn();
    logEvent('login_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
  };
  const closed = (text: string) => (
    <>
      {!car.bidsEnabled && contact}
      <UIButton text={text} size="large" done containerStyle={styles.closed} />
    </>
  );
  const row = barRow({ signedIn, car, status, phase });
  const rows: Record<typeof row, ReactNode> = {
    signIn: <UIButton text="Login To Continue" size="large" onPress={signIn} />,
    contact,
    waiting: failed ? (
      <UIButton text="Try again" size="large" type="outline" onPress={read} />
    ) : (
      <UIButton title="Loading the bids" size="large" loading />
    ),
    soldOut: closed('Sold out'),
    unavailable: closed('Not available'),
    undecided: (
      <UIButton text="Waiting For Confirmation" size="large" done containerStyle={styles.undecided} />
    ),
    won: <WonRow car={car} invoiceId={status?.invoiceId} openLoan={openLoan} />,
    declined: null,
    leading: <UIButton text="Highest bidder" size="large" kind="success" done />,
    bid: status && <BidRow car={car} status={status} phase={phase} placeBid={placeBid} />,
  };
  const showsBidsLeft =
    signedIn && row !== 'unavailable' && status && !car.auctionEvent && status.buyEnabled !== 'Yes';
  if (!rows[row]) return null;
  return (
    <ListingBar>
      {rows[row]}
      {showsBidsLeft && <Text style={styles.bidsLeft}>{status.bidsLeft} Bid Left</Text>}
    </ListingBar>
  );
}

const styles = StyleSheet.create({
  closed: { backgroundColor: Colors.darkText },
  undecided: { backgroundColor: Colors.orangeAlert },
  bidsLeft: { ...Fonts.fontMedium, ...Fonts.sub2, textAlign: 'center', color: Colors.darkText },
});
