import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import { required } from '@/api/errors';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { FormScroll } from '@/components/fields/FormScroll';
import { endSpaceWith } from '@/components/page/floating';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { CallUser } from '@/kits/calls/CallUser';
import { PlanGate } from '@/kits/plans/PlanGate';
import { navigate } from '@/shell/navigation';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

import { testDrive, type TestDriveBooking } from '../drives/records';
import { DriveFacts } from './DriveFacts';

/** One test drive, for everybody who has to do with it. */
export const TestDriveDetails = ({ route }: ScreenProps<'TestDriveDetails'>) => (
  <Page title="Test Drive Details" from="Back" showNotifications={false} scrolls={false}>
    <ForUser>{(user) => <Details user={user} driveId={route.params.driveId} />}</ForUser>
  </Page>
);

function Details({ user, driveId }: { user: UserAccount; driveId: string }) {
  const isAgent = user.role === 'sales_field';
  const query = useQuery({
    queryKey: ['test drive', driveId],
    queryFn: async () => required(testDrive(await api.get('testDrive', { type: 'single', id: driveId }))),
  });
  return (
    <Loaded query={query}>
      {(drive) => {
        const isSeller = drive.sellerId === user.email;
        const details = (
          <>
            <FormScroll
              contentContainerStyle={[styles.page, { paddingBottom: endSpaceWith(isAgent ? 2 : 0) }]}
            >
              <DriveFacts drive={drive} isSeller={isSeller} />
            </FormScroll>
            {isAgent && drive.car && <AgentButtons agent={user} drive={drive} car={drive.car} />}
          </>
        );
        if (!isSeller || !drive.car) return details;
        return (
          <PlanGate item="testDrive" car={drive.car}>
            {details}
          </PlanGate>
        );
      }}
    </Loaded>
  );
}

interface AgentButtonsProps {
  agent: UserAccount;
  drive: TestDriveBooking;
  car: NonNullable<TestDriveBooking['car']>;
}

const AgentButtons = ({ agent, drive, car: { carId, vin } }: AgentButtonsProps) => (
  <CallUser
    agent={agent}
    subject={{ type: 'test_drive', carId, email: agent.email }}
    buyer={drive.buyer}
    seller={drive.seller}
    otherButtons={[
      { icon: 'book', label: 'Notes', onPress: () => navigate('Notes', { leadType: 'test_drive', vin }) },
    ]}
  />
);

const styles = StyleSheet.create({ page: { padding: 16, gap: 20 } });
