import { asIs, flag, listOf, moment, number, orElse, record, text, type Found } from '../fields';

/** What each kind of notification needs to find its screen. */
export interface NotificationData {
  type?: string;
  id?: string;
  date?: string | number;
  orderId?: string;
  orderDate?: string | number;
  offerId?: string;
  userType?: string;
  carId?: string;
  eventId?: string;
  invoiceId?: string;
  routeType?: string;
}

const notification = record(
  {
    _id: text,
    _source: record(
      {
        id: text,
        title: text,
        subTitle: text,
        date: moment,
        read: flag,
        notificationData: asIs<NotificationData>,
      },
      'id',
    ),
  },
  '_id',
  '_source',
);
export interface NotificationItem extends Found<typeof notification> {}

export const notificationPage = record(
  { list: listOf(notification), totalCounts: orElse(number, 0), unreadCounts: orElse(number, 0) },
  'list',
);
export interface NotificationPage extends Found<typeof notificationPage> {}
