import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { required } from '@/api/errors';
import { isRefusal } from '@/api/lostAnswer';
import type { ChatMessage } from '@/api/records';
import { api } from '@/api/request';
import { useStore } from '@/store';
import { useReadAgain } from '@/store/useReadAgain';
import { errorToast } from '@/utils/toasts';

import { withMessage } from './negotiation';
import type { ChatSettings, Talk } from './settings';
import { isSameStep, messagesOf } from './steps';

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
  /** How many messages of the same sender the talk had before it. */
  before: number;
}

/** A step whose answer got lost. */
interface Doubt extends Step, Said {
  isTaken?: boolean;
}

const sameSince = (talk: Talk, { message, before }: Said) =>
  messagesOf(talk, message)
    .slice(before)
    .filter((other) => isSameStep(other, message));

/** Browsers send a request again whose connection breaks, and the server can't tell that from a second wish. */
const tellDouble = () => errorToast('Your message has arrived twice');

/**
 * A talk as the server has it. Messages have no ids by which doubles could be told, so it is read anew whenever somebody
 * has said something. Until a reading holds it, it shows as it was said here or told by the other side.
 */
export function useThread<Known extends Talk>(settings: ChatSettings<Known>, id: string) {
  const { path, read } = settings;
  const client = useQueryClient();
  const email = useStore((state) => state.user.user?.email);
  const queryKey = [path, id, email];
  const running = useRef(0);
  const doubt = useRef<Doubt>(undefined);
  /** The server has it, but the next reading may fail, or not know of it yet. */
  const said = useRef<Said[]>([]);

  const query = useQuery({
    queryKey,
    queryFn: async () => {
      const talk = required(read((await api.get(path, { id })).Item));
      settle(talk);
      return withSaid(talk);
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

  function withSaid(talk: Known) {
    const own = said.current.filter(({ message }) => message.author.id === email);
    // What is older was said on another device, unheard here.
    const isDouble = (one: Said) =>
      sameSince(talk, one).filter(({ createdAt }) => createdAt >= one.message.createdAt).length >
      own.filter(({ message }) => isSameStep(message, one.message)).length;
    if (own.some(isDouble)) tellDouble();
    said.current = said.current.filter(({ message, before }) => messagesOf(talk, message).length <= before);
    return said.current.reduce((known, { message }) => withMessage(known, message), talk);
  }

  function show(message: ChatMessage, before: number) {
    client.setQueryData<Known>(queryKey, (known) => known && withMessage(known, message));
    said.current.push({ message, before });
  }

  /** Not during a step: nobody could tell whether the answer holds it already. Each step ends with this. */
  async function readAgain() {
    if (running.current === 0) await query.refetch();
  }
  useReadAgain(() => void readAgain());

  /** The other side has said this, or may have said something. */
  function hear(message?: ChatMessage) {
    const talk = client.getQueryData<Known>(queryKey);
    if (talk && message) {
      const before = messagesOf(talk, message);
      // A reading may have been faster than the word of it. What is said once more comes with the next one.
      if (!before.some((other) => isSameStep(other, message))) show(message, before.length);
    }
    void readAgain();
  }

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
    const before = talk ? messagesOf(talk, message).length : 0;
    running.current += 1;
    void client.cancelQueries({ queryKey });
    try {
      const taken = { ...message, ...(await step.send()) };
      show(taken, before);
      step.onTaken(taken);
    } catch (error) {
      const unsure: Doubt = { ...step, before };
      doubt.current = isRefusal(error) ? undefined : unsure;
      running.current -= 1;
      await readAgain();
      if (!unsure.isTaken) throw error;
      return;
    }
    running.current -= 1;
    void readAgain();
  }

  return { id, settings, query, hear, act };
}

export type Thread = Omit<ReturnType<typeof useThread>, 'query'>;
