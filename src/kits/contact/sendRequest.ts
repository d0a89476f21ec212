import { required } from '@/api/errors';
import { text } from '@/api/fields';
import { api } from '@/api/request';
import { formatAMPM, writeSchedule } from '@/utils/schedule';

/** What a buyer may start a talk with, beside a price. */
export interface ContactRequest {
  text: string;
  /** Asked for in place of the question. */
  visit?: { date: Date; time: Date };
}

/**
 * Test drives go by the clock of 24 hours, like all dates in the talk about a car; an appointment begins with "5:30 PM".
 * Only the preview of a listing sends the question with a visit, and gives it another name.
 */
export function requestBody({ text, visit }: ContactRequest, page: 'car' | 'service' | 'preview') {
  const isPreview = page === 'preview';
  const question = isPreview ? { text: '', message: text } : !visit && { text };
  if (!visit) return { type: 'message', ...question };
  const { date, time } = writeSchedule(visit.date, visit.time);
  return {
    type: 'schedule',
    ...question,
    ...(isPreview && { userType: 'Buyer' }),
    scheduleTime: page === 'service' ? formatAMPM(visit.time) : time,
    scheduleDate: date,
  };
}

/** Opens a talk about a car or a service, or goes on with the one that there is, and gives its id. */
export async function sendRequest(path: 'offer' | 'servicesoffer', body: { id: string } & object) {
  const { id } = await api.post(path, body);
  return required(text(id));
}
