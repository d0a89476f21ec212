import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { CarListing, SellerProfile } from '@/api/records';
import { UNVERIFIED_ICON, VERIFIED_ICON } from '@/assets';
import { CloseMark } from '@/components/buttons/CloseMark';
import { TextLink } from '@/components/buttons/TextLink';
import { Image } from '@/components/media/Image';
import { CustomUIModal, type CustomUIModalHandle } from '@/components/overlays/CustomUIModal';
import { CONTACT_NUMBER } from '@/config';
import { openLink } from '@/platform/openLink';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Colors, Fonts } from '@/theme';
import { formatCurrency } from '@/utils/format';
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
  const card = useRef<CustomUIModalHandle>(null);
  const { attributes: { year, make, model, odometerRange } = {}, sellerDetails = {} } = car;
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
    <CustomUIModal
      ref={card}
      aria-label="Seller Information"
      modalVisible={isShown}
      setModalVisible={setIsShown}
      dealWithOutBuy
    >
      <View style={styles.card}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            Seller Information
          </Text>
          {mark}
          <CloseMark size={26} style={styles.close} onPress={() => card.current?.closeModal()} />
        </View>
        <Line icon="car-sport">{[year, make, model].filter(Boolean).join(' ')}</Line>
        <Line icon="cash">{price ? formatCurrency(price, false) : 'N/A'}</Line>
        <Line icon="speedometer">{`${odometerRange?.max ?? 0} km`}</Line>
        <Line icon="person">{sellerName(sellerDetails)}</Line>
        <View style={styles.line}>
          {mark}
          <Text style={styles.text}>{sellerDetails.verified ? 'Verified Seller' : 'Unverified Seller'}</Text>
        </View>
        <Line icon="call">
          <TextLink aria-label={`Call ${number}`} onPress={call}>
            {number}
          </TextLink>
        </Line>
      </View>
    </CustomUIModal>
  );
}

interface LineProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  children: ReactNode;
}

const Line = ({ icon, children }: LineProps) => (
  <View style={styles.line}>
    <Ionicons name={icon} size={20} color={Colors.labelColor} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 16, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12 },
  title: { ...Fonts.fontSemiBold, ...Fonts.h3, color: Colors.labelColor },
  mark: { width: 20, height: 20 },
  close: { marginLeft: 'auto' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 38 },
  text: { ...Fonts.fontMedium, ...Fonts.sub, flex: 1, color: Colors.darkText, textTransform: 'capitalize' },
});
