import type { UserAccount } from '@/api/records';
import { History } from '@/kits/orders/rows/History';

import { TabHead } from './TabHead';

export const ServiceHistory = ({ user }: { user: UserAccount }) => (
  <>
    <TabHead title="Service History" />
    <History user={user} />
  </>
);
