import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import type { InsuranceRequest, UserAccount } from '@/api/records';
import { PictureRow, RowLine } from '@/components/lists/PictureRow';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RowList } from '@/components/lists/RowList';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { DecisionTag } from '@/components/page/DecisionTag';
import { END_SPACE } from '@/components/page/floating';
import { ForUser } from '@/components/states/ForUser';
import { Loaded } from '@/components/states/Loaded';
import { ScreenNames, useLoadEvent } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import { carTitle } from '@/utils/format';
import { formatAMPM, getFullDate } from '@/utils/schedule';

import { insuranceRequests } from './insuranceRequests';

export const InsuranceList = () => (
  <Page title="Insurances" from="Back" scrolls={false}>
    <ForUser>{(user) => <InsuranceRequests user={user} />}</ForUser>
  </Page>
);

/** The user's own applications and how they stand. */
function InsuranceRequests({ user: { userId, email } }: { user: UserAccount }) {
  const requests = useQuery({
    queryKey: ['insurance requests', userId],
    queryFn: () => insuranceRequests(email),
    meta: { errorToast: 'Something went erong' },
  });
  useRefetchOnFocus(requests.refetch);
  useLoadEvent(requests.data !== undefined, 'insurance_mobile_click', ScreenNames.MY_VEHICLES_INSURANCE);
  return (
    <RowList
      data={requests.data}
      keyExtractor={({ rc }, index) => rc ?? String(index)}
      renderItem={({ item }) => <RequestRow request={item} />}
      contentContainerStyle={styles.list}
      refreshControl={<PullToRefresh onRefresh={requests.refetch} />}
      ListEmptyComponent={
        <Loaded query={requests} empty="No Insurances Found">
          {() => null}
        </Loaded>
      }
    />
  );
}

const RequestRow = ({
  request: { thumbnail, attributes, numberPlate, date, approved },
}: {
  request: InsuranceRequest;
}) => (
  <PictureRow source={thumbnail} title={carTitle(attributes)}>
    <RowLine>Car Number: {numberPlate}</RowLine>
    {date !== undefined && (
      <RowLine icon="calendar-outline">
        {getFullDate(date)} {formatAMPM(date)}
      </RowLine>
    )}
    <DecisionTag accepted={approved} />
  </PictureRow>
);

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingBottom: END_SPACE } });
