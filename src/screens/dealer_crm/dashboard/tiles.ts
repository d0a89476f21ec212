import { navigate } from '@/shell/navigation';
import type { RouteParams } from '@/shell/routeParams';

import type { Counts } from './counts';

interface Tile {
  title: string;
  count: Exclude<keyof Counts, 'chartData'>;
  open?: () => void;
}

/** What a dealer's cars and leads come to, each with the list behind it. */
export const dashboardTiles = ({ dealerId, dealerEmail }: NonNullable<RouteParams['Dashboard']>): Tile[] => [
  {
    title: 'Not Live Cars',
    count: 'notVisible',
    open: () => navigate('Selling', { visible: 'false', index: 0, dealerId, dealerEmail }),
  },
  {
    title: 'Sold Vehicles',
    count: 'soldCount',
    open: () => navigate('Selling', { sold: 'true', visible: 'false', dealerId, dealerEmail }),
  },
  { title: 'Total Leads', count: 'totalLeads', open: () => navigate('DealerLeads', { dealerId }) },
  { title: 'No Leads Vehicles', count: 'withoutLeads' },
  { title: 'Total Views', count: 'numberOfViews' },
  {
    title: 'Scanned Leads',
    count: 'voiceLeads',
    open: () => navigate('DealerLeads', { leadType: 'scanned', dealerId }),
  },
  {
    title: 'Call Leads',
    count: 'callLeads',
    open: () => navigate('DealerLeads', { leadType: 'call', dealerId }),
  },
  {
    title: 'Whatsapp Leads',
    count: 'whatsappLeads',
    open: () => navigate('DealerLeadsWhatsapp', { userId: dealerId }),
  },
];
