import dayjs from 'dayjs';

import { required } from '@/api/errors';
import { sendAgain } from '@/api/lostAnswer';
import type { Agreement } from '@/api/records';
import { api } from '@/api/request';
import { uploadFile } from '@/api/uploads';
import { documentKey } from '@/kits/orders/documents/documentKey';

interface Signing {
  agreement: Agreement;
  /** The drawing, as a data address. */
  signature: string;
  userId: string;
  vin: string;
  carId: string;
}

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** Stores the signature and has the server record what was signed with it. */
export async function signAgreement({ agreement, signature, userId, vin, carId }: Signing) {
  // To the millisecond: each signature has a name of its own.
  const date = dayjs().format('DD-MM-YYYY-hh:mm:ss.SSS A');
  const key = documentKey(
    vin,
    'agreements',
    withoutBlanks(agreement.name),
    withoutBlanks(`${date}-sign.png`),
  );
  const signUrl = await uploadFile({ key, type: 'image/jpeg', uri: signature });
  const signed = { docs: [{ agreementId: agreement.id, signUrl }], userId, carId, date };
  const { Item } = await sendAgain(() => api.post('agreement/doc/user', signed));
  return required(Item);
}
