import dayjs from 'dayjs';
import { useState } from 'react';

import { store } from '@/store';
import { isSignedOut } from '@/store/user';
import { serverTime } from '@/utils/clock';
import { momentOf, type PickedTime } from '@/utils/pickedTime';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useField } from '@/utils/useField';

import type { ContactRequest } from './sendRequest';

const SIGN_IN_FIRST = 'You Need To Log In First!';

/** How long an empty question is complained about. */
const REMINDER = 3000;

interface ContactOptions {
  send: (request: ContactRequest) => Promise<unknown>;
  failed: (error: unknown) => void;
  allowsEmpty?: boolean;
}

/**
 * What stands in a `ContactForm`. It belongs to whoever holds the form's sheet, so that nothing typed is lost when the
 * sheet closes.
 */
export function useContact({ send, failed, allowsEmpty = false }: ContactOptions) {
  const question = useField();
  /** There while a visit is asked for in place of a question. */
  const [visit, setVisit] = useState<PickedTime>();
  const [timeError, setTimeError] = useState('');

  const sending = useAction(async (request: ContactRequest) => {
    await send(request);
    question.reset();
  }, failed);

  const submit = () => {
    if (isSignedOut(store.getState())) return errorToast(SIGN_IN_FIRST);
    const text = question.value;
    if (visit?.date && visit.time)
      return sending.run({ text, visit: { date: visit.date, time: visit.time } });
    if (text !== '' || allowsEmpty) return sending.run({ text });
    question.setError('Required Field');
    setTimeout(() => question.setError(''), REMINDER);
  };

  const change = (next?: PickedTime) => {
    setVisit(next);
    const isEarlier = dayjs(next && momentOf(next)).isBefore(serverTime(), 'minute');
    setTimeError(isEarlier ? 'Please Enter a Feture Time' : '');
  };
  return { question, visit, timeError, change, submit, busy: sending.busy };
}

export type Contact = ReturnType<typeof useContact>;
