import { createServer } from '../../server';
import { ADDRESS, callerOf } from '../../server/testing';

/** The app's requests reach this server in process; while the network is `down`, they fail. */
export function useLocalServer() {
  const server = createServer({ delay: 0 });
  const { control } = callerOf(server);
  /** The bodies stand beside their requests. */
  const network = {
    down: false,
    requests: [] as string[],
    bodies: [] as unknown[],
    /** This call reaches the server twice, as from a browser whose connection breaks. */
    repeated: '',
  };

  beforeEach(() => {
    server.reset();
    network.down = false;
    network.requests = [];
    network.bodies = [];
    network.repeated = '';
    global.fetch = async (address, init) => {
      const url = String(address);
      const call = `${init?.method ?? 'GET'} ${url.replace(`${ADDRESS}/api/`, '')}`;
      network.requests.push(call);
      network.bodies.push(init?.body);
      if (network.down) throw new TypeError('Network request failed');
      if (network.repeated && call.startsWith(network.repeated)) await server.fetch(new Request(url, init));
      return server.fetch(new Request(url, init));
    };
    // Failures are logged; the tests look at what the user sees of them.
    jest.spyOn(console, 'warn').mockImplementation(() => {});
  });

  /** Answers the next such calls in place of the server; with `after`, once it has carried them out. */
  const answer = (call: string, status: number, body: unknown, times = 1, after = false) =>
    control('answer', { call, status, body, times, after });

  return { server, network, answer, control };
}
