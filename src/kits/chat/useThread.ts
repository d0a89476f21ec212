import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { required } from '@/api/errors';
import type { ChatMessage } from '@/api/records';
import { api } from '@/api/request';
import { useStore } from '@/store';
import { useReadAgain } from '@/store/useReadAgain';

import { withMessage } from './negotiation';
import type { ChatSettings, Talk } from './settings';

/** How long a message may take to the other side, in milliseconds. */
const AT_ONCE = 5000;

/**
 * A talk as the server has it, with what was said since it was read. Messages have no ids by which doubles could be
 * told, so an answer counts only if nobody has said anything while it was on its way.
 */
export function useThread<Known extends Talk>(
  { path }: ChatSettings,
  id: string,
  read: (thread: unknown) => Known | undefined,
) {
  const client = useQueryClient();
  const email = useStore((state) => state.user.user?.email);
  const queryKey = [path, id, email];
  const query = useQuery({
    queryKey,
    queryFn: async () => required(read((await api.get<{ Item?: unknown }>(path, { id })).Item)),
    enabled: email !== undefined,
  });
  const actions = useRef(0);
  const saidAt = useRef(0);
  const isOutdated = useRef(false);
  const isReading = () => client.isFetching({ queryKey }) > 0;

  async function readAgain() {
    isOutdated.current = actions.current > 0;
    if (!isOutdated.current) await query.refetch();
  }
  useReadAgain(() => void readAgain());

  function add(message: ChatMessage) {
    client.setQueryData<Known>(queryKey, (talk) => talk && withMessage(talk, message));
    if (isReading()) void readAgain();
  }

  /** What the other side says. When both speak at once, only the server knows who was first. */
  function hear(message: ChatMessage) {
    add(message);
    if (actions.current > 0 || Date.now() - saidAt.current < AT_ONCE) void readAgain();
  }

  /** For whatever changes the talk. After a failure it is read again: it may have gone on, or have taken the change. */
  async function act(work: () => Promise<void>) {
    actions.current += 1;
    if (isReading()) {
      isOutdated.current = true;
      void client.cancelQueries({ queryKey });
    }
    try {
      await work();
    } catch (error) {
      isOutdated.current = true;
      throw error;
    } finally {
      actions.current -= 1;
      saidAt.current = Date.now();
      if (isOutdated.current) await readAgain();
    }
  }

  return { id, query, readAgain, add, hear, act };
}

export type Thread = Omit<ReturnType<typeof useThread>, 'query'>;
