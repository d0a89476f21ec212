import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { BuyerOffer, ServiceBuyerOffer, UserAccount } from '@/api/records';
import { buyerOffer, serviceBuyerOffer } from '@/api/records/offers';
import { api } from '@/api/request';
import { PillTabs } from '@/components/buttons/PillTabs';
import { PagedList } from '@/components/lists/PagedList';
import { PictureRow, RowLine } from '@/components/lists/PictureRow';
import { RowList } from '@/components/lists/RowList';
import { usePagedList } from '@/components/lists/usePagedList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { END_SPACE } from '@/components/page/floating';
import { Loaded } from '@/components/states/Loaded';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { Colors } from '@/theme';
import { carTitle, formatCurrency } from '@/utils/format';
import { formatAMPM, getFullDateWithDashInverted2 } from '@/utils/schedule';

const views = [
  { value: 'cars', text: 'Cars' },
  { value: 'services', text: 'Services' },
] as const;

const EMPTY = 'No Offer Found';

type Kind = (typeof views)[number]['value'];

/** The offers in which the user takes part, on cars and on services; each leads into its talk. */
export function Buying({ user, first = 'cars' }: { user: UserAccount; first?: Kind }) {
  const [view, setView] = useState(first);
  const cars = usePagedList({
    key: ['offers', user.userId],
    load: async (from, size) => {
      const { Item } = await api.get('offer/buyer', { size, from });
      return { rows: required(listOf(buyerOffer)(Item ?? [])) };
    },
    idOf: ({ id }) => id,
    errorToast: SOMETHING_WENT_WRONG,
  });
  const services = useQuery({
    queryKey: ['serviceOffers', user.userId],
    queryFn: async () => {
      const { Item } = await api.get('servicesoffer/buyer');
      return required(listOf(serviceBuyerOffer)(Item ?? []));
    },
    meta: { errorToast: SOMETHING_WENT_WRONG },
  });
  useRefetchOnFocus(() => {
    void cars.renew();
    void services.refetch();
  });

  return (
    <View style={styles.fill}>
      <PillTabs options={views} value={view} onChange={setView} style={styles.views} />
      {view === 'cars' ? (
        <PagedList
          list={cars}
          empty={EMPTY}
          renderRow={(offer) => <CarOffer offer={offer} email={user.email} />}
        />
      ) : (
        <Loaded query={services} empty={EMPTY}>
          {(offers) => (
            <RowList
              data={offers}
              keyExtractor={({ id }) => id}
              renderItem={({ item }) => <ServiceOffer offer={item} />}
              contentContainerStyle={styles.content}
            />
          )}
        </Loaded>
      )}
    </View>
  );
}

function CarOffer({ offer, email }: { offer: BuyerOffer; email: string }) {
  const { id, buyerId, amount = 0, date, carDetails: car = {} } = offer;
  const isBuyer = buyerId === email;
  return (
    <PictureRow
      source={car.image}
      bands={[
        isBuyer ? { text: 'Buying', color: Colors.green } : { text: 'Selling', color: Colors.primary_Color },
        car.sold && { text: 'Sold', color: Colors.purple },
      ]}
      title={carTitle(car)}
      onPress={() => navigate('ChatBox', { id, userType: isBuyer ? 'Buyer' : 'Seller' })}
    >
      <RowLine icon="pricetag-outline">My offer: {formatCurrency(amount)}</RowLine>
      {date ? (
        <RowLine icon="calendar-outline">Expires on {getFullDateWithDashInverted2(date)}</RowLine>
      ) : null}
      {Number(car.price) > 0 && <RowLine strong>{formatCurrency(car.price)}</RowLine>}
    </PictureRow>
  );
}

function ServiceOffer({ offer }: { offer: ServiceBuyerOffer }) {
  const { id, image, name = '', serviceType, date, price } = offer;
  const open = () => {
    const thread = { id, userType: 'Buyer' as const };
    navigate('ServiceChat', thread);
    logEvent('service_buyer_chat_mobile_click', ScreenNames.MY_VEHICLES_BUYING, thread);
  };
  return (
    <PictureRow source={image} title={name} onPress={open}>
      <RowLine>Type: {serviceType}</RowLine>
      {date ? (
        <RowLine icon="calendar-outline">
          Listed on {getFullDateWithDashInverted2(date)} {formatAMPM(date)}
        </RowLine>
      ) : null}
      {Number(price) > 0 && <RowLine strong>Price: {formatCurrency(price)}</RowLine>}
    </PictureRow>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  views: { marginHorizontal: 12, marginVertical: 12 },
  content: { paddingBottom: END_SPACE },
});
