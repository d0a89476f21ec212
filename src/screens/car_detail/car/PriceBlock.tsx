import { StyleSheet, Text, View } from 'react-native';

import type { CarListing } from '@/api/records';
import { TextLink } from '@/components/buttons/TextLink';
import { CountdownBox } from '@/components/page/CountdownBox';
import { priceText } from '@/kits/cars/cards/cardRules';
import { SaveHeart } from '@/kits/cars/cards/SaveHeart';
import { logHeart } from '@/kits/cars/gallery/logHeart';
import { OFFER_STATUS } from '@/kits/contact/offerStatus';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors, Fonts } from '@/theme';
import { useTime } from '@/utils/clock';
import { formatCurrency } from '@/utils/format';
import { isForSale } from '@/utils/isSold';
import { carPrice } from '@/utils/prices';

import { loanStanding } from '../loan/loanRules';
import { BidBox } from './BidBox';
import { EmiLink } from './EmiLink';

interface PriceBlockProps {
  car: CarListing;
  isSeller: boolean;
  /** The bids on it aren't there yet. */
  waiting: boolean;
  openEmi: () => void;
  openLoan: () => void;
}

/** What the car costs: the price that was agreed on while it stands, what is bid, or the asking price. */
export function PriceBlock({ car, isSeller, waiting, openEmi, openLoan }: PriceBlockProps) {
  const { offer, carId } = car;
  const signedIn = useStore(({ user }) => user.user !== null);
  const expired = useTime((now) => (offer?.timestamp ?? Infinity) < now + 1000);
  if (offer?.status === OFFER_STATUS.ACCEPTED && !expired) {
    return (
      <View style={styles.block}>
        <View style={styles.row}>
          <Text style={styles.oldPrice}>{priceText(car)}</Text>
          {signedIn && !isSeller && (
            <SaveHeart
              carId={carId}
              mark={car.wishlist}
              log={(action) => logHeart(action, car, '_mobile_click')}
            />
          )}
        </View>
        <View style={styles.row}>
          <Text style={styles.price}>{formatCurrency(offer.amount ?? 0)}</Text>
          <CountdownBox prefix="Expires:" timestamp={offer.timestamp} />
        </View>
      </View>
    );
  }
  const pressEmi = () => {
    openEmi();
    logEvent('emi_mobile_click', ScreenNames.BUYER_CAR_DETAILS, { carId });
  };
  return (
    <View style={[styles.block, styles.row]}>
      {car.bidsEnabled ? (
        <BidBox car={car} waiting={waiting} />
      ) : (
        <Text style={styles.price}>{priceText(car)}</Text>
      )}
      <View style={styles.loan}>
        <EmiLink price={carPrice(car)} onPress={pressEmi} />
        <LoanLink car={car} openLoan={openLoan} />
      </View>
    </View>
  );
}

function LoanLink({ car, openLoan }: Pick<PriceBlockProps, 'car' | 'openLoan'>) {
  const { carId } = car;
  const standing = loanStanding(
    car,
    useStore(({ user }) => user.user),
  );
  // Whoever bids asks for a loan once the car is won.
  const isTooEarlyOrLate = car.bidsEnabled || !isForSale(car);
  if (standing === 'declined' || (isTooEarlyOrLate && standing !== 'applied')) return null;
  const links = {
    applied: ['Loan Application', () => navigate('LoansScreen')],
    approved: ['Apply Loan', openLoan],
    unknown: ['Check Eligibility', () => navigate('CarLoan', { carId, type: 'loan' })],
  } as const;
  const [text, open] = links[standing];
  const press = () => {
    open();
    logEvent('loan_application_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
  };
  return (
    <TextLink style={styles.link} onPress={press}>
      {text}
    </TextLink>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  price: { ...Fonts.fontBold, fontSize: 22, lineHeight: 32, color: Colors.labelColor },
  oldPrice: { ...Fonts.fontMedium, ...Fonts.h2, color: Colors.gray, textDecorationLine: 'line-through' },
  loan: { alignItems: 'flex-end', gap: 2 },
  link: { ...Fonts.fontMedium, ...Fonts.sub2, lineHeight: 24, color: Colors.orange },
});
