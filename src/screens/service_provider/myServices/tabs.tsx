import type { ComponentType } from 'react';

import type { Role, UserAccount } from '@/api/records';
import { AllBidsComponents } from '@/kits/auction/bids/AllBidsComponents';
import { Buying } from '@/kits/chat/lists/Buying';

import { Schedule } from '../agenda/Schedule';
import { Loans } from '../loans/Loans';
import { MyListings } from './MyListings';
import { Quotes } from './Quotes';
import { ServiceHistory } from './ServiceHistory';

interface HubTab {
  title: string;
  Contents: ComponentType<{ user: UserAccount }>;
  /** Sideways movements mean something of its own there; only the tab bar leads away. */
  takesSwipes?: boolean;
}

/** The side drawer opens them by their place. */
const providerTabs: HubTab[] = [
  { title: 'Services', Contents: MyListings },
  { title: 'Offers', Contents: Buying },
  { title: 'Bids', Contents: AllBidsComponents },
  { title: 'Quotes', Contents: Quotes },
  { title: 'History', Contents: ServiceHistory },
  { title: 'Schedule', Contents: Schedule, takesSwipes: true },
];

const loanTabs: HubTab[] = [{ title: 'Loan Request', Contents: Loans }];

export const tabsFor = (role?: Role) => (role === 'loan' ? loanTabs : providerTabs);
