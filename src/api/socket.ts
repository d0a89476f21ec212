import { queryText, type Query } from './request';

interface SocketOptions {
  query: Query;
  /** Phones send them with the connection request; a browser can't. */
  headers?: Record<string, string>;
  /** Milliseconds between the texts that keep the connection alive. */
  pingEvery: number;
  onOpen?: () => void;
  onClose?: () => void;
  onFrame: (text: string) => void;
}

export interface Socket {
  send: (text: string) => void;
  close: () => void;
}

/** React Native's client takes headers in a third argument, which the browser's type doesn't know. */
type ClientSocket = new (
  url: string,
  protocols?: string[],
  options?: { headers?: Record<string, string> },
) => WebSocket;

export function openSocket(address: string, options: SocketOptions): Socket {
  const { query, headers, pingEvery, onOpen, onClose, onFrame } = options;
  const socket = new (WebSocket as ClientSocket)(address + queryText(query), undefined, { headers });
  const send = (text: string) => {
    if (socket.readyState === WebSocket.OPEN) socket.send(text);
  };
  const ping = setInterval(() => send('ping'), pingEvery);
  socket.onopen = () => onOpen?.();
  socket.onmessage = ({ data }) => onFrame(String(data));
  socket.onclose = () => {
    clearInterval(ping);
    onClose?.();
  };
  return {
    send,
    /** Nothing more is told: a connection that has died may take minutes to end. */
    close() {
      clearInterval(ping);
      socket.onopen = socket.onmessage = socket.onclose = null;
      socket.close();
    },
  };
}
