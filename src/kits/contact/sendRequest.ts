import { required } from '@/api/errors';
import { text } from '@/api/fields';
import { api } from '@/api/request';
import { formatAMPM, getFullDate } from '@/utils/schedule';

/** What a buyer may start a talk with, beside a price. */
export type ContactRequest = { text: string } | { date: Date; time: Date };

export const requestBody = (request: ContactRequest) =>
  'text' in request
    ? { type: 'message', text: request.text }
    : { type: 'schedule', scheduleTime: formatAMPM(request.time), scheduleDate: getFullDate(request.date) };

/** Opens a talk about a car or a service, or goes on with the one that there is, and gives its id. */
export async function sendRequest(path: 'offer' | 'servicesoffer', body: { id: string } & object) {
  const { id } = await api.post<{ id?: unknown }>(path, body);
  return required(text(id));
}
