import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import type { ChatMessage, OfferSide, Schedule, ScheduleReply, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { uploadFile } from '@/api/uploads';
import { errorToast } from '@/components/overlays/toasts';
import type { PickedFile } from '@/platform/mediaPicker';
import { useAction } from '@/utils/useAction';

import { pictureKey } from './attachments';
import { otherSide, scheduleOf } from './negotiation';
import type { ChatSettings, Talk } from './settings';
import { useChatSocket } from './useChatSocket';
import type { Thread } from './useThread';

export interface ChatOptions {
  settings: ChatSettings;
  thread: Thread;
  talk: Talk;
  user: UserAccount;
  userType: OfferSide;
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
export function useChat({ settings, thread, talk, user, userType }: ChatOptions) {
  const { id } = thread;
  const { path } = settings;
  const sendFrame = useChatSocket({
    address: settings.socketAddress,
    offerId: id,
    email: user.email,
    userType,
    onMessage: thread.hear,
    onGap: () => void thread.readAgain(),
  });

  function say(content: Content) {
    const now = Date.now();
    const message = { url: '', ...content, userType, author: { id: user.email }, createdAt: now, id: now };
    sendFrame(message);
    thread.add(message);
  }

  const change = <Reply>(body: object) => api.patch<Reply>(path, body, { id });

  const send = (text: string, picture?: PickedFile) =>
    thread.act(async () => {
      const key = pictureKey(id, picture?.name ?? '');
      const url = picture ? await uploadFile({ key, type: 'image/*', uri: picture.uri }) : '';
      await change({ text, url, type: 'add' });
      say({ type: 'message', text, url });
    });

  const proposePrice = (amount: string) =>
    thread.act(async () => {
      await change({ amount, type: 'propose' });
      say({ type: 'propose', text: amount });
    });

  const answerPrice = (subType: Answer['answer'], amount: string) =>
    thread.act(async () => {
      // The server compares the amount: nobody shall agree to a price that has been replaced meanwhile.
      const { timestamp } = await change<{ timestamp?: string }>({ type: subType, amount });
      say({ type: 'propose', text: amount, subType, ...(subType === 'accept' && { timestamp }) });
    });

  const arrange = (methodType: keyof typeof scheduleTexts, { date, time }: Schedule) =>
    thread.act(async () => {
      const now = Date.now();
      const schedule = { scheduleDate: date, scheduleTime: time };
      const { isDateConfirmed } = await api.post<ScheduleReply>(`${path}/schedule`, {
        id,
        type: userType === 'Seller' ? 1 : 2,
        ...schedule,
        message: { type: 'schedule', date: now, id: now, url: '', userType, ...schedule },
        methodType,
      });
      const text = `${userType} ${scheduleTexts[methodType]}`;
      say({ type: 'schedule', text, ...schedule, isDateConfirmed, methodType });
    });

  const answers = useAction<Answer>(
    async ({ index, to, answer }) => {
      if (to === 'price') return answerPrice(answer, talk.messages[index]?.text ?? '');
      const proposed = scheduleOf(talk, otherSide(userType));
      if (proposed) await arrange(answer, proposed);
    },
    (error, { to }) => errorToast(to === 'price' ? errorText(error, 'message') : SOMETHING_WENT_WRONG),
  );

  return { id, settings, talk, user, userType, send, proposePrice, arrange, answers };
}

export type Chat = ReturnType<typeof useChat>;
