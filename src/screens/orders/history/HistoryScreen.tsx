import { ForUser } from '@/components/states/ForUser';
import { History } from '@/kits/orders/rows/History';
import { Page } from '@/shell/Page';

/** The cars that the user has bought and sold. */
export const HistoryScreen = () => (
  <Page title="History" from="Back" scrolls={false}>
    <ForUser>{(user) => <History user={user} />}</ForUser>
  </Page>
);
