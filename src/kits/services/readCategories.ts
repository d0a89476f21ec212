import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import { serviceCategory } from '@/api/records/services';
import { publicApi } from '@/api/request';

export async function readCategories() {
  const { Items } = await publicApi.get('services/categories');
  return required(listOf(serviceCategory)(Items));
}
