import { useState } from 'react';

import { required } from '@/api/errors';
import { asIs, listOf } from '@/api/fields';
import type { CarListing, Email, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList, type PagedRows } from '@/components/lists/usePagedList';
import { ForUser } from '@/components/states/ForUser';
import { needsPlan } from '@/kits/plans/entitlements';
import { useGrantedBadge } from '@/kits/plans/useGrantedBadge';
import { usePlanPurchase } from '@/kits/plans/usePlanPurchase';
import { UserSubscription } from '@/kits/plans/UserSubscription';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';
import { isSold } from '@/utils/isSold';

import { idOf, testDriveRow, type TestDriveRow } from '../drives/records';
import { DriveCard } from './DriveCard';

/** The test drives that a user takes or gives. */
export const TestDriveListScreen = ({ route }: ScreenProps<'TestDriveListScreen'>) => (
  <Page title="Test Drives" from="Back" showNotifications={false} scrolls={false}>
    <ForUser>{(user) => <Drives user={user} email={route.params.email} />}</ForUser>
  </Page>
);

/** The same, where private sellers are offered a plan for each car without one. */
export const TestDriveList = ({ route }: ScreenProps<'TestDriveList'>) => (
  <Page title="Test Drives" from="Back" showNotifications={false} scrolls={false}>
    <ForUser>{(user) => <DrivesWithPlans user={user} email={route.params.email} />}</ForUser>
  </Page>
);

interface DrivesProps {
  user: UserAccount;
  /** Whose drives a sales agent looks at; without it, the user's own. */
  email?: string;
  /** What a press on a car's plan button does; nothing where there's no button. */
  offerPlan?: (car: CarListing) => (() => void) | undefined;
}

function Drives({ user, email, offerPlan }: DrivesProps) {
  const list: PagedRows<TestDriveRow> = usePagedList({
    key: ['test drives', email],
    load: async (from, size) => {
      const query = { type: 'all', size, from, emailId: email as Email };
      const drives = required(listOf(asIs)(await api.get('testDrive', query)));
      return { rows: listOf(testDriveRow)(drives) ?? [], came: drives.length };
    },
    idOf,
    errorToast: 'Something went erong',
  });
  return (
    <PagedList
      list={list}
      empty="No Lists Found"
      onEndReachedThreshold={0.1}
      renderRow={(drive) => (
        <DriveCard
          drive={drive}
          isBuyer={drive._source.buyerId === user.email}
          onOfferPlan={offerPlan?.(drive.car)}
        />
      )}
    />
  );
}

function DrivesWithPlans({ user, email }: DrivesProps) {
  const upgraded = useGrantedBadge();
  const [chosen, setChosen] = useState<CarListing>();
  const paid = chosen && upgraded(chosen);
  const purchase = usePlanPurchase('car', { car: paid });

  const offerPlan = (car: CarListing) => {
    const isOwn = user.role === 'user' && user.userId === car.seller_id;
    if (!isOwn || isSold(car)) return;
    if (!needsPlan(upgraded(car), purchase.plans)) return;
    return () => {
      setChosen(car);
      purchase.show();
    };
  };
  return (
    <>
      <Drives user={user} email={email} offerPlan={offerPlan} />
      <UserSubscription
        purchase={purchase}
        badges={paid?.badges}
        certifier={paid?.certifier}
        onClose={() => navigate('TestDriveListScreen')}
      />
    </>
  );
}
