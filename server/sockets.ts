import { writeIn } from './http/dialect';
import { tokenIn, userOf } from './http/family';
import { Fields } from './http/fields';
import { fromJson } from './http/json';
import { isStaff } from './http/rules';
import { otherSide, sideOf, takesPart } from './offers/thread';
import type { Side, User } from './records';
import type { World } from './world';

/** The client's end of a socket. */
export interface Peer {
  receive(text: string): void;
  close(): void;
}
/** What a client can do on an open socket. */
interface Connection {
  send(text: string): void;
  left(): void;
}
export type Frame = { type: string } & Record<string, unknown>;

interface Listener {
  hear(frame: unknown): void;
  close(): void;
}

/** Everybody who listens to the same thing sits in one room. */
export class Sockets {
  private readonly rooms = new Map<string, Set<Listener>>();

  join(room: string, listener: Listener) {
    const listeners = this.rooms.get(room) ?? new Set();
    this.rooms.set(room, listeners.add(listener));
    return () => listeners.delete(listener);
  }

  tell(room: string, frame: unknown, except?: Listener) {
    for (const listener of this.rooms.get(room) ?? []) {
      if (listener !== except) listener.hear(frame);
    }
  }

  hasAnyone(room: string) {
    return (this.rooms.get(room)?.size ?? 0) > 0;
  }

  closeAll() {
    for (const listeners of this.rooms.values()) listeners.forEach((listener) => listener.close());
    this.rooms.clear();
  }
}

export const userRoom = (email: string) => `user ${email}`;
export const bidsRoom = (carId: string) => `bids ${carId}`;
export const chatRoom = (threadId: string, side: Side) => `chat ${threadId} ${side}`;

/** One client on one socket. */
interface Client {
  world: World;
  /** Known on phones only: a browser can't send a token. */
  user?: User;
  query: Fields;
  listener: Listener;
}

interface SocketKind {
  /** Whether the user, once known, may listen to what the address names. */
  admits?: (user: User, client: Client) => boolean;
  room: (query: Fields) => string;
  /** A frame of the client; the keep-alive "ping" never gets here. */
  heard?: (message: Fields, client: Client) => void;
}

const sideIn = (query: Fields): Side => (query.text('type') === 'Buyer' ? 'Buyer' : 'Seller');

/** Carries each side's messages to the other one; what is kept comes through the REST API. */
const chat: SocketKind = {
  admits(user, { world, query }) {
    const thread = [...world.offers, ...world.serviceOffers].find(({ id }) => id === query.text('offerId'));
    return (
      thread !== undefined &&
      (takesPart(thread, user) || isStaff(user)) &&
      sideOf(thread, user) === sideIn(query)
    );
  },
  room: (query) => chatRoom(query.text('offerId'), sideIn(query)),
  heard(frame, { world, user, query }) {
    const author = frame.record('message').record('author').text('id');
    if (frame.text('action') !== 'sendMessage' || (user && user.email !== author)) return;
    const room = chatRoom(query.text('offerId'), otherSide(sideIn(query)));
    world.sockets.tell(room, frame.pick<{ message: object }>('message'));
  },
};

const kinds: Record<string, SocketKind> = {
  '/ws/order': {
    admits: (user, { query }) => query.text('userId') === user.email,
    room: (query) => userRoom(query.text('userId')),
  },
  '/ws/bids': {
    room: (query) => bidsRoom(query.text('carId')),
    heard(message, { world, query, listener }) {
      const carId = query.text('carId');
      if (message.text('type') === 'add')
        world.sockets.tell(bidsRoom(carId), { type: 'add', carId }, listener);
    },
  },
  '/ws/offer': chat,
  '/ws/service-offer': chat,
};

/** Gives nothing for a connection that is refused. A browser can't send a token, so a missing one is fine. */
export function connect(
  world: World,
  address: string,
  peer: Peer,
  authorization?: string,
): Connection | undefined {
  const place = readAddress(address);
  const kind = place && kinds[place.pathname];
  if (!kind) return undefined;

  const origin = `http://${place.host}`;
  const listener = {
    hear: (frame: unknown) => peer.receive(writeIn(world.dialect, frame, origin)),
    close: () => peer.close(),
  };
  const query = new Fields(Object.fromEntries(place.searchParams));
  const client: Client = { world, user: userOf(world, tokenIn(authorization)), query, listener };
  if (authorization && (!client.user || kind.admits?.(client.user, client) === false)) return undefined;

  return {
    left: world.sockets.join(kind.room(query), listener),
    send(text) {
      if (text === 'ping') return;
      try {
        kind.heard?.(new Fields(fromJson(text, origin)), client);
      } catch (error) {
        // Nobody waits for an answer, and what one client sends must not end the server.
        console.warn('A frame that nobody can read:', String(error));
      }
    },
  };
}

function readAddress(address: string): URL | undefined {
  try {
    return new URL(address, 'ws://localhost:4001');
  } catch {
    return undefined;
  }
}
