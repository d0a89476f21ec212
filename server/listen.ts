import { serve, type Http2Bindings, type HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import { WebSocketServer, type WebSocket } from 'ws';

import { isBroken } from './http/broken';
import { LARGEST_MESSAGE } from './http/limits';
import { connect } from './sockets';
import type { World } from './world';

/** Puts the server on a port, 0 for any that is free; resolves once it answers. */
export function listen(world: World, app: Hono, port: number): Promise<{ port: number; close(): void }> {
  // While it's loaded, the drawing engine has Node report on the process, and that would look up the name of everybody
  // who is connected: without a network, for seconds in which nothing is answered.
  Object.assign(process.report, { excludeNetwork: true });
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });
  return new Promise((resolve, reject) => {
    const fetch = async (request: Request, env: HttpBindings | Http2Bindings) => {
      const answer = await app.fetch(wholeRequest(request), env);
      if (isBroken(answer)) env.incoming.socket.destroy();
      return answer;
    };
    const server = serve({ fetch, port, overrideGlobalObjects: false }, (address) =>
      resolve({
        port: address.port,
        close() {
          world.reset();
          server.close();
        },
      }),
    );
    server.on('error', reject);
    server.on('upgrade', (request, socket, head) => {
      // Whoever hangs up ends only the own connection, also while it's being refused.
      socket.on('error', () => socket.destroy());
      let client: WebSocket | undefined;
      const address = `ws://${request.headers.host}${request.url}`;
      const peer = { receive: (text: string) => client?.send(text), close: () => client?.close() };
      const connection = connect(world, address, peer, request.headers.authorization);
      // Refused before it opens: clients reopen at once what closes after it was open.
      if (!connection) return socket.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
      socket.on('close', connection.left);
      sockets.handleUpgrade(request, socket, head, (opened) => {
        client = opened;
        opened.on('message', (data) => connection.send(String(data)));
        // It has closed the connection already.
        opened.on('error', () => undefined);
      });
    });
  });
}

/** Hono goes on with a copy once it has read a body of unknown length, and the adapter's own requests can't be copied. */
function wholeRequest(request: Request) {
  const { url, method, headers, body } = request;
  const whole = { method, headers, body, duplex: 'half' };
  return body ? new Request(url, whole) : request;
}
