import type { AuctionEvent, User } from '../records';

/** Everybody learns whether they have joined themselves, and of nobody else. */
export const shownEvent = (event: AuctionEvent, viewer?: User): AuctionEvent => ({
  ...event,
  users: event.users.filter((email) => email === viewer?.email),
});
