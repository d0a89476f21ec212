import { serve, type Http2Bindings, type HttpBindings } from '@hono/node-server';
import type { Hono } from 'hono';
import { WebSocketServer, type WebSocket } from 'ws';

import { isBroken } from './http/broken';
import { connect } from './sockets';
import type { World } from './world';

/** Puts the server on a port; resolves once it answers. */
export function listen(world: World, app: Hono, port: number): Promise<{ close(): void }> {
  // While it's loaded, the drawing engine has Node report on the process, and that would look up the name of everybody
  // who is connected: without a network, for seconds in which nothing is answered.
  Object.assign(process.report, { excludeNetwork: true });
  const sockets = new WebSocketServer({ noServer: true });
  return new Promise((resolve, reject) => {
    const fetch = async (request: Request, env: HttpBindings | Http2Bindings) => {
      const answer = await app.fetch(request, env);
      if (isBroken(answer)) env.incoming.socket.destroy();
      return answer;
    };
    const server = serve({ fetch, port, overrideGlobalObjects: false }, () =>
      resolve({
        close() {
          world.reset();
          server.close();
        },
      }),
    );
    server.on('error', reject);
    server.on('upgrade', (request, socket, head) => {
      let client: WebSocket | undefined;
      const address = `ws://${request.headers.host}${request.url}`;
      const peer = { receive: (text: string) => client?.send(text), close: () => client?.close() };
      const connection = connect(world, address, peer, request.headers.authorization);
      // Refused before it opens: clients reopen at once what closes after it was open.
      if (!connection) return socket.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
      sockets.handleUpgrade(request, socket, head, (opened) => {
        client = opened;
        opened.on('message', (data) => connection.send(String(data)));
        opened.on('close', connection.left);
        opened.on('error', connection.left);
      });
    });
  });
}
