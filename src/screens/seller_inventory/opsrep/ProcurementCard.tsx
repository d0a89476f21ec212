import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, View } from 'react-native';

import type { CarSearchHit } from '@/api/records';
import { ActionCard } from '@/components/lists/ActionCard';
import { RowLine } from '@/components/lists/PictureRow';
import { Backdrop } from '@/components/overlays/Backdrop';
import { BadgeComponent } from '@/kits/cars/badges/BadgeComponent';
import { WhatsappButton } from '@/kits/cars/cards/WhatsappButton';
import { listedOn, priceLine, stateBands } from '@/kits/listing/actions/cardTexts';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { fullCarTitle } from '@/utils/format';

import type { ListingActions } from '../actions/useListingActions';
import { OptionsPanel } from './OptionsPanel';

interface ProcurementCardProps {
  hit: CarSearchHit;
  actions: ListingActions;
  /** The car whose panel is open, if there is one: a tap on any card then closes it. */
  panelFor: string;
  showPanel: (carId: string) => void;
  onCall: () => void;
  /** The user goes to a page about the car. */
  onLeave: () => void;
}

const decided = ['CAR_BID_ACCEPTED', 'CAR_BID_EXPIRED'];

export function ProcurementCard(props: ProcurementCardProps) {
  const { hit, actions, panelFor, showPanel, onCall, onLeave } = props;
  const { _id: carId, _source: facts } = hit;
  const { visible, sold, vin, status = '' } = facts;
  const car = { carId, visible, certifier: facts.certifier, seller_id: facts.seller_id };

  const isOpen = panelFor === carId;
  const closePanel = () => showPanel('');

  const edit = (event: string) => () => {
    onLeave();
    navigate('CarUpload', { carId });
    logEvent(event, ScreenNames.MY_VEHICLES_SELLING, { carId });
  };
  const markSold = { text: 'Sold', icon: 'checkmark-done', onPress: () => actions.askSold(car) } as const;

  return (
    <View>
      <ActionCard
        title={fullCarTitle(facts)}
        views={facts.views}
        source={facts.image}
        bands={stateBands(sold, visible)}
        onPress={sold || decided.includes(status) ? undefined : edit('view_car_selling_mobile_click')}
        corner={
          <Pressable
            role="button"
            aria-label="More"
            aria-expanded={isOpen}
            hitSlop={10}
            style={styles.more}
            onPress={() => showPanel(isOpen ? '' : carId)}
          >
            <Ionicons name="ellipsis-vertical" size={18} color={Colors.labelColor} />
          </Pressable>
        }
        badges={
          <BadgeComponent badges={facts.badges} type="inventory" isCarLive={visible} disabledBottomsheet />
        }
        pictureButtons={<WhatsappButton car={{ ...facts, id: carId }} />}
        actions={[
          !sold && { text: 'Edit', icon: 'pencil', onPress: edit('edit_car_selling_mobile_click') },
          {
            text: visible ? 'Deactivate' : 'Activate',
            icon: visible ? 'eye-off' : 'eye',
            busy: actions.isBusy(carId),
            onPress: () => actions.toggleVisible(car),
          },
          !visible && markSold,
          {
            text: 'Certify',
            icon: 'ribbon',
            color: car.certifier ? Colors.green : undefined,
            onPress: () => actions.askCertifier(car),
          },
          visible && markSold,
          { text: 'Leads', icon: 'bar-chart', onPress: () => actions.chooseLeads(car) },
          {
            text: 'Add Note',
            icon: 'book',
            onPress: () => navigate('Notes', { leadType: 'procurement', vin }),
          },
          { text: 'Call', icon: 'call', onPress: onCall },
        ]}
      >
        <RowLine icon="calendar-outline">{listedOn(facts.created_at)}</RowLine>
        <RowLine strong>{priceLine(facts, { skipHighestBid: true })}</RowLine>
      </ActionCard>
      {panelFor !== '' && <Backdrop onPress={closePanel} />}
      {isOpen && (
        <View style={styles.panel}>
          <OptionsPanel
            carId={carId}
            state={{ sold, visible, status }}
            onEdit={() => {
              closePanel();
              edit('edit_car_selling_mobile_click')();
            }}
            onOffers={() => {
              closePanel();
              onLeave();
              navigate('OffersTab', { item: { carId } });
            }}
            onSold={() => {
              closePanel();
              actions.askSold(car);
            }}
            onClose={closePanel}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  more: { width: 28, height: 28, alignItems: 'center', marginRight: -8 },
  panel: { position: 'absolute', top: 48, right: 20, minWidth: '38%' },
});
