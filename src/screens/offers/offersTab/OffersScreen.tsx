import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { carListing } from '@/api/records/car';
import { publicApi } from '@/api/request';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { carTitle } from '@/utils/format';

import { FAILED, Offers } from './Offers';

/** Everything that was offered for one of the seller's cars. */
export function OffersScreen({ route }: ScreenProps<'OffersTab'>) {
  useRegisterScreen(ScreenNames.SELLER_MAKE_OFFER_LIST);
  const { item, dealerId } = route.params;
  const carId = item.carId ?? '';
  const car = useQuery({
    queryKey: ['car of offers', carId],
    queryFn: async () => {
      const fields = 'attributes,badges,certifier,status';
      const { Item } = await publicApi.get('car', { id: carId, fields });
      // The answer has the asked fields only.
      return required(carListing({ ...Item, carId }));
    },
    meta: { errorToast: FAILED },
  });
  return (
    <Page title={carTitle(car.data?.attributes)} from="Selling" showNotifications={false} scrolls={false}>
      <ForUser>
        {(user) => {
          const offers = <Offers key={carId} user={user} car={{ ...car.data, carId }} dealerId={dealerId} />;
          // Without the car's plans, its owner would be asked to pay for them again.
          return (
            <Loaded query={car} loading={offers}>
              {() => offers}
            </Loaded>
          );
        }}
      </ForUser>
    </Page>
  );
}
