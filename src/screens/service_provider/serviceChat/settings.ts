import type { ServiceOfferThread } from '@/api/records';
import { serviceThread } from '@/api/records/offers';
import { SERVICE_OFFER_SOCKET_URL } from '@/config';
import { openTalk } from '@/kits/chat/negotiation';
import type { ChatSettings, Talk } from '@/kits/chat/settings';
import { logEvent, ScreenNames } from '@/shell/analytics';

export type ServiceTalk = Talk & Pick<ServiceOfferThread, 'serviceId' | 'serviceLocation' | 'userLocation'>;

const report = (event: string, fields?: object) =>
  void logEvent(`service_${event}mobile_click`, ScreenNames.SERVICES_CHAT, { ...fields });

export const serviceChat: ChatSettings<ServiceTalk> = {
  path: 'servicesoffer',
  read(record) {
    const thread = serviceThread(record);
    return thread && openTalk(thread);
  },
  socketAddress: SERVICE_OFFER_SOCKET_URL,
  words: {
    request: 'Request Appointment',
    form: 'Reschedule Appointment',
    title: 'Appointment Request',
    requested: 'requested a appointment on',
    agreed: 'Appointment Accepted:',
  },
  isUnique: false,
  sellerProposes: false,
  log(event, side, said) {
    if (event === 'pick a picture') report('chat_');
    if (event === 'open the date form') report(`chat_${side === 'Seller' ? 'seller_' : ''}appointment_`);
    if (event === 'download') report('download_');
    if (event !== 'say') return;
    report('sendMessage_');
    if (said?.type === 'message') report('sendMessage_', said);
    if (said?.type === 'schedule') report('schedule_');
  },
};
