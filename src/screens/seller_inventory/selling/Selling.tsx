import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { SellerCar, UserAccount } from '@/api/records';
import { PillTabs } from '@/components/buttons/PillTabs';
import { UIButton } from '@/components/buttons/UIButton';
import { PagedList } from '@/components/lists/PagedList';
import { SwipeTabs } from '@/components/lists/SwipeTabs';
import { ForUser } from '@/components/states/ForUser';
import { AddAuctionModal } from '@/kits/auction/events/AddAuctionModal';
import { useAddToEvent } from '@/kits/auction/events/useAddToEvent';
import { Count, ListHead } from '@/kits/listing/actions/ListHead';
import { useInventory } from '@/kits/listing/useInventory';
import { onWhatsappUpload } from '@/kits/listing/whatsapp/onWhatsappUpload';
import { useGrantedBadge } from '@/kits/plans/useGrantedBadge';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { UserSubscription } from '@/kits/plans/UserSubscription';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { RouteParams, ScreenProps } from '@/shell/routeParams';
import { Colors } from '@/theme';

import { ListingDialogs } from '../actions/ListingDialogs';
import { useListingActions } from '../actions/useListingActions';
import { useOpenedCar } from '../actions/useOpenedCar';
import { CarQR } from '../poster/CarQR';
import { InventoryCard, type CardHost } from './InventoryCard';
import { useSalesCall } from './useSalesCall';
import { WalletRow } from './WalletRow';

const tabs = [
  { value: 'notLive', text: 'Not Live' },
  { value: 'live', text: 'Live' },
  { value: 'auction', text: 'Auction' },
] as const;
type Tab = (typeof tabs)[number]['value'];

/** All cars of one seller, with what can be done about each. */
export const Selling = ({ route }: ScreenProps<'Selling'>) => (
  <Page title="Selling" from="Back" scrolls={false}>
    <ForUser>{(user) => <Inventory user={user} params={route.params} />}</ForUser>
  </Page>
);

interface InventoryProps {
  user: UserAccount;
  params: RouteParams['Selling'];
}

function Inventory({ user, params }: InventoryProps) {
  const { sold, index = 0, dealerEmail } = params ?? {};
  const dealerId = params?.dealerId ?? user.userId;
  const [tab, setTab] = useState<Tab>('notLive');
  // The list may be open already when a notification leads to one of its tabs.
  const [arrivedWith, setArrivedWith] = useState<object>();
  if (params && params !== arrivedWith) {
    setArrivedWith(params);
    setTab(tabs[index]?.value ?? 'notLive');
  }
  const [searchText, setSearchText] = useState('');
  const view = sold === 'true' ? 'sold' : tab;
  const { lists, change } = useInventory({ sellerId: dealerId, searchText, view });
  const list = lists[view];

  const actions = useListingActions(change);
  const adding = useAddToEvent({ onAdded: change, inline: true });
  const upgraded = useGrantedBadge();
  const [toUpgrade, setToUpgrade] = useState<SellerCar>();
  const paid = toUpgrade && upgraded(toUpgrade);
  const purchase = usePlanPurchase('car', { car: paid, onPage: true });
  const [onPoster, setOnPoster] = useState<SellerCar>();
  const host: CardHost = {
    user,
    dealerEmail,
    plans: purchase.plans,
    actions,
    ...useSalesCall(user),
    onUpgrade: (car) => {
      setToUpgrade(car);
      purchase.show();
    },
    onAuctions: adding.show,
    onPoster: setOnPoster,
    onLeave: useOpenedCar(change),
  };

  const changeTab = (chosen: Tab) => {
    setTab(chosen);
    if (lists[chosen].data) void lists[chosen].refetch();
  };
  const rows = (
    <PagedList
      key={view}
      list={list}
      empty="No Cars Found"
      initialNumToRender={5}
      ListHeaderComponent={<Count total={list.total} />}
      renderRow={(car) => <InventoryCard car={upgraded(car)} host={host} />}
    />
  );
  return (
    <>
      {user.role === 'dealer' && user.subscriptionType === 'dealer_free' && <WalletRow user={user} />}
      <ListHead
        searchText={searchText}
        onChangeText={setSearchText}
        searching={list.loading && searchText !== ''}
        onSearch={() => void list.refetch()}
        aside={(user.role === 'dealer' || user.role === 'user') && <UploadButton />}
      />
      {view === 'sold' ? (
        rows
      ) : (
        <>
          <PillTabs options={tabs} value={tab} onChange={changeTab} style={styles.tabs} />
          <SwipeTabs options={tabs} value={tab} onChange={changeTab}>
            {rows}
          </SwipeTabs>
        </>
      )}
      <ListingDialogs actions={actions} />
      <AddAuctionModal adding={adding} />
      {onPoster && <CarQR car={onPoster} onClose={() => setOnPoster(undefined)} />}
      <UserSubscription purchase={purchase} badges={paid?.badges} certifier={paid?.certifier} />
    </>
  );
}

const UploadButton = () => (
  <UIButton
    text="Upload using"
    type="outline"
    icon={<Ionicons name="logo-whatsapp" size={18} color="#25D366" />}
    iconPosition="right"
    containerStyle={styles.upload}
    aria-label="Upload using WhatsApp"
    onPress={() => {
      logEvent('whatsapp_upload_selling_mobile_click', ScreenNames.SELL_MY_CARS);
      onWhatsappUpload();
    }}
  />
);

const styles = StyleSheet.create({
  upload: { width: 160 },
  tabs: { paddingHorizontal: 12, paddingBottom: 10, backgroundColor: Colors.white },
});
