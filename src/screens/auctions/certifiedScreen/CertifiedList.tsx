import { useState } from 'react';

import type { UserAccount } from '@/api/records';
import { ForUser } from '@/components/states/ForUser';
import { AddAuctionModal } from '@/kits/auction/events/AddAuctionModal';
import { useAddToEvent } from '@/kits/auction/events/useAddToEvent';
import { BadgeInfoSheet } from '@/kits/cars/badges/BadgeInfoSheet';
import { useBadgeInfo } from '@/kits/cars/badges/badgeSheet';
import { CarCard } from '@/kits/cars/cards/CarCard';
import { toSearchHit } from '@/kits/cars/cards/toSearchHit';
import { CertificationModal } from '@/kits/certification/CertificationModal';
import { useCarChange } from '@/kits/listing/useInventory';
import { useGrantedBadge } from '@/kits/plans/useGrantedBadge';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { carPrice } from '@/utils/prices';

import { InspectedList } from '../inspected/InspectedList';
import { CertifiedCard } from './CertifiedCard';
import { useReport } from './useReport';

/** A seller's cars that a certifier inspects or has inspected. */
export function CertifiedList({ route }: ScreenProps<'CertifiedScreen'>) {
  const { tabName = '', dealerId } = route.params ?? {};
  const startsCompleted = tabName !== '' && tabName !== 'in progress';
  return (
    <Page title="Certified" from="Back" scrolls={false}>
      <ForUser>
        {(user) => (
          // A notification may ask for the other tab while the screen is open.
          <CertifiedCars key={tabName} sellerId={dealerId || user.userId} startsCompleted={startsCompleted} />
        )}
      </ForUser>
    </Page>
  );
}

interface CertifiedCarsProps {
  sellerId: UserAccount['userId'];
  startsCompleted: boolean;
}

function CertifiedCars({ sellerId, startsCompleted }: CertifiedCarsProps) {
  const [completed, setCompleted] = useState(startsCompleted);
  const adding = useAddToEvent({ onAdded: useCarChange() });
  const { opened, ...report } = useReport();
  const badges = useBadgeInfo();
  const upgraded = useGrantedBadge();
  return (
    <>
      <InspectedList
        sellerId={sellerId}
        pending="In Progress"
        completed={completed}
        onChange={setCompleted}
        empty="No Lists Found"
        renderRow={(car) =>
          completed ? (
            <CertifiedCard
              car={upgraded(car)}
              busy={report.isBusy(car.carId)}
              onReport={() => report.show(car)}
              onAuctions={() => adding.show(car)}
            />
          ) : (
            <CarCard
              item={toSearchHit(upgraded(car))}
              carID={car.carId}
              showsBid={car.bidsEnabled}
              {...badges.chips}
            />
          )
        }
      />
      <AddAuctionModal adding={adding} />
      {opened && (
        <CertificationModal
          carCertificationData={opened.report}
          carData={{ ...opened.car.attributes, price: carPrice(opened.car, { skipHighestBid: true }) }}
          showCertificationModal
          setShowCertificationModal={report.close}
        />
      )}
      <BadgeInfoSheet type="browse" {...badges.sheet} />
    </>
  );
}
