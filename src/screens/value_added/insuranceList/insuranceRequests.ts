import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import { insuranceRequest } from '@/api/requestReaders';
import type { Email } from '@/api/records';
import { api } from '@/api/request';

export const insuranceRequests = async (email: Email) =>
  required(listOf(insuranceRequest)(await api.get('insurance', { user: email })));
