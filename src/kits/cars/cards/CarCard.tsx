import { Pressable, useWindowDimensions } from 'react-native';

import type { CarSearchHit } from '@/api/records';
import type { GeoPoint } from '@/platform/position';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { generateShortDescription } from '@/utils/format';

import type { BadgeSheetProps } from '../badges/badgeSheet';
import { styles } from './CardParts.styles';
import { openCar } from './openCar';
import { saveToRecentlyViewed } from './recentlyViewed';
import { RowCard } from './RowCard';
import { TallCard } from './TallCard';

export interface CarCardProps extends BadgeSheetProps {
  item: CarSearchHit;
  carID: string;
  /** "list" is the tall card and "horizontal" the one for a strip; else it's the row of a grid. */
  type?: 'list' | 'horizontal' | 'grid';
  /** "auction": a car of an auction event; "certifier": opens the certifier's checklist. */
  cardType?: 'buy' | 'auction' | 'certifier';
  /** A row shows the bid and the time left; a tall card always does. */
  showsBid?: boolean;
  coords?: GeoPoint | null;
  /** Opens the caller's EMI calculator. */
  setModalVisible?: (visible: boolean) => void;
}

export interface LayoutProps extends CarCardProps {
  title: string;
  open: () => void;
}

/** The card of a car in every list. */
export function CarCard(props: CarCardProps) {
  const { item, type = 'grid', cardType } = props;
  const { width, height } = useWindowDimensions();
  const open = () => press(item, cardType);
  const size = {
    list: { width: width * 0.91, minHeight: height * 0.48 },
    horizontal: { width: width * 0.75, minHeight: 120 },
    grid: { width: width * 0.95, minHeight: height * 0.23 },
  };
  const Layout = type === 'list' ? TallCard : RowCard;

  return (
    <Pressable accessible={false} tabIndex={-1} style={[styles.card, size[type]]} onPress={open}>
      <Layout {...props} title={generateShortDescription(item, 18)} open={open} />
    </Pressable>
  );
}

function press(item: CarSearchHit, cardType: CarCardProps['cardType']) {
  const carId = item._id;
  if (cardType === 'certifier') {
    navigate('AddCondtionsTab', { carId });
    logEvent('certifier_car_card_mobile_click', ScreenNames.BUY_CAR_CARD, { carId });
    return;
  }
  openCar(item);
  saveToRecentlyViewed(item);
  logEvent('buy_car_card_mobile_click', ScreenNames.BUY_CAR_CARD, { carId });
}
