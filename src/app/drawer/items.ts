import type { Role } from '@/api/records';
import { WEB_APP_URL } from '@/config';
import { navigate, openFullScreen, openInTab, openTab } from '@/shell/navigation';
import { openCarList } from '@/shell/openCarList';

export interface DrawerItem {
  title: string;
  open: () => void;
}

const everyone: DrawerItem[] = [
  { title: 'Home', open: () => openInTab('Home', 'Home') },
  { title: 'Sell', open: () => openInTab('Sell', 'Sell') },
  { title: 'Buy', open: () => openCarList() },
  { title: 'Services', open: () => openInTab('Services', 'Services') },
];

/** The tabs of the provider's own services, in their order. */
const provider: DrawerItem[] = ['My Services', 'Offers', 'Bids', 'Quotes', 'History', 'Schedules'].map(
  (title, index) => ({ title, open: () => openInTab('MyServicesStack', 'MyServices', { index }) }),
);

const vehicleOwner: DrawerItem[] = [
  {
    title: 'My Vehicles',
    open: () => openFullScreen('Selling', { index: 1, sold: 'false', visible: 'true' }),
  },
  { title: 'Offers', open: () => openFullScreen('BuyingScreen') },
  { title: 'Bids', open: () => openFullScreen('Bids') },
  { title: 'History', open: () => openFullScreen('History') },
  { title: 'Schedules', open: () => openFullScreen('ScheduleScreen') },
];

const tools: DrawerItem[] = [
  { title: 'RTO Check', open: () => navigate('RTO') },
  { title: 'Loan', open: () => navigate('CarLoan') },
];

const page = (title: string, path: string): DrawerItem => ({
  title,
  open: () => openFullScreen('Webview', { url: WEB_APP_URL + path, title }),
});

export const resources = [
  page('FAQ', 'faq'),
  page('Ebooks', 'ebooks'),
  page('White Papers', 'whitepapers'),
  page('Blogs', 'blogs'),
];

const signIn: DrawerItem = { title: 'Sign In', open: () => openTab('Sign In') };

/** What stands above and below the entry "Resources". */
export function drawerItems(role: Role | undefined) {
  const own = role === 'service' ? provider : role ? vehicleOwner : [];
  return { above: [...everyone, ...own, ...tools], below: role ? [] : [signIn] };
}
