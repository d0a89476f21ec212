import { randomUUID } from 'node:crypto';

import type { Dialect } from './http/dialect';
import type { Car, Notification, Tables } from './records';
import { seed } from './seeds';
import { Sockets, userRoom, type Frame } from './sockets';

export interface LoggedRequest {
  method: string;
  path: string;
  body?: unknown;
}
export interface PreparedAnswer {
  /** Method and path, as in "GET common/config". */
  call: string;
  /** 0 breaks the connection. */
  status: number;
  /** The call is carried out first, and only its answer replaced. */
  after: boolean;
  body: unknown;
  times: number;
}

export interface World extends Tables {
  now(): number;
  dialect: Dialect;
  sockets: Sockets;
  /** The last frames that went to users since the last reset, connected or not. */
  frames: { to: string; frame: Frame }[];
  /** The last requests since the last reset, without secrets. */
  requests: LoggedRequest[];
  /** Answers that the next such calls get instead of the real ones. */
  prepared: PreparedAnswer[];
  /** For what the server does by itself some time later; `share` is a part of the one delay. */
  later(work: () => void, share?: number): void;
  reset(): void;
}

export function createWorld(now: () => number, delay: number, dialect: Dialect): World {
  const waiting = new Set<ReturnType<typeof setTimeout>>();
  const sockets = new Sockets();
  return {
    ...seed(now()),
    now,
    dialect,
    sockets,
    ...nothingYet(),
    later(work, share = 1) {
      const timer = setTimeout(() => {
        waiting.delete(timer);
        try {
          work();
        } catch (error) {
          // Nobody waits for it, and one fault must not end the server.
          console.error(error);
        }
      }, delay * share);
      timer.unref?.();
      waiting.add(timer);
    },
    reset() {
      waiting.forEach(clearTimeout);
      waiting.clear();
      sockets.closeAll();
      Object.assign(this, seed(now()), nothingYet(), { dialect });
    },
  };
}

const nothingYet = () => ({ frames: [], requests: [], prepared: [] });

const LONGEST_LOG = 1000;

/** Keeps the last entries only: the server may run for weeks. */
export function log<T>(entries: T[], entry: T) {
  entries.push(entry);
  if (entries.length > LONGEST_LOG) entries.shift();
}

/** Change the records first: clients fetch them as soon as a frame comes. */
export function sendFrame(world: World, email: string, frame: Frame) {
  log(world.frames, { to: email, frame });
  world.sockets.tell(userRoom(email), frame);
}

export function notify(
  world: World,
  email: string,
  title: string,
  subTitle: string,
  notificationData: Notification['notificationData'],
) {
  const id = randomUUID();
  world.notifications.unshift({
    id,
    email,
    title,
    subTitle,
    date: world.now(),
    read: false,
    notificationData,
  });
}

export function notifySeller(
  world: World,
  car: Car,
  title: string,
  subTitle: string,
  notificationData: Notification['notificationData'],
) {
  const seller = world.users.find(({ userId }) => userId === car.seller_id);
  if (seller) notify(world, seller.email, title, subTitle, notificationData);
}
