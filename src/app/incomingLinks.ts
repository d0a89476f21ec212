import { editService } from '@/kits/services/editService';
import { navigate, openInTab, openTab, resetTab } from '@/shell/navigation';
import { openCarList } from '@/shell/openCarList';
import type { TabName } from '@/shell/routeParams';
import { store } from '@/store';
import { readSiteAddress } from '@/utils/site';

export interface LinkEvent {
  url: string;
}

interface Link {
  url: string;
  path: string;
  query: URLSearchParams;
}

function readLink(address: string): Link | undefined {
  const url = readSiteAddress(address);
  if (!url) return undefined;
  const path = url.pathname.length > 1 ? url.pathname.replace(/\/$/, '') : url.pathname;
  return { url: address, path, query: url.searchParams };
}

const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** Share links end with the record's id, a UUID. */
const idAtEnd = (path: string) => path.match(/[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i)?.[0];

/** "/best-car-ac-service-services" asks for the category "Ac Service". */
function serviceTypeOf(path: string) {
  const words = path.split('-').filter((word) => word.toLowerCase() !== 'car');
  return words
    .slice(1, -1)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
}

function openCar({ path, query }: Link) {
  const carId = idAtEnd(path);
  if (!carId) return openCarList();
  navigate('Car', { carId, ...(query.has('voiceEnabled') && { voiceEnabled: true }) });
}

/** Without a type, or the one that an earlier link has asked for would stay. */
const openServices = () => openInTab('Services', 'Services');

function openService({ path }: Link) {
  const id = idAtEnd(path);
  if (id) navigate('ServiceDetails', { id });
  else openServices();
}

function openOwnCars({ path, query }: Link) {
  const sold = query.get('sold') === 'true';
  if (sold) return overMyVehicles({ name: 'Selling', params: { sold: 'true', visible: 'false' } });
  if (path.includes('/my-cars')) {
    return overMyVehicles({ name: 'Selling', params: { sold: 'false', visible: 'true', index: 1 } });
  }
  if (path.includes('/auction-events')) return overMyVehicles({ name: 'Auctions' });
  overMyVehicles({ name: path.includes('/certified-screen') ? 'CertifiedScreen' : 'Bids' });
}

function openEvent({ query }: Link) {
  const id = query.get('id');
  if (!id) return navigate('Events');
  resetTab('Browse', { name: 'Browse' }, { name: 'Events' }, { name: 'EventDetails', params: { id } });
}

type StackScreen = Parameters<typeof resetTab>[1];
const overMyVehicles = (screen: StackScreen) => resetTab('MyVehiclesStack', { name: 'MyVehicles' }, screen);

const tab = (name: TabName) => () => openTab(name);
const above = (screen: StackScreen) => () => overMyVehicles(screen);
const page =
  (title: string) =>
  ({ url }: Link) =>
    navigate('Webview', { url, title });

const openProfile = () => {
  if (store.getState().user.user) openInTab('Sign In', 'Profile');
  else openTab('Sign In');
};

/** The first rule that fits opens the screen. A rule fits when the link's path contains one of its texts. */
const rules: [texts: string[], open: (link: Link) => void][] = [
  [['/products/buy'], openCar],
  [['/services/'], openService],
  [
    ['/cars/edit/'],
    ({ path }) => overMyVehicles({ name: 'CarUpload', params: { carId: lastSegment(path) } }),
  ],
  [
    ['/service/edit/'],
    ({ path }) => {
      const id = idAtEnd(path);
      if (id) editService(id);
    },
  ],
  [['/services'], openServices],
  [['/auctions'], () => navigate('Events')],
  [['/dashboard'], above({ name: 'Dashboard' })],
  [['/my-cars', '/auction-events', '/certified-screen', '/bids'], openOwnCars],
  [
    ['/my-leads'],
    ({ query }) => overMyVehicles({ name: 'DealerLeads', params: { leadType: query.get('leadType') ?? '' } }),
  ],
  [['/my-followup'], above({ name: 'DealerLeadsFollowUp' })],
  [['/user-offers'], above({ name: 'UserOffers' })],
  [['/my-whatsapp-auto-leads'], above({ name: 'DealerLeadsWhatsapp' })],
  [['/test-drive-list'], above({ name: 'TestDriveList' })],
  [['/used-cars-for-sale', '/buy', '/catalog/products'], () => openCarList()],
  [['/sell'], tab('Sell')],
  [['/insurance'], () => navigate('Insurance')],
  [['/loans'], () => navigate('CarLoan')],
  [['/rto'], () => navigate('RTO')],
  [['/whatsapp-service'], () => navigate('WhatsappService')],
  [['terms'], page('Terms and Conditions')],
  [['/faq'], page('FAQs')],
  [['/about-us'], page('About Us')],
  [['/privacy-policy'], page('Privacy Policy')],
  [['/contact-us'], page('Contact Us')],
  [['/blog/'], page('Blog')],
  [['/blogs'], page('Blogs')],
  [['/best-'], ({ path }) => openInTab('Services', 'Services', { serviceType: serviceTypeOf(path) })],
  [['/account-profile'], tab('Sign In')],
  [['/eventDetails'], openEvent],
  [['/account/profile'], openProfile],
  [['/returnpolicy'], page('Return Policy')],
  [['/shippingpolicy'], page('Shipping Policy')],
  [['/car-news'], page('Car News')],
  [['/whitepapers'], page('White Papers')],
  [['/promotions'], page('Promotions')],
  [['/ebooks'], page('Ebooks')],
];

/** Opens what a link of the operator's site stands for. Any other address changes nothing. */
export function handleDeepLink({ url }: LinkEvent) {
  const link = readLink(url);
  if (!link) return;
  if (link.path === '/') return openTab('Home');
  rules.find(([texts]) => texts.some((text) => link.path.includes(text)))?.[1](link);
}
