import { required } from '@/api/errors';
import { text } from '@/api/fields';
import { api } from '@/api/request';
import { formatAMPM, writeSchedule } from '@/utils/schedule';

/** What a buyer may start a talk with, beside a price. */
export type ContactRequest = { text: string } | { date: Date; time: Date };

/** Test drives go by the clock of 24 hours, like all dates in the talk about a car; an appointment begins with "5:30 PM". */
export function requestBody(request: ContactRequest, listing: 'car' | 'service') {
  if ('text' in request) return { type: 'message', text: request.text };
  const { date, time } = writeSchedule(request.date, request.time);
  return {
    type: 'schedule',
    scheduleTime: listing === 'car' ? time : formatAMPM(request.time),
    scheduleDate: date,
  };
}

/** Opens a talk about a car or a service, or goes on with the one that there is, and gives its id. */
export async function sendRequest(path: 'offer' | 'servicesoffer', body: { id: string } & object) {
  const { id } = await api.post<{ id?: unknown }>(path, body);
  return required(text(id));
}
