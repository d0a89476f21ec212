import { useQuery } from '@tanstack/react-query';

import { required } from '@/api/errors';
import { record, text, type Found } from '@/api/fields';
import { publicApi } from '@/api/request';

const commonConfig = record({ aadharRequied: text, rcRequied: text });
export interface CommonConfig extends Found<typeof commonConfig> {}

/** What the server demands of users; nothing until it has said so. */
export function useConfig() {
  const { data } = useQuery({
    queryKey: ['commonConfig'],
    queryFn: async () => required(commonConfig(await publicApi.get('common/config'))),
  });
  return data;
}

/** The identity check must not be passed over because an answer is late or missing. */
export const canSkipCheck = (config?: CommonConfig) =>
  config !== undefined && config.aadharRequied !== 'true';
