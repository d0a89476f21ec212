import { useQuery } from '@tanstack/react-query';

import { publicApi } from '@/api/request';

export interface CommonConfig {
  aadharRequied?: string;
  rcRequied?: string;
}

/** What the server demands of users; nothing until it has said so. */
export function useConfig() {
  const { data } = useQuery({
    queryKey: ['commonConfig'],
    queryFn: () => publicApi.get<CommonConfig>('common/config'),
  });
  return data;
}

/** The identity check must not be passed over because an answer is late or missing. */
export const canSkipCheck = (config?: CommonConfig) =>
  config !== undefined && config.aadharRequied !== 'true';
