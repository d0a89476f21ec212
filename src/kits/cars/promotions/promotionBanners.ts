import { S3_URL } from '@/config';
import type { RouteName } from '@/shell/routeParams';

interface Promotion {
  name: string;
  url: string;
  /** Beside a picture that is narrower than its place. */
  ground?: string;
  /** Opens a screen, or Browse with the cars of a plan. */
  route?: Extract<RouteName, 'CarLoan' | 'Events' | 'Insurance' | 'IPL' | 'WhatsappService'>;
  type?: 'diamond' | 'boost';
}

const banner = (file: string) => `${S3_URL}assets/homepage/banners/${file}`;
const plan = (file: string) => `${S3_URL}assets/subscriptions/car/${file}`;

const events: Promotion = {
  name: 'Events',
  url: banner('auction_events_v1.png'),
  ground: '#2a2170',
  route: 'Events',
};

export const promotions: Record<'home' | 'seller', Promotion[]> = {
  seller: [{ name: 'Whatsapp Help', url: banner('whatsapp_small.png'), route: 'WhatsappService' }, events],
  home: [
    { name: 'Loan', url: banner('loan.png'), route: 'CarLoan' },
    { name: 'Whatsapp Help', url: banner('whatsapp_service.png'), route: 'WhatsappService' },
    events,
    { name: 'Insurance', url: banner('insurance.jpg'), route: 'Insurance' },
    { name: 'IPL', url: banner('match_bannerv1.jpg'), route: 'IPL' },
    { name: 'Popular', url: plan('popular.jpg'), type: 'diamond' },
    { name: 'Featured', url: plan('featured.jpg'), type: 'boost' },
  ],
};
