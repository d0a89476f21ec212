import { Page } from '@/shell/Page';

import { History } from '../rows/History';

/** The cars that the user has bought and sold. */
export const HistoryScreen = () => (
  <Page title="History" from="Back" scrolls={false}>
    <History />
  </Page>
);
