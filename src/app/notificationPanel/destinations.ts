import type { NotificationData } from '@/api/records';
import { navigate, openInTab, openTab } from '@/shell/navigation';

type Open = (data: NotificationData) => void;

/** A tapped push message and an entry of the notification drawer mostly lead to the same screen. */
type Destination = Open | { drawer?: Open; push?: Open };

const openChat: Open = ({ offerId = '', userType }) => navigate('ChatBox', { id: offerId, userType });
const openChatInMyVehicles: Open = ({ offerId = '', userType }) =>
  openInTab('MyVehiclesStack', 'ChatBox', { id: offerId, userType });

/** Anything about a listing that has no screen of its own; without a car there is nothing to open. */
const openListing: Open = ({ carId }) => {
  if (carId) navigate('CarUpload', { carId });
};

const destinations: Record<string, Destination> = {
  Order: ({ orderId, id = '', orderDate, date }) =>
    navigate('NewOrder', { orderId: orderId ?? id, orderDate: orderDate ?? Number(date) }),
  MyVehicles: {
    drawer: () => openInTab('MyVehiclesStack', 'Selling', { index: 0, sold: 'false', visible: 'true' }),
    push: () => openInTab('MyVehiclesStack', 'Selling', { index: 0 }),
  },
  ChatBox: { drawer: openChatInMyVehicles, push: openChat },
  Offer: { drawer: openChatInMyVehicles, push: openChat },
  OffersTab: {
    drawer: openChatInMyVehicles,
    push: (data) => openInTab('MyVehiclesStack', 'OffersTab', { item: data }),
  },
  Bids: { drawer: ({ carId = '' }) => navigate('CarBids', { carId, type: 'Selling' }) },
  'Test Drive': ({ id = '' }) => openInTab('MyVehiclesStack', 'TestDriveDetails', { driveId: id }),
  Certification: ({ userType, carId = '' }) => {
    if (userType === 'certifier') openInTab('MyVehiclesStack', 'AddCondtionsTab', { carId });
    if (userType === 'user') openInTab('MyVehiclesStack', 'CertifierScreen');
  },
  'Certification Successful': ({ userType }) => {
    if (userType === 'user') openInTab('MyVehiclesStack', 'CertifiedScreen', { tabName: 'completed' });
  },
  CAR_EVENT_ADD: ({ eventId = '' }) =>
    openInTab('MyVehiclesStack', 'EventDetails', { type: 'seller', id: eventId }),
  'Booked Slot': ({ userType, invoiceId = '' }) => {
    if (userType === 'buyer') openInTab('MyVehiclesStack', 'SlotDetails', { invoiceId });
  },
  lead: {
    drawer: ({ id = '' }) => navigate('LeadDetails', { id }),
    push: () => openInTab('MyVehiclesStack', 'DealerLeads', { index: 0 }),
  },
  Dealer: { drawer: () => openTab('Sign In') },
  CarUpload: openListing,
};

export function openNotification(from: 'drawer' | 'push', data: NotificationData = {}) {
  const destination = destinations[data.type ?? ''] ?? { drawer: openListing };
  const open = typeof destination === 'function' ? destination : destination[from];
  open?.(data);
}
