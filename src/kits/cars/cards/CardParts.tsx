import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { CarSearchHit } from '@/api/records';
import { navigate } from '@/shell/navigation';
import { useStore } from '@/store';
import { Colors } from '@/theme';
import { creditOf } from '@/utils/credit';

import { FreeTestDrive } from '../badges/SellerChips';
import type { CarCardProps } from './CarCard';
import { styles } from './CardParts.styles';
import { emiText, hasFreeTestDrive, priceText } from './cardRules';
import { SaleTimer, type SaleTimerProps } from './SaleTimer';
import { SaveHeart } from './SaveHeart';

interface CardTitleProps {
  text: string;
  onPress: () => void;
  /** Leaves room for the heart in the corner. */
  besideHeart?: boolean;
}

/** A button may hold no others, so for screen readers and keyboards the title stands for the card and opens it. */
export const CardTitle = ({ text, onPress, besideHeart }: CardTitleProps) => (
  <Pressable role="button" style={besideHeart && styles.besideHeart} onPress={onPress}>
    <Text style={styles.title} numberOfLines={2}>
      {text}
    </Text>
  </Pressable>
);

interface FactProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  text?: string;
}

/** An icon and what it stands for. */
export const Fact = ({ icon, text }: FactProps) =>
  text ? (
    <View style={styles.fact}>
      <Ionicons name={icon} size={12} color={Colors.yellow} />
      <Text style={styles.factText}>{text}</Text>
    </View>
  ) : null;

export const Facts = ({ city, distance }: { city?: string; distance: string }) => (
  <View style={styles.facts}>
    <Fact icon="location" text={city} />
    <Fact icon="speedometer" text={distance} />
  </View>
);

interface AmountProps extends Pick<SaleTimerProps, 'texts'> {
  car: Parameters<typeof priceText>[0] &
    Pick<CarSearchHit['_source'], 'bidsStartingTimeStamp' | 'bidsTimeStamp'>;
  auction: boolean;
}

/** The price, or for bids with `auction` the present one and the time that is left. */
export function Amount({ car, auction, texts }: AmountProps) {
  const amount = priceText(car);
  if (!auction || !car.bidsEnabled) {
    return <Text style={[styles.price, auction && styles.bold]}>{amount}</Text>;
  }
  return (
    <View style={styles.bid}>
      <Text style={styles.bidBox}>{amount}</Text>
      <SaleTimer opens={car.bidsStartingTimeStamp} closes={car.bidsTimeStamp} texts={texts} />
    </View>
  );
}

/** Leads to the loans; whoever has a credit limit sees that one is waiting. */
export function EmiLine({ car }: { car: CarSearchHit['_source'] }) {
  const preApproved = useStore(({ user }) => creditOf(user.user) === 'approved');
  return (
    <Pressable role="button" style={styles.emi} onPress={() => navigate('CarLoan')}>
      {preApproved && (
        <View style={styles.approved}>
          <Ionicons aria-hidden name="wallet" size={9} color={Colors.white} />
          <Text style={styles.approvedText}>Pre-approved</Text>
        </View>
      )}
      <Text style={styles.emiText}>{emiText(car)}</Text>
    </Pressable>
  );
}

/** The chip says all there is: a press on it does nothing, and doesn't open the car either. */
export const TestDriveChip = ({ item, coords }: Pick<CarCardProps, 'item' | 'coords'>) =>
  hasFreeTestDrive(item._source, coords) && (
    <Pressable accessible={false} tabIndex={-1}>
      <FreeTestDrive fromBrowse />
    </Pressable>
  );

/** Only for buyers: a seller doesn't save the own car. */
export function BuyerHeart({
  item,
  carID,
  cardType = 'buy',
}: Pick<CarCardProps, 'item' | 'carID' | 'cardType'>) {
  const isOwn = useStore(({ user }) => user.user !== null && user.user.userId === item._source.seller_id);
  return cardType === 'buy' && !isOwn && <SaveHeart carId={carID} />;
}
