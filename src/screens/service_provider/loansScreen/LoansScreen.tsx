import { ForUser } from '@/components/states/ForUser';
import { Page } from '@/shell/Page';

import { Loans } from '../loans/Loans';

export const LoansScreen = () => (
  <Page title="Loans" from="Back" scrolls={false}>
    <ForUser>{(user) => <Loans user={user} />}</ForUser>
  </Page>
);
