import { ForUser } from '@/components/states/ForUser';
import { AllBidsComponents } from '@/kits/auction/bids/AllBidsComponents';
import { ScreenNames } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

export function Bids({ route }: ScreenProps<'Bids'>) {
  const { type, dealerId, eventId } = route.params;
  const ofEvent = type === 'auction';
  return (
    <Page
      screen={ScreenNames.MY_VEHICLES_BIDS}
      title={ofEvent ? 'Auction Bids' : 'Bids'}
      from="Back"
      scrolls={false}
    >
      <ForUser>
        {(user) => (
          <AllBidsComponents user={user} dealerId={dealerId} eventId={ofEvent ? eventId : undefined} />
        )}
      </ForUser>
    </Page>
  );
}
