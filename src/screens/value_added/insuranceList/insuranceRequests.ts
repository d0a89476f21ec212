import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { Email } from '@/api/records';
import { insuranceRequest } from '@/api/records/finance';
import { api } from '@/api/request';

export const insuranceRequests = async (email: Email) =>
  required(listOf(insuranceRequest)(await api.get('insurance', { user: email })));
