import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { ChatMessage, OfferSide, OutgoingChatFrame } from '@/api/records';
import { chatFrame } from '@/api/records/offers';
import type { Socket } from '@/api/socket';
import { keepSocketOpen, readFrame } from '@/api/steadySocket';

const PING = 240_000;

interface ChatSocketOptions {
  address: string;
  offerId: string;
  userType: OfferSide;
  /** Something was said, or may have been while nothing could be heard. */
  onNews: (message?: ChatMessage) => void;
}

/** Tells the other side of what is said, and hears of it, while the chat is on view: elsewhere, notifications do. */
export function useChatSocket({ address, offerId, userType, ...handlers }: ChatSocketOptions) {
  const socket = useRef<Socket>(undefined);
  const onView = useIsFocused();
  const onNews = useEffectEvent(handlers.onNews);

  const open = (listener: ChatSocketOptions['onNews']) =>
    keepSocketOpen(address, {
      query: { offerId, type: userType },
      pingEvery: PING,
      onOpen: () => listener(),
      onFrame: (frame) => listener(readFrame(frame, chatFrame)?.message),
    });
  const listen = useEffectEvent(() => open((message) => onNews(message)));

  useEffect(() => {
    if (!onView) return;
    const connection = listen();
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
    const late = open(() => {});
    late.send(text);
    late.close();
  };
}
