/*
 * Puts a real server on a free port and sends it raw bytes over TCP, because an HTTP client would
 * refuse to produce such requests. Connections are reset early or after a short wait; afterwards
 * two ordinary calls must still get their proper status.
 */
import { once } from 'node:events';
import { request } from 'node:http';
import { connect, type Socket } from 'node:net';

import { createServer } from './index';

const upgrade = (host: string, more: string[]) =>
  ['GET /ws/order?userId=a HTTP/1.1', `Host: ${host}`, 'Connection: Upgrade', 'Upgrade: websocket', ...more]
    .join('\r\n')
    .concat('\r\n\r\n');
const key = ['Sec-WebSocket-Version: 13', 'Sec-WebSocket-Key: dGhlIHNhbXBsZSBub25jZQ=='];

/** What a network full of phones, half of them with an old token, and a few curious people send. */
const knocks = {
  'a token that has ended': upgrade('a', ['Authorization: Bearer old', ...key]),
  'a socket to nowhere': upgrade('[', key),
  'a socket without its key': upgrade('a', []),
  'a frame that is none': `${upgrade('a', key)}\xff\xff\xff\xff`,
  'a page of nowhere': 'GET / HTTP/1.1\r\nHost: [\r\n\r\n',
  'an odd address': 'GET /media/%E0%A4%A.png?%%% HTTP/1.1\r\nHost: a\r\n\r\n',
  'half an upload': 'PUT /media/a.png?ticket=1 HTTP/1.1\r\nHost: a\r\nContent-Length: 9\r\n\r\nhalf',
  'half a call': 'POST /api/auth/login HTTP/1.1\r\nHost: a\r\nTransfer-Encoding: chunked\r\n\r\n9\r\nhalf',
  'no JSON': 'POST /api/auth/login HTTP/1.1\r\nHost: a\r\nContent-Length: 2\r\n\r\n{]',
  'no HTTP': '\x16\x03\x01\r\n\r\n',
};

async function statusOf(port: number, method: string, path: string, body?: string) {
  const call = request({ port, method, path: `/api/${path}` });
  // Writing before the end, without a length set, makes Node send the body in chunks.
  if (body) call.write(body);
  call.end();
  const [answer] = await once(call, 'response');
  answer.destroy();
  return answer.statusCode;
}

test('a thousand broken connections and malformed requests leave the server answering', async () => {
  const server = await createServer().listen(0);
  const knock = async (text: string, at: number) => {
    // A socket error without a listener would be thrown and end the test run.
    const socket: Socket = connect(server.port, 'localhost').on('error', () => undefined);
    await once(socket, 'connect');
    // In latin1 "\xff" goes out as the one byte 0xFF; UTF-8 would make two of it.
    socket.write(text, 'latin1');
    // Some break at once, others as the answer comes.
    if (at % 2) await Promise.race([once(socket, 'data'), new Promise((resolve) => setTimeout(resolve, 50))]);
    // Sends a reset instead of an orderly close, as a lost connection might.
    socket.resetAndDestroy();
  };
  // Ten rounds of ten kinds, ten times each, make the thousand.
  for (let round = 0; round < 10; round += 1) {
    await Promise.all(
      Object.values(knocks).flatMap((text) => Array.from({ length: 10 }, (_, at) => knock(text, at))),
    );
  }
  // A call without a body, and one that doesn't say how long it is.
  expect(await statusOf(server.port, 'DELETE', 'user')).toBe(401);
  expect(await statusOf(server.port, 'POST', 'cars/search/doc', '{"size":1}')).toBe(200);
  server.close();
});
