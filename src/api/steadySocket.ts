import { AppState } from 'react-native';

import { onNetworkBack } from '@/platform/network';

import { getApiHeaders, getAuthToken } from './authToken';
import type { Reader } from './fields';
import type { Query } from './request';
import { openSocket, type Socket } from './socket';

const LONGEST_WAIT = 30_000;
const LONGEST_ABSENCE = 30_000;

/** What a frame says; nothing for one that nobody can read. */
export function readFrame<Value>(frame: string, read: Reader<Value>) {
  try {
    return read(JSON.parse(frame));
  } catch {
    return undefined;
  }
}

interface SteadySocketOptions {
  query: Query;
  pingEvery: number;
  /** False where anybody may listen: a token that has run out would be refused. */
  bearer?: boolean;
  onFrame: (text: string) => void;
  /** Called for each connection. `again`: after a time in which nothing was heard, and the server repeats nothing. */
  onOpen?: (again: boolean) => void;
  /** The device couldn't even try; told once, until a connection has held. */
  onRefused?: () => void;
}

/**
 * Opens a connection, with the user's token, and opens it again whenever it breaks, until it is closed here. What is sent
 * without a connection waits for the next one, for a while also when it has been closed here.
 */
export function keepSocketOpen(address: string, options: SteadySocketOptions): Socket {
  const { query, pingEvery, bearer = true, onFrame, onOpen, onRefused } = options;
  let ended = false;
  let socket: Socket | undefined;
  let connecting = false;
  let failures = 0;
  let away = false;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let givingUp: ReturnType<typeof setTimeout> | undefined;
  let isOpen = false;
  let unsent: string[] = [];
  const isDone = () => ended && unsent.length === 0;

  /** After a connection that held, at once; after one that never came about or broke right away, ever later. */
  function connectAgain(held: boolean) {
    socket = undefined;
    isOpen = false;
    if (isDone()) return;
    away = true;
    failures = held ? 0 : failures + 1;
    retry = setTimeout(connect, held ? 0 : Math.min(LONGEST_WAIT, 1000 * 2 ** failures));
  }

  async function connect() {
    clearTimeout(retry);
    if (connecting || socket) return;
    connecting = true;
    const token = bearer ? await getAuthToken().catch(() => null) : null;
    connecting = false;
    if (isDone()) return;
    let openedAt = Infinity;
    try {
      socket = openSocket(address, {
        query,
        headers: bearer ? getApiHeaders(token) : undefined,
        pingEvery,
        onOpen: () => {
          openedAt = Date.now();
          isOpen = true;
          unsent.splice(0).forEach((text) => socket?.send(text));
          if (ended) return stop();
          onOpen?.(away);
          away = false;
        },
        onFrame: (frame) => !ended && onFrame(frame),
        onClose: () => connectAgain(Date.now() - openedAt >= 1000),
      });
    } catch {
      if (failures === 0) onRefused?.();
      connectAgain(false);
    }
  }

  /** The old connection may have died without a word. */
  function renew() {
    socket?.close();
    connectAgain(true);
  }

  let leftAt = Infinity;
  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active') return;
    if (Date.now() - leftAt > LONGEST_ABSENCE) renew();
    else connect();
    leftAt = Infinity;
  });
  const stopListening = onNetworkBack(renew);
  connect();

  function stop() {
    ended = true;
    unsent = [];
    clearTimeout(retry);
    clearTimeout(givingUp);
    appState.remove();
    stopListening();
    socket?.close();
  }

  return {
    send(text) {
      if (isOpen) socket?.send(text);
      else unsent.push(text);
    },
    close() {
      ended = true;
      if (isDone()) stop();
      else givingUp = setTimeout(stop, LONGEST_WAIT);
    },
  };
}
