import { registrationReply } from '@/api/records/finance';
import { api } from '@/api/request';

/** What the registration office knows about the vehicle with this number; nobody pays twice for the same answer. */
export async function askRegistration(vin: string) {
  const question = { document_type: 'RC', vin, check: true, mobile: true };
  const reply = await api.post('car/validate', question);
  return registrationReply(reply.data ?? reply) ?? {};
}
