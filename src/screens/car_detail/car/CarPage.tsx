/*
 * Puts the page of a car together and holds the state that its parts share. The listing is joined
 * with the bidding status, and the resulting car goes to the gallery, head, price, tabs and
 * dialogs alike. Gallery, head and price are drawn from whatever is known; the sections below, the
 * action bar and the seller's contact wait until isWhole. The parts do not call each other but get
 * callbacks, which set state here or reach a sheet through its ref.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { queryClient } from '@/api/queryClient';
import type { CarListing } from '@/api/records';
import { BackButton } from '@/components/buttons/BackButton';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { withBidding } from '@/kits/auction/bidding/bidding';
import { useBidding } from '@/kits/auction/bidding/useBidding';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { hasFreeTestDrive } from '@/kits/cars/cards/cardRules';
import { toSearchHit } from '@/kits/cars/cards/toSearchHit';
import { CarTabs } from '@/kits/cars/details/CarTabs';
import { EMI } from '@/kits/cars/emi/EMI';
import { CarImageSection } from '@/kits/cars/gallery/CarImageSection';
import { useCarSharing } from '@/kits/cars/gallery/useCarSharing';
import { RecentlyViewed } from '@/kits/cars/RecentlyViewed';
import { CertificationBanner } from '@/kits/certification/CertificationBanner';
import { useCurrentLocation } from '@/platform/position';
import { logEvent, ScreenNames } from '@/shell/analytics';
import type { RouteParams } from '@/shell/routeParams';
import { useStore } from '@/store';
import { Colors } from '@/theme';
import { carPrice } from '@/utils/prices';

import { LoanDialog } from '../loan/LoanDialog';
import { ReadOut } from '../readOut/ReadOut';
import { useReadOut } from '../readOut/useReadOut';
import { NearbyServices } from '../sections/NearbyServices';
import { Research } from '../sections/Research';
import { ActionBar } from './ActionBar';
import { CarHead } from './CarHead';
import { ContactRow } from './ContactRow';
import { PriceBlock } from './PriceBlock';
import { SellerContact, type SellerContactHandle } from './SellerContact';
import type { useCar } from './useCar';
import { useVisit } from './useVisit';

interface CarPageProps extends ReturnType<typeof useCar> {
  car: CarListing;
  params: RouteParams['Car'];
}

const logCertification = () => void logEvent('certification_mobile_click', ScreenNames.BUYER_CAR_DETAILS);

/** Begins with what the card has told of the car; the rest arrives below it. */
export function CarPage({ car: listing, isWhole, params, ...reading }: CarPageProps) {
  const { carId, voiceEnabled, type, screen } = params;
  // Also serves as the key of ContactRow and SellerContact, so a change of user mounts both afresh
  // and nothing begun by one user is left for the next.
  const userId = useStore(({ user }) => user.user?.userId);
  // The check for undefined matters: for someone signed out and a listing without a seller_id,
  // both sides would be undefined, and the visitor would pass for the seller.
  const isSeller = userId !== undefined && listing.seller_id === userId;
  // Bidding is switched on when the full record is there and says exactly true. What a card told
  // of it does not count yet.
  const bidding = useBidding(carId, isWhole && listing.bidsEnabled === true, isSeller);
  // From here on car is used and not listing, so the parts all show the same state of the bidding.
  const car = withBidding(listing, bidding.status);
  const price = carPrice(car);
  // The same function goes to SellerContact and to ReadOut, so opening the contact and listening
  // register through one visit.
  const register = useVisit(car, isWhole, isSeller);

  const [position] = useCurrentLocation(true);
  const isNear = hasFreeTestDrive(toSearchHit(car)._source, position);

  const badges = useBadgeInfo();
  const sharing = useCarSharing(car);
  const readOut = useReadOut({ voiceEnabled, ready: reading.isCurrent });
  // Empty until SellerContact is mounted, hence the optional call where the contact row opens it.
  const seller = useRef<SellerContactHandle>(null);
  const emi = useRef<SheetHandle>(null);
  const [showsBreakup, setShowsBreakup] = useState(false);

  const [borrows, setBorrows] = useState(false);
  const openLoan = () => setBorrows(true);
  // Whoever has had the own credit checked comes back with new parameters.
  const [arrivedWith, setArrivedWith] = useState<object>();
  // Runs during render, which React allows for a component's own state: it renders again before
  // drawing the children. Params are compared by identity, and arrivedWith starts undefined, so
  // the first render counts as an arrival too.
  if (params !== arrivedWith) {
    // This is what ends the repetition, since on the next pass both are the same object. It also
    // means that a loan dialog closed by the user stays closed until new params come.
    setArrivedWith(params);
    if (type === 'loan') setBorrows(true);
  }

  const { failure: error, readAgain } = reading;
  // Dresses the reading up as a query for Loaded. False becomes undefined, as in a query without
  // data, because false itself would be a value.
  const rest = { data: isWhole || undefined, isError: Boolean(error), error, refetch: readAgain };
  // Three reads start side by side and none waits for another. The invalidation matches by the
  // beginning of the key, so it also reaches ['car', carId, 'testDrive', userId] in ContactRow.
  const refresh = () => {
    reading.refresh();
    void bidding.read();
    // The report and what else stands below the price.
    void queryClient.invalidateQueries({ queryKey: ['car', carId] });
  };

  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh turnsFor={1000} onRefresh={refresh} />}
      >
        <CarImageSection
          carItem={car}
          isSeller={isSeller}
          onSpeak={voiceEnabled ? readOut.open : undefined}
          {...badges.chips}
          {...sharing}
        />
        <BackButton />
        <CarHead car={car} hasFreeTestDrive={isNear} {...badges.chips} />
        <PriceBlock
          car={car}
          isSeller={isSeller}
          waiting={!bidding.status && !bidding.failed}
          openEmi={() => emi.current?.present()}
          openLoan={openLoan}
        />
        <Loaded query={rest}>
          {() => (
            <>
              <CertificationBanner car={car} price={price} onOpen={logCertification} />
              <CarTabs car={car} />
              <RecentlyViewed {...badges.chips} />
              <Research carItem={car} bidsStartingPrice={car.bidsStartingPrice} />
              <NearbyServices carItem={car} />
            </>
          )}
        </Loaded>
      </ScrollView>

      {isWhole && !isSeller && (
        <ActionBar
          car={car}
          bidding={bidding}
          openLoan={openLoan}
          contact={
            <ContactRow
              key={userId}
              car={car}
              hasFreeTestDrive={isNear}
              openSeller={() => seller.current?.open()}
              begin={reading.begin}
            />
          }
        />
      )}

      {isWhole && (
        <SellerContact key={userId} ref={seller} car={car} register={register} opensOnArrival={!screen} />
      )}
      {borrows && (
        <LoanDialog
          car={car}
          onApplied={() => reading.begin({ loan: {} })}
          onFailed={reading.readAgain}
          onClose={() => setBorrows(false)}
        />
      )}
      <EMI
        sheetRef={emi}
        data={{ loanAmount: price, years: 72, interest: 12 }}
        type="detail"
        showBarChart={showsBreakup}
        setShowBarChart={setShowsBreakup}
      />
      <BadgeInfoSheet {...badges.sheet} />
      {readOut.isOpen && <ReadOut carId={carId} onListen={register} onClose={readOut.close} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { gap: 14, paddingBottom: END_SPACE },
});
