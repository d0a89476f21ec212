import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';

import type { ChosenDealer, DashboardCounts, Role } from '@/api/records';
import { navigate } from '@/shell/navigation';

export interface HubTile {
  title: string;
  icon: ComponentProps<typeof Ionicons>['name'];
  count?: (counts: DashboardCounts) => number | undefined;
  /** A tile without a way to go is still to come. */
  open?: (counts: DashboardCounts) => void;
}

export interface HubSection {
  label?: string;
  tiles: HubTile[];
}

/** The live cars; whose first one is still under review finds it among those that aren't live. */
const firstTab = (liveCars?: number) => (liveCars === 0 ? 0 : 1);

/**
 * A dealer's hub. A sales agent works it for the dealer chosen; without one, the screens show the user's own records.
 * What each screen calls the dealer by is the server's: an id for most, an e-mail for offers, bids and test drives.
 */
export function dealerSections(dealer: ChosenDealer | undefined, ownEmail: string): HubSection[] {
  const { userId: dealerId, email } = dealer ?? {};
  const dealerEmail = email;
  return [
    {
      label: 'Vehicles',
      tiles: [
        {
          title: 'Inventory',
          icon: 'car-sport',
          count: ({ carCount = 0, notVisible = 0 }) => carCount + notVisible,
          open: ({ carCount }) =>
            navigate('Selling', {
              sold: 'false',
              visible: 'true',
              dealerId,
              dealerEmail,
              index: firstTab(carCount),
            }),
        },
        {
          title: 'Auctions',
          icon: 'hammer',
          count: ({ auctionCount }) => auctionCount,
          open: () => navigate('Auctions', { dealerId, dealerEmail }),
        },
        {
          title: 'Sold',
          icon: 'bag-check',
          count: ({ soldCount }) => soldCount,
          open: () => navigate('Selling', { sold: 'true', visible: 'false', dealerId, dealerEmail }),
        },
        {
          title: 'Certified',
          icon: 'checkmark-circle',
          count: ({ certifiedCount }) => certifiedCount,
          open: () => navigate('CertifiedScreen', { dealerId }),
        },
        {
          title: 'Bids',
          icon: 'trending-up',
          count: ({ bidsCount }) => bidsCount,
          open: () => navigate('Bids', { dealerId: email }),
        },
        {
          title: 'Offers',
          icon: 'chatbubble-ellipses',
          count: ({ offersCount }) => offersCount,
          open: () => navigate('UserOffers', { email }),
        },
        {
          title: 'Test Drive Request',
          icon: 'speedometer',
          count: ({ testDriveCount }) => testDriveCount,
          open: () => navigate('TestDriveList', { email: email ?? ownEmail }),
        },
        { title: 'Finance', icon: 'business', count: ({ financeCount }) => financeCount },
      ],
    },
    {
      label: 'Leads',
      tiles: [
        {
          title: 'Leads',
          icon: 'podium',
          count: ({ totalLeads }) => totalLeads,
          open: () => navigate('DealerLeads', { dealerId }),
        },
        {
          title: 'Follow Up',
          icon: 'arrow-redo',
          count: ({ followCount }) => followCount,
          open: () => navigate('DealerLeadsFollowUp', { userId: dealerId }),
        },
        {
          title: 'Calls',
          icon: 'call',
          count: ({ callLeads }) => callLeads,
          open: () => navigate('DealerLeads', { leadType: 'call', dealerId }),
        },
        { title: 'AI Leads', icon: 'sparkles' },
        {
          title: 'Whatsapp Leads',
          icon: 'logo-whatsapp',
          count: ({ whatsappLeads }) => whatsappLeads,
          open: () => navigate('DealerLeadsWhatsapp', { userId: dealerId }),
        },
        {
          title: 'Scanned',
          icon: 'barcode',
          count: ({ voiceLeads }) => voiceLeads,
          open: () => navigate('DealerLeads', { leadType: 'scanned', dealerId }),
        },
        { title: 'Procurements', icon: 'cart' },
        { title: 'Campaigns', icon: 'megaphone' },
      ],
    },
    {
      label: 'Others',
      tiles: [
        { title: 'RTO Check', icon: 'document-text', open: () => navigate('RTO') },
        { title: 'Payments', icon: 'card', open: () => navigate('Payments') },
        { title: 'Warranty', icon: 'umbrella' },
        { title: 'PR Blogs', icon: 'newspaper' },
      ],
    },
  ];
}

const certifierTiles: HubTile[] = [
  { title: 'Certifier', icon: 'checkmark-circle', open: () => navigate('CertifierScreen') },
  { title: 'Auctions', icon: 'hammer', open: () => navigate('CertifierAuctionsScreen') },
];

/** Counted for private sellers only: for the others the server counts a dealer's records. */
const generalTiles: HubTile[] = [
  {
    title: 'Inventory',
    icon: 'car',
    count: ({ inventoryCount }) => inventoryCount,
    open: ({ inventoryCount }) => navigate('Selling', { visible: 'true', index: firstTab(inventoryCount) }),
  },
  {
    title: 'Offers',
    icon: 'pricetag',
    count: ({ offerCount }) => offerCount,
    open: () => navigate('BuyingScreen'),
  },
  { title: 'Bids', icon: 'trending-up', count: ({ bidsCount }) => bidsCount, open: () => navigate('Bids') },
  {
    title: 'Loans',
    icon: 'cash',
    count: ({ loansCount }) => loansCount,
    open: () => navigate('LoansScreen'),
  },
  { title: 'Insurances', icon: 'shield', open: () => navigate('InsuranceList') },
  { title: 'History', icon: 'time', open: () => navigate('History') },
  { title: 'Schedule', icon: 'calendar', open: () => navigate('ScheduleScreen') },
  {
    title: 'Test Drives',
    icon: 'speedometer',
    count: ({ testDriveCount }) => testDriveCount,
    open: () => navigate('TestDriveListScreen'),
  },
  {
    title: 'Leads',
    icon: 'people',
    count: ({ totalLeads }) => totalLeads,
    open: () => navigate('DealerLeads'),
  },
  {
    title: 'Certified',
    icon: 'checkmark-circle',
    count: ({ certifiedCount }) => certifiedCount,
    open: () => navigate('CertifiedScreen'),
  },
  { title: 'Campaigns', icon: 'megaphone' },
];

export const generalSections = (role: Role): HubSection[] => [
  { tiles: role === 'certifier' ? certifierTiles : generalTiles },
];
