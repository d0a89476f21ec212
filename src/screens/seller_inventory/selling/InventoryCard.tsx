import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet } from 'react-native';

import type { Email, SellerCar, SubscriptionPlan, UserAccount } from '@/api/records';
import { CardButton } from '@/components/buttons/CardButton';
import { ActionCard } from '@/components/lists/ActionCard';
import { RowLine } from '@/components/lists/PictureRow';
import { BadgeComponent } from '@/kits/cars/badges/BadgeComponent';
import { WhatsappButton } from '@/kits/cars/cards/WhatsappButton';
import { listedOn, priceLine, stateBands } from '@/kits/listing/actions/cardTexts';
import { needsPlan } from '@/kits/plans/entitlements';
import { useEntitlement } from '@/kits/plans/useEntitlement';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { fullCarTitle } from '@/utils/format';
import { isSold } from '@/utils/isSold';

import type { ListingActions } from '../actions/useListingActions';
import { fitsEvents, isEditable } from './cardRules';

/** What the list does for its cards. */
export interface CardHost {
  user: UserAccount;
  /** The e-mail of the dealer for whom a sales agent looks. */
  dealerEmail?: Email;
  plans: SubscriptionPlan[];
  actions: ListingActions;
  isCalling: (carId: string) => boolean;
  onCall: (car: SellerCar) => void;
  onUpgrade: (car: SellerCar) => void;
  onAuctions: (car: SellerCar) => void;
  onPoster: (car: SellerCar) => void;
  /** The user goes to a page about the car. */
  onLeave: (carId: string) => void;
}

export function InventoryCard({ car, host }: { car: SellerCar; host: CardHost }) {
  const { user, actions } = host;
  const { carId, attributes = {}, visible, bidsEnabled, auctionEvent, badges } = car;
  const { role } = user;
  const isAgent = role === 'sales_field';
  const editable = isEditable(car, role);
  const may = useEntitlement(car);
  const busy = actions.isBusy(carId);

  const open = (go: () => void) => () => {
    host.onLeave(carId);
    go();
  };
  const edit = (event: string) =>
    open(() => {
      navigate('CarUpload', { carId });
      logEvent(event, ScreenNames.MY_VEHICLES_SELLING, { carId });
    });
  const openBids = open(() => navigate('CarBids', { carId, type: 'Selling' }));
  const openOffers = open(() =>
    navigate('OffersTab', { item: car, dealerId: host.dealerEmail ?? user.email }),
  );

  const canUpgrade =
    role === 'user' && user.userId === car.seller_id && !isSold(car) && needsPlan(car, host.plans);
  const sold = { text: 'Sold', icon: 'checkmark-done', onPress: () => actions.askSold(car) } as const;

  return (
    <ActionCard
      title={fullCarTitle(attributes)}
      views={car.views}
      source={car.thumbnail}
      bands={stateBands(attributes.sold, visible)}
      onPress={editable ? edit('view_car_selling_mobile_click') : bidsEnabled ? openBids : openOffers}
      badges={
        <BadgeComponent
          badges={badges}
          type="inventory"
          isCarLive={visible}
          isCarSold={attributes.sold}
          disabledBottomsheet
        />
      }
      pictureButtons={
        <>
          <WhatsappButton car={{ id: carId, ...attributes, locationData: car.locationData }} />
          <CardButton label="QR code" style={styles.qr} onPress={() => host.onPoster(car)}>
            <Ionicons name="qr-code" size={16} color={Colors.white} />
          </CardButton>
        </>
      }
      actions={[
        editable && { text: 'Edit', icon: 'pencil', onPress: edit('edit_car_selling_mobile_click') },
        isAgent && {
          text: visible ? 'Deactivate' : 'Activate',
          icon: visible ? 'eye-off' : 'eye',
          busy,
          onPress: () => actions.toggleVisible(car),
        },
        bidsEnabled
          ? { text: 'Bids', icon: 'chatbubble', onPress: openBids }
          : {
              text: 'Offers',
              icon: 'chatbubble',
              onPress: () => {
                openOffers();
                logEvent('view_offers_selling_mobile_click', ScreenNames.MY_VEHICLES_SELLING, { carId });
              },
            },
        Boolean(auctionEvent) && {
          text: 'Auction',
          icon: 'calendar',
          // Whose cars the event shows: staff look after those of others.
          onPress: open(() =>
            navigate('EventDetails', { type: 'seller', id: auctionEvent ?? '', dealerId: car.seller_id }),
          ),
        },
        isAgent && !visible && sold,
        isAgent && {
          text: 'Certify',
          icon: 'ribbon',
          color: car.certifier ? Colors.green : undefined,
          onPress: () => actions.askCertifier(car),
        },
        visible && sold,
        may('auctionEvents') &&
          fitsEvents(car) && { text: 'Auctions', icon: 'layers', onPress: () => host.onAuctions(car) },
        !bidsEnabled && {
          text: 'Leads',
          icon: 'bar-chart',
          onPress: () => (isAgent || role === 'dealer' ? actions.chooseLeads(car) : navigate('DealerLeads')),
        },
        isAgent && {
          text: 'Call',
          icon: 'call',
          busy: host.isCalling(carId),
          onPress: () => host.onCall(car),
        },
        canUpgrade && {
          text: 'Upgrade',
          icon: 'alert',
          color: Colors.red,
          onPress: () => host.onUpgrade(car),
        },
      ]}
    >
      <RowLine icon="calendar-outline">{listedOn(car.createdAt)}</RowLine>
      <RowLine strong>{priceLine(car)}</RowLine>
    </ActionCard>
  );
}

const styles = StyleSheet.create({ qr: { backgroundColor: Colors.darkLabel } });
