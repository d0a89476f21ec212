import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { ChatMessage, OfferSide, OutgoingChatFrame } from '@/api/records';
import type { Socket } from '@/api/socket';
import { keepSocketOpen } from '@/api/steadySocket';

import { readFrame } from './records';

const PING = 240_000;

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

  useEffect(() => {
    if (!onView) return;
    const connection = keepSocketOpen(address, {
      query: { offerId, type: userType },
      pingEvery: PING,
      onOpen: () => onGap(),
      onFrame: (frame) => onFrame(frame),
    });
    socket.current = connection;
    return () => {
      connection.close();
      socket.current = undefined;
    };
  }, [onView, address, offerId, userType]);

  return (message: ChatMessage) => {
    const frame: OutgoingChatFrame = { action: 'sendMessage', message, to: userType, offerId, userType };
    const text = JSON.stringify(frame);
    if (socket.current) return socket.current.send(text);
    // The user has left while the server took the message, but the other side may still be looking.
    const late = keepSocketOpen(address, {
      query: { offerId, type: userType },
      pingEvery: PING,
      onOpen: () => {
        late.send(text);
        late.close();
      },
      onFrame: () => {},
    });
  };
}
