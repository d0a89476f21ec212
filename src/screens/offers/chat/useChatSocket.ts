import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import type { ChatMessage, OfferSide, OutgoingChatFrame } from '@/api/records';
import type { Socket } from '@/api/socket';
import { keepSocketOpen, type SteadySocketOptions } from '@/api/steadySocket';

import { readFrame } from './records';

interface ChatSocketOptions {
  address: string;
  offerId: string;
  email: string;
  userType: OfferSide;
  onMessage: (message: ChatMessage) => void;
  /** Something was missed, or may have been. */
  onGap: () => void;
}

/** Carries what is said to the other side and back, while the chat is on view: elsewhere, notifications tell of it. */
export function useChatSocket({ address, offerId, email, userType, ...handlers }: ChatSocketOptions) {
  const socket = useRef<Socket>(undefined);
  const onView = useIsFocused();
  const onGap = useEffectEvent(handlers.onGap);

  const onFrame = useEffectEvent((frame: string) => {
    const message = readFrame(frame);
    // The server itself tells both sides of a sale, and what it means for this buyer stands in the record only.
    if (message?.type === 'sold') return onGap();
    const isForeign = message && message.author.id !== email && message.userType !== userType;
    if (isForeign) handlers.onMessage(message);
  });

  const connect = useCallback(
    (on: Pick<SteadySocketOptions, 'onOpen' | 'onFrame'>) =>
      keepSocketOpen(address, { query: { offerId, type: userType }, pingEvery: 240_000, ...on }),
    [address, offerId, userType],
  );
  useEffect(() => {
    if (!onView) return;
    const connection = connect({ onOpen: () => onGap(), onFrame: (frame) => onFrame(frame) });
    socket.current = connection;
    return () => {
      connection.close();
      socket.current = undefined;
    };
  }, [onView, connect]);

  return (message: ChatMessage) => {
    const frame: OutgoingChatFrame = { action: 'sendMessage', message, to: userType, offerId, userType };
    const send = (connection: Socket) => connection.send(JSON.stringify(frame));
    if (socket.current) return send(socket.current);
    // The user has left while the server took the message: the other side may still be looking.
    const own = connect({
      onFrame: () => {},
      onOpen: () => {
        send(own);
        own.close();
      },
    });
  };
}
