import type { UserAccount } from '@/api/records';
import { Loaded } from '@/components/states/Loaded';
import { Notice } from '@/components/states/Notice';
import { mayChange } from '@/kits/listing/frame/mayChange';
import { useListing } from '@/kits/listing/frame/useListing';
import { Wizard } from '@/kits/listing/frame/Wizard';
import { loadCar } from '@/kits/listing/readCar';
import { useGrantedBadge } from '@/kits/plans/useGrantedBadge';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { UserPage } from '@/shell/UserPage';
import { carTitle } from '@/utils/format';

import { carTabs } from './carTabs';

/** Where a seller completes the listing of a vehicle, and changes it later. */
export const UploadCars = ({ route }: ScreenProps<'CarUpload'>) => (
  <UserPage>{(user) => <CarWizard user={user} carId={route.params.carId} />}</UserPage>
);

function CarWizard({ user, carId }: { user: UserAccount; carId: string }) {
  const { query, ...actions } = useListing('car', carId, loadCar);
  const upgraded = useGrantedBadge();
  return (
    <Page title={carTitle(query.data?.attributes)} from="Back" showNotifications={false} scrolls={false}>
      <Loaded query={query}>
        {(car) =>
          mayChange(user, car.seller_id) ? (
            <Wizard tabs={carTabs} listing={upgraded(car)} user={user} {...actions} />
          ) : (
            <Notice
              text="Only the owner may change this"
              button="View Vehicle"
              onPress={() => navigate('Car', { carId })}
            />
          )
        }
      </Loaded>
    </Page>
  );
}
