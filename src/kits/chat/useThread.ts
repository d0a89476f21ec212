import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { required } from '@/api/errors';
import { mayBeDone } from '@/api/lostAnswer';
import type { ChatMessage } from '@/api/records';
import { api } from '@/api/request';
import { useStore } from '@/store';
import { useReadAgain } from '@/store/useReadAgain';
import { errorToast } from '@/utils/toasts';

import { withMessage } from './negotiation';
import type { ChatSettings, Talk } from './settings';
import { isSameStep, ownMessages } from './steps';

/** Something that the user says or answers. */
interface Step {
  message: ChatMessage;
  /** Has the server take it; what the answer adds to the message. */
  send: () => Promise<Partial<ChatMessage> | void>;
  /** Called once the server is known to have it, be it found out later. */
  onTaken: (message: ChatMessage) => void;
}

interface Said {
  message: ChatMessage;
  /** How many messages the user had in the talk before it. */
  before: number;
}

/** A step whose answer got lost. */
interface Doubt extends Step, Said {
  isTaken?: boolean;
}

const sameSince = (talk: Talk, { message, before }: Said) =>
  ownMessages(talk, message)
    .slice(before)
    .filter((other) => isSameStep(other, message));

/** Browsers send a request again whose connection breaks, and the server can't tell that from a second wish. */
const tellDouble = () => errorToast('Your message has arrived twice');

/**
 * A talk as the server has it. Messages have no ids by which doubles could be told, so it is read anew whenever somebody
 * has said something; the user's own words show until then.
 */
export function useThread<Known extends Talk>(settings: ChatSettings<Known>, id: string) {
  const { path, read } = settings;
  const client = useQueryClient();
  const email = useStore((state) => state.user.user?.email);
  const queryKey = [path, id, email];
  const running = useRef(0);
  const doubt = useRef<Doubt>(undefined);
  /** Taken by the server, but a reading right afterwards may not know of it yet. */
  const taken = useRef<Said[]>([]);

  const query = useQuery({
    queryKey,
    queryFn: async () => {
      const talk = required(read((await api.get<{ Item?: unknown }>(path, { id })).Item));
      settle(talk);
      return withTaken(talk);
    },
    enabled: email !== undefined,
  });

  function settle(talk: Known) {
    const { current: step } = doubt;
    if (!step) return;
    const [taken, double] = sameSince(talk, step);
    if (!taken) return;
    if (double) tellDouble();
    doubt.current = undefined;
    step.isTaken = true;
    step.onTaken(taken);
  }

  function withTaken(talk: Known) {
    const { current: said } = taken;
    const isDouble = (one: Said) =>
      sameSince(talk, one).length > said.filter(({ message }) => isSameStep(message, one.message)).length;
    if (said.some(isDouble)) tellDouble();
    taken.current = said.filter(
      ({ message, before }) => message.author.id === email && ownMessages(talk, message).length <= before,
    );
    return taken.current.reduce((known, { message }) => withMessage(known, message), talk);
  }

  /** Not during a step: nobody could tell whether the answer holds it already. Each step ends with this. */
  async function readAgain() {
    if (running.current === 0) await query.refetch();
  }
  useReadAgain(() => void readAgain());

  async function act(step: Step) {
    const { current: lost } = doubt;
    if (lost) {
      // Whoever tries again mustn't say it twice.
      await query.refetch({ throwOnError: true });
      doubt.current = undefined;
      if (lost.isTaken && isSameStep(lost.message, step.message)) return;
    }

    const { message } = step;
    const talk = client.getQueryData<Known>(queryKey);
    const before = talk ? ownMessages(talk, message).length : 0;
    running.current += 1;
    void client.cancelQueries({ queryKey });
    try {
      const said = { ...message, ...(await step.send()) };
      client.setQueryData<Known>(queryKey, (known) => known && withMessage(known, said));
      taken.current.push({ message: said, before });
      step.onTaken(said);
    } catch (error) {
      const unsure: Doubt = { ...step, before };
      doubt.current = mayBeDone(error) ? unsure : undefined;
      running.current -= 1;
      await readAgain();
      if (!unsure.isTaken) throw error;
      return;
    }
    running.current -= 1;
    void readAgain();
  }

  return { id, settings, query, readAgain, act };
}

export type Thread = Omit<ReturnType<typeof useThread>, 'query'>;
