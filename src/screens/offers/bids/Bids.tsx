import { ForUser } from '@/components/states/ForUser';
import { AllBidsComponents } from '@/kits/auction/bids/AllBidsComponents';
import { ScreenNames, useRegisterScreen } from '@/shell/analytics';
import { Page } from '@/shell/Page';
import type { ScreenProps } from '@/shell/routeParams';

export function Bids({ route }: ScreenProps<'Bids'>) {
  useRegisterScreen(ScreenNames.MY_VEHICLES_BIDS);
  const { type, dealerId, eventId } = route.params;
  const ofEvent = type === 'auction';
  return (
    <Page title={ofEvent ? 'Auction Bids' : 'Bids'} from="Back" scrolls={false}>
      <ForUser>
        {(user) => (
          <AllBidsComponents user={user} dealerId={dealerId} eventId={ofEvent ? eventId : undefined} />
        )}
      </ForUser>
    </Page>
  );
}
