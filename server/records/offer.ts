import type { Schedule } from './order';

export type Side = 'Buyer' | 'Seller';

export interface ThreadEntry {
  /** The sender's e-mail. */
  user: string;
  date: number;
  type: 'message' | 'schedule' | 'propose' | 'sold';
  text: string;
  url: string;
  /** The sender's side; news from the server has none. */
  userType?: Side;
  scheduleDate?: string;
  scheduleTime?: string;
  isDateConfirmed?: boolean;
  methodType?: 'propose' | 'accept' | 'reject';
  subType?: 'accept' | 'reject';
  /** Until when an accepted price holds. */
  timestamp?: string;
}

/** What one buyer and the seller's side say about a car or a service. */
export interface OfferThread {
  id: string;
  /** The car's or the service's id. */
  itemId: string;
  /** E-mails. */
  buyerId: string;
  sellerId: string;
  openedAt: number;
  /** When the offer lapses, or the price that was agreed. */
  expiresAt: number;
  /** 1 accepted, 2 rejected, 3 open, 4 completed. */
  status: 1 | 2 | 3 | 4;
  /** The seller's standing price, or the agreed one; 0 is none. */
  amount: number;
  /** What the buyer has offered; 0 is nothing. */
  offered: number;
  /** Days as D/M/YYYY and times as HH:mm: chats compare these texts. */
  buyerSchedule: Schedule | null;
  sellerSchedule: Schedule | null;
  isDateConfirmed: boolean;
  /** Newest first. */
  list: ThreadEntry[];
}
