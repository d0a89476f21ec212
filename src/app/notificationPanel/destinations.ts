import type { NotificationData } from '@/api/records';
import { notificationData } from '@/api/records/notifications';
import { navigate, openInTab, openTab } from '@/shell/navigation';
import type { RouteName, RouteParams } from '@/shell/routeParams';
import { store } from '@/store';

import { tellEnd } from '../useSession';

type Open = (data: NotificationData) => void;

/** A tapped push message and an entry of the notification drawer mostly lead to the same screen. */
type Destination = Open | { drawer?: Open; push?: Open };

/** On top of the user's own tab, which providers of services have another one for. */
function openInDashboard<Name extends RouteName>(name: Name, params: RouteParams[Name]) {
  const isProvider = store.getState().user.user?.role === 'service';
  openInTab<RouteName>(isProvider ? 'MyServicesStack' : 'MyVehiclesStack', name, params);
}

/** Opens something only where the data says which. */
const about =
  (
    field: 'carId' | 'eventId' | 'id' | 'invoiceId' | 'offerId',
    open: (id: string, data: NotificationData) => void,
  ) =>
  (data: NotificationData) => {
    const id = data[field];
    if (id) open(id, data);
  };

const openChat = about('offerId', (id, { userType }) => navigate('ChatBox', { id, userType }));
const openChatInDashboard = about('offerId', (id, { userType }) =>
  openInDashboard('ChatBox', { id, userType }),
);
/** Anything about a listing that has no screen of its own. */
const openListing = about('carId', (carId) => navigate('CarUpload', { carId }));
const openCertification = about('carId', (carId) =>
  openInTab('MyVehiclesStack', 'AddCondtionsTab', { carId }),
);

const destinations: Record<string, Destination> = {
  Order: ({ id, orderId = id, date = '', orderDate = Number(date) || date }) => {
    if (orderId) navigate('NewOrder', { orderId, orderDate });
  },
  MyVehicles: {
    drawer: () => openInTab('MyVehiclesStack', 'Selling', { index: 1, sold: 'false', visible: 'true' }),
    push: () => openInTab('MyVehiclesStack', 'Selling', { index: 1 }),
  },
  ChatBox: { drawer: openChatInDashboard, push: openChat },
  Offer: { drawer: openChatInDashboard, push: openChat },
  OffersTab: {
    drawer: openChatInDashboard,
    push: (data) => openInTab('MyVehiclesStack', 'OffersTab', { item: data }),
  },
  Bids: { drawer: about('carId', (carId) => navigate('CarBids', { carId, type: 'Selling' })) },
  'Test Drive': about('id', (driveId) => openInDashboard('TestDriveDetails', { driveId })),
  Certification: (data) => {
    if (data.userType === 'certifier') openCertification(data);
    if (data.userType === 'user') openInTab('MyVehiclesStack', 'CertifierScreen');
  },
  'Certification Successful': ({ userType }) => {
    if (userType === 'user') openInDashboard('CertifiedScreen', { tabName: 'completed' });
  },
  CAR_EVENT_ADD: about('eventId', (id) => openInDashboard('EventDetails', { type: 'seller', id })),
  'Booked Slot': about('invoiceId', (invoiceId, { userType }) => {
    if (userType === 'buyer') openInDashboard('SlotDetails', { invoiceId });
  }),
  lead: {
    drawer: about('id', (id) => navigate('LeadDetails', { id })),
    push: () => openInTab('MyVehiclesStack', 'DealerLeads', { index: 0 }),
  },
  Dealer: { drawer: () => openTab('Sign In') },
  CarUpload: openListing,
};

export function openNotification(from: 'drawer' | 'push', data: unknown) {
  // The user has to sign in again first: whoever leaves that page gives up what was typed beneath it.
  if (store.getState().user.ended) return tellEnd();
  const fields = notificationData(data) ?? {};
  const { type = '' } = fields;
  const destination = Object.hasOwn(destinations, type) ? destinations[type]! : { drawer: openListing };
  const open = typeof destination === 'function' ? destination : destination[from];
  open?.(fields);
}
