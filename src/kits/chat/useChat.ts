import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { flag, label } from '@/api/fields';
import type { ChatMessage, Schedule, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { uploadFile } from '@/api/uploads';
import type { PickedFile } from '@/platform/mediaPicker';
import { serverTime } from '@/utils/clock';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { pictureKey } from './attachments';
import { sideOf } from './cards/people';
import { otherSide, scheduleOf } from './negotiation';
import type { ChatEvent, Talk } from './settings';
import { useChatSocket } from './useChatSocket';
import type { Thread } from './useThread';

export interface ChatOptions {
  thread: Thread;
  talk: Talk;
  user: UserAccount;
}

/** A press on a card's button: which card, and what it answers. */
interface Answer {
  index: number;
  to: 'price' | 'schedule';
  answer: 'accept' | 'reject';
}

const scheduleTexts = {
  propose: 'has requested a schedule',
  accept: 'has confirmed the schedule',
  reject: 'has rejected the schedule',
};

type Content = Partial<ChatMessage> & Pick<ChatMessage, 'type' | 'text'>;

/** What the user can do in a talk. The server takes each step first; then it appears here and at the other side. */
export function useChat({ thread, talk, user }: ChatOptions) {
  const userType = sideOf(user, talk);
  const { id, settings } = thread;
  const { path } = settings;
  const log = (event: ChatEvent) => settings.log?.(event, userType);
  const sendFrame = useChatSocket({
    address: settings.socketAddress,
    offerId: id,
    userType,
    onNews: thread.hear,
  });

  function say(content: Content, send: () => Promise<Partial<ChatMessage> | void>, onTaken?: () => void) {
    const now = serverTime();
    return thread.act({
      message: { url: '', ...content, userType, author: { id: user.email }, createdAt: now, id: now },
      send,
      onTaken: (message) => {
        sendFrame(message);
        const { text: _text, url: _url, author: _author, ...fields } = message;
        settings.log?.('say', userType, fields);
        onTaken?.();
      },
    });
  }

  const change = (body: object) => api.patch(path, body, { id });

  const send = (text: string, picture: PickedFile | undefined, onTaken: () => void) =>
    say(
      { type: 'message', text },
      async () => {
        const key = pictureKey(id, picture?.name ?? '');
        const url = picture ? await uploadFile({ key, type: 'image/*', uri: picture.uri }) : '';
        await change({ text, url, type: 'add' });
        return { url };
      },
      onTaken,
    );

  const proposePrice = (amount: string) =>
    say({ type: 'propose', text: amount }, async () => {
      await change({ amount, type: 'propose' });
    });

  const answerPrice = (subType: Answer['answer'], amount: string) =>
    say({ type: 'propose', text: amount, subType }, async () => {
      // The server compares the amount: nobody shall agree to a price that has been replaced meanwhile.
      const { timestamp } = await change({ type: subType, amount });
      return { timestamp: label(timestamp) };
    });

  function arrange(methodType: keyof typeof scheduleTexts, { date, time }: Schedule) {
    const schedule = { scheduleDate: date, scheduleTime: time };
    const text = `${userType} ${scheduleTexts[methodType]}`;
    return say({ type: 'schedule', text, ...schedule, methodType }, async () => {
      const now = Date.now();
      const { isDateConfirmed } = await api.post(`${path}/schedule`, {
        id,
        type: userType === 'Seller' ? 1 : 2,
        ...schedule,
        message: { type: 'schedule', date: now, id: now, url: '', userType, ...schedule },
        methodType,
      });
      return { isDateConfirmed: flag(isDateConfirmed) };
    });
  }

  const answers = useAction<Answer>(
    async ({ index, to, answer }) => {
      if (to === 'price') return answerPrice(answer, talk.messages[index]?.text ?? '');
      const proposed = scheduleOf(talk, otherSide(userType));
      if (proposed) await arrange(answer, proposed);
    },
    (error, { to }) => errorToast(to === 'price' ? errorText(error, 'message') : SOMETHING_WENT_WRONG),
  );

  return { id, settings, talk, user, userType, log, send, proposePrice, arrange, answers };
}

export type Chat = ReturnType<typeof useChat>;
