import { createServer } from '../../server';

const ADDRESS = 'http://localhost:4001';

/** The app's requests reach this server in process; `refuse` lets the next ones fail as if there were no network. */
export function useLocalServer() {
  const server = createServer({ delay: 0 });
  /** The bodies stand beside their requests. */
  const network = { down: false, requests: [] as string[], bodies: [] as unknown[] };

  beforeEach(() => {
    server.reset();
    network.down = false;
    network.requests = [];
    network.bodies = [];
    global.fetch = async (address, init) => {
      const url = String(address);
      network.requests.push(`${init?.method ?? 'GET'} ${url.replace(`${ADDRESS}/api/`, '')}`);
      network.bodies.push(init?.body);
      if (network.down) throw new TypeError('Network request failed');
      return server.fetch(new Request(url, init));
    };
    // Failures are logged; the tests look at what the user sees of them.
    jest.spyOn(console, 'warn').mockImplementation(() => {});
  });

  /** Answers the next such calls in place of the server; with `after`, once it has carried them out. */
  const answer = (call: string, status: number, body: unknown, times = 1, after = false) =>
    server.fetch(
      new Request(`${ADDRESS}/_standin/answer`, {
        method: 'POST',
        body: JSON.stringify({ call, status, body, times, after }),
      }),
    );

  return { server, network, answer };
}
