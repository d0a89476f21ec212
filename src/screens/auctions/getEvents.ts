import { requiredList } from '@/api/errors';
import type { AuctionEventHit, Role, SearchReply } from '@/api/records';
import { publicApi } from '@/api/request';
import { store } from '@/store';

const dealerRoles: (Role | undefined)[] = ['dealer', 'sales_field', 'certifier'];

/** Auction events: those on show, or those that a car can still enter. Some are for dealers and staff only. */
export async function getEvents(body: { visible: true } | { lastTime: true }): Promise<AuctionEventHit[]> {
  const forDealers = dealerRoles.includes(store.getState().user.user?.role);
  const reply = await publicApi.post<SearchReply<AuctionEventHit>>('events/search', body);
  return requiredList(reply.body?.hits?.hits).filter(({ _source }) => forDealers || !_source.dealerOnly);
}
