import { requiredList } from '@/api/errors';
import { listOf } from '@/api/fields';
import { eventHit } from '@/api/readers';
import type { AuctionEventHit, Role, SearchReply } from '@/api/records';
import { publicApi } from '@/api/request';
import { store } from '@/store';

const dealerRoles: (Role | undefined)[] = ['dealer', 'sales_field', 'certifier'];

/** Auction events: those on show, or those that a car can still enter. Some are for dealers and staff only. */
export async function getEvents(body: { visible: true } | { lastTime: true }): Promise<AuctionEventHit[]> {
  const forDealers = dealerRoles.includes(store.getState().user.user?.role);
  const reply = await publicApi.post<SearchReply<AuctionEventHit>>('events/search', body);
  const events = requiredList(listOf(eventHit)(reply.body?.hits?.hits));
  return events.filter(({ _source }) => forDealers || !_source.dealerOnly);
}
