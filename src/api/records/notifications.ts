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

export interface NotificationItem {
  _id: string;
  _source: {
    id: string;
    title?: string;
    subTitle?: string;
    date?: number;
    read?: boolean;
    notificationData?: NotificationData;
  };
}

export interface NotificationPage {
  list: NotificationItem[];
  totalCounts: number;
  unreadCounts: number;
}
