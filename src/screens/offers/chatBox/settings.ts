import type { OfferThread } from '@/api/records';
import { carThread } from '@/api/records/offers';
import { OFFER_SOCKET_URL } from '@/config';
import { openTalk } from '@/kits/chat/negotiation';
import type { ChatSettings, Talk } from '@/kits/chat/settings';

export type CarTalk = Talk & Pick<OfferThread, 'carId'>;

export const carChat: ChatSettings<CarTalk> = {
  path: 'offer',
  read(record) {
    const thread = carThread(record);
    return thread && openTalk(thread);
  },
  socketAddress: OFFER_SOCKET_URL,
  words: {
    request: 'Request Test Drive',
    title: 'Test Drive Request',
    requested: 'requested a test drive on',
    agreed: 'Test Drive Accepted:',
  },
  isUnique: true,
  sellerProposes: true,
};
