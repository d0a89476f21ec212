import { userOf } from './http/family';
import type { World } from './world';

/** The client's end of a socket. */
export interface Peer {
  receive(text: string): void;
  close(): void;
}
/** What a client can do on an open socket. */
export interface Connection {
  send(text: string): void;
  left(): void;
}
export type Frame = { type: string } & Record<string, unknown>;

/** Everybody who listens to the same thing sits in one room. */
export class Sockets {
  private readonly rooms = new Map<string, Set<Peer>>();

  join(room: string, peer: Peer) {
    const peers = this.rooms.get(room) ?? new Set();
    this.rooms.set(room, peers.add(peer));
    return () => peers.delete(peer);
  }

  tell(room: string, frame: unknown, except?: Peer) {
    for (const peer of this.rooms.get(room) ?? []) {
      if (peer !== except) peer.receive(JSON.stringify(frame));
    }
  }

  closeAll() {
    for (const peers of this.rooms.values()) peers.forEach((peer) => peer.close());
    this.rooms.clear();
  }
}

export const userRoom = (email: string) => `user ${email}`;
export const bidsRoom = (carId: string) => `bids ${carId}`;

interface SocketKind {
  /** Whom the address claims to be, to compare with the token. */
  claims?: (query: URLSearchParams) => string | null;
  room: (query: URLSearchParams) => string;
  /** A frame of the client; the keep-alive "ping" never gets here. */
  heard?: (message: Record<string, unknown>, tellOthers: (frame: unknown) => void) => void;
}

const kinds: Record<string, SocketKind> = {
  '/ws/order': {
    claims: (query) => query.get('userId'),
    room: (query) => userRoom(query.get('userId') ?? ''),
  },
  '/ws/bids': {
    room: (query) => bidsRoom(query.get('carId') ?? ''),
    heard: (message, tellOthers) => {
      if (message.type === 'add') tellOthers(message);
    },
  },
};

/** Gives nothing for a connection that is refused. A browser can't send a token, so a missing one is fine. */
export function connect(
  world: World,
  address: string,
  peer: Peer,
  authorization?: string,
): Connection | undefined {
  const { pathname, searchParams } = new URL(address, 'ws://localhost');
  const kind = kinds[pathname];
  if (!kind) return undefined;
  if (authorization) {
    const user = userOf(world, authorization);
    if (!user || (kind.claims && kind.claims(searchParams) !== user.email)) return undefined;
  }

  const room = kind.room(searchParams);
  const left = world.sockets.join(room, peer);
  return {
    left,
    send(text) {
      const message = text === 'ping' ? undefined : readFrame(text);
      if (message) kind.heard?.(message, (frame) => world.sockets.tell(room, frame, peer));
    },
  };
}

function readFrame(text: string): Record<string, unknown> | undefined {
  try {
    const message: unknown = JSON.parse(text);
    return typeof message === 'object' && message !== null ? { ...message } : undefined;
  } catch {
    return undefined;
  }
}
