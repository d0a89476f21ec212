import { getAuthToken } from '@/api/authToken';
import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { AuctionEventHit, Role } from '@/api/records';
import { eventDetails, eventHit } from '@/api/records/bidding';
import { api, publicApi, type Query } from '@/api/request';
import { store } from '@/store';

const dealerRoles: (Role | undefined)[] = ['dealer', 'sales_field', 'certifier'];

/** Auction events: those on show, or those that a car can still enter. Some are for dealers and staff only. */
export async function getEvents(body: { visible: true } | { lastTime: true }): Promise<AuctionEventHit[]> {
  const forDealers = dealerRoles.includes(store.getState().user.user?.role);
  const reply = await publicApi.post('events/search', body);
  const events = required(listOf(eventHit)(reply.body?.hits?.hits));
  return events.filter(({ _source }) => forDealers || !_source.dealerOnly);
}

/** One event with its cars. Whether its entry is paid the server tells only those whom it knows. */
export async function getEvent(id: string, query?: Query) {
  const { get } = (await getAuthToken()) ? api : publicApi;
  return required(eventDetails(await get('events/single', { id, ...query })));
}
