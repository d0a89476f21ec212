import { createApp } from './app';
import { isBroken } from './http/broken';
import type { Dialect } from './http/dialect';
import { listen } from './listen';
import { connect, type Peer } from './sockets';
import { createWorld } from './world';

/** Tests that start servers hand their environment on to them. */
const startsWith: Dialect = process.env.DIALECT === 'loose' ? 'loose' : 'usual';

interface Settings {
  /** The clock; tests may hold it still. */
  now?: () => number;
  /** How long the server waits before it takes a step by itself, in milliseconds. */
  delay?: number;
  dialect?: Dialect;
}

/** The operator's backend in memory. Tests call it in process, browsers and phones through a port. */
export function createServer({ now = Date.now, delay = 2000, dialect = startsWith }: Settings = {}) {
  const world = createWorld(now, delay, dialect);
  const app = createApp(world);
  return {
    fetch: async (request: Request): Promise<Response> => {
      const answer = await app.fetch(request);
      if (isBroken(answer)) throw new TypeError('Network request failed');
      return answer;
    },
    connect: (address: string, peer: Peer, authorization?: string) =>
      connect(world, address, peer, authorization),
    /** Every frame that went to a user since the last reset, connected or not. */
    frames: () => world.frames,
    reset: () => world.reset(),
    listen: (port: number) => listen(world, app, port),
  };
}
