import { StyleSheet } from 'react-native';

import type { CarListing, SellerProfile } from '@/api/records';
import { UNVERIFIED_ICON, VERIFIED_ICON } from '@/assets';
import { TextLink } from '@/components/buttons/TextLink';
import { Image } from '@/components/media/Image';
import { InfoCard, InfoLine } from '@/components/overlays/InfoCard';
import { CONTACT_NUMBER } from '@/config';
import { openLink } from '@/platform/openLink';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Colors } from '@/theme';
import { carTitle, formatCurrency } from '@/utils/format';
import { carPrice } from '@/utils/prices';

/** Private sellers are called through the operator, so that their own numbers stay unknown. */
export const contactNumber = ({ seller, sellerDetails }: CarListing) =>
  (seller?.type === 'dealer' && sellerDetails?.number) || CONTACT_NUMBER;

function sellerName({ dealerName, firstName, lastName }: SellerProfile) {
  if (dealerName) return dealerName;
  return firstName && lastName ? `${firstName} ${lastName}` : 'Unknown';
}

interface SellerCardProps {
  car: CarListing;
  isShown: boolean;
  setIsShown: (shown: boolean) => void;
}

export function SellerCard({ car, isShown, setIsShown }: SellerCardProps) {
  const { attributes, sellerDetails = {} } = car;
  const number = contactNumber(car);
  const price = carPrice(car);
  const mark = (
    <Image
      source={sellerDetails.verified ? VERIFIED_ICON : UNVERIFIED_ICON}
      tintColor={sellerDetails.verified ? Colors.green : Colors.red}
      style={styles.mark}
    />
  );
  const call = () => {
    void openLink(`tel:${number}`);
    logEvent('call_seller_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
  };

  return (
    <InfoCard title="Seller Information" mark={mark} isShown={isShown} setIsShown={setIsShown}>
      <InfoLine icon="car-sport" textStyle={styles.name}>
        {carTitle(attributes)}
      </InfoLine>
      <InfoLine icon="cash">{price ? formatCurrency(price, false) : 'N/A'}</InfoLine>
      <InfoLine icon="speedometer">{`${attributes?.odometerRange?.min ?? 0} km`}</InfoLine>
      <InfoLine icon="person" textStyle={styles.name}>
        {sellerName(sellerDetails)}
      </InfoLine>
      <InfoLine mark={mark}>{sellerDetails.verified ? 'Verified Seller' : 'Unverified Seller'}</InfoLine>
      <InfoLine icon="call">
        <TextLink aria-label={`Call ${number}`} onPress={call}>
          {number}
        </TextLink>
      </InfoLine>
    </InfoCard>
  );
}

const styles = StyleSheet.create({
  mark: { width: 20, height: 20 },
  name: { textTransform: 'capitalize' },
});
