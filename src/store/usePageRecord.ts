import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useStore } from './index';
import { useReadAgain } from './useReadAgain';

interface PageRecordOptions<Item extends object> {
  /** What the store holds, if it's the page's own. */
  stored: Item | undefined;
  /** Fields about whoever has read the record. */
  ownFields: (keyof Item)[];
  read: () => void;
}

interface Held<Item> {
  userId?: string;
  item?: Item;
  /** What the user has just begun: an answer that was on its way by then doesn't know of it. */
  begun: Partial<Item>;
}

function without<Item extends object>(item: Item, fields: (keyof Item)[]): Item {
  const rest = { ...item };
  for (const field of fields) delete rest[field];
  return rest;
}

/**
 * The record of a page, such as a car. The store has room for one of its kind only, so a page beneath another one goes
 * on showing what it had, and reads it anew when it comes back.
 */
export function usePageRecord<Item extends object>({ stored, ownFields, read }: PageRecordOptions<Item>) {
  const onView = useIsFocused();
  const userId = useStore(({ user }) => user.user?.userId);

  const [held, setHeld] = useState<Held<Item>>({ userId, item: stored, begun: {} });
  const isOther = held.userId !== userId;
  if (isOther || (stored && stored !== held.item)) {
    const kept = held.item && (isOther ? without(held.item, ownFields) : held.item);
    setHeld({ userId, item: stored ?? kept, begun: isOther ? {} : held.begun });
  }

  /** Another one means that what is shown may be out of date. */
  const [round, setRound] = useState(0);
  const readAgain = () => setRound((now) => now + 1);
  useReadAgain(readAgain);

  const lastReading = useRef('');
  const comeIntoView = useEffectEvent((reading: string) => {
    if (stored && lastReading.current === reading) return;
    lastReading.current = reading;
    read();
  });
  useEffect(() => {
    if (onView) comeIntoView(`${round} for ${userId}`);
  }, [onView, round, userId]);

  return {
    /** As it was read. */
    item: held.item,
    known: held.item && { ...held.begun, ...held.item },
    readAgain,
    /** Only for whoever was signed in when the user began it. */
    begin: (entries: Partial<Item>) =>
      setHeld((now) => (now.userId === userId ? { ...now, begun: { ...now.begun, ...entries } } : now)),
  };
}
