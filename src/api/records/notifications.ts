import { flag, label, listOf, moment, number, orElse, record, text, type Found } from '../fields';

/** What each kind of notification needs to find its screen. */
export const notificationData = record({
  type: text,
  id: text,
  date: label,
  orderId: text,
  orderDate: label,
  offerId: text,
  userType: text,
  carId: text,
  eventId: text,
  invoiceId: text,
  routeType: text,
});
export interface NotificationData extends Found<typeof notificationData> {}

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
        notificationData,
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
