/*
 * Checks the media store in process: asking for an upload address, storing a file under it and
 * reading it back. An upload takes two steps, a signed call that names the key and a PUT to the
 * address it returns, and a refusal may come at either. The tests cover who may write a key, which
 * content types are served, odd file names, parts of videos and the host in addresses. Each starts
 * from a reset world.
 */
import { createServer } from './index';
import { carId } from './seeds/ids';
import { ADDRESS, callerOf } from './testing';

const server = createServer({ delay: 0 });
const { respond, call, signIn } = callerOf(server);

beforeEach(() => server.reset());

test('a picture goes to the address made for it, once, and comes back', async () => {
  const token = await signIn('seller');
  const body = { Key: 'carimages/TS09CD5678/1 front.png', ContentType: 'image/png' };
  const { uploadURL } = await call('POST', 'media/presigned', { token, body });
  const put = (address: string) =>
    server.fetch(
      new Request(address, { method: 'PUT', body: 'bytes', headers: { 'Content-Type': 'image/png' } }),
    );
  // The ticket was made for another key, so it doesn't fit the changed path. This failed try must
  // not use it up: the next one still succeeds.
  expect((await put(uploadURL.replace('front', 'other'))).status).toBe(403);
  expect((await put(uploadURL)).status).toBe(200);
  expect((await put(uploadURL)).status).toBe(403);

  const stored = await server.fetch(new Request(`${ADDRESS}/media/${body.Key}?time=1`));
  expect([await stored.text(), stored.headers.get('content-type')]).toEqual(['bytes', 'image/png']);

  // Keys that climb out of the store, start at a root or are empty are turned away before any
  // address is made.
  for (const Key of ['../secrets', '/carimages/1.png', 'a/../../b.png', '']) {
    expect((await respond('POST', 'media/presigned', { token, body: { Key } })).status).toBe(400);
  }
});

describe('the media store', () => {
  // Gives the status of whichever step ended the upload. The account's name is the file's content,
  // so reading it back tells who wrote last.
  const store = async (account: string, Key: string, type = 'image/png') => {
    const token = await signIn(account);
    const place = await respond('POST', 'media/presigned', { token, body: { Key } });
    if (!place.ok) return place.status;
    const { uploadURL } = await place.json();
    const headers = { 'Content-Type': type };
    return (await server.fetch(new Request(uploadURL, { method: 'PUT', body: account, headers }))).status;
  };
  const read = (key: string) => server.fetch(new Request(`${ADDRESS}/media/${key}`));

  test('a file belongs to whoever stored it first, and the demo’s own to nobody', async () => {
    expect(await store('seller', 'carimages/1.png')).toBe(200);
    expect(await store('buyer', 'carimages/1.png')).toBe(403);
    // The first owner may overwrite the file, and the buyer's try in between has left the owner's
    // content in place.
    expect(await store('seller', 'carimages/1.png')).toBe(200);
    expect(await (await read('carimages/1.png')).text()).toBe('seller');
    expect(await store('buyer', `cars/${carId(1)}/front.png`)).toBe(403);
  });

  test('both sides of a sale sign under the same names, and nobody else does', async () => {
    const { Item } = await call('GET', `car?id=${carId(23)}&fields=vin`);
    const accounts = ['owner', 'buyer', 'agent', 'seller'];
    const answers = [];
    // One after another, as the order matters: the owner stores the file first, and buyer and
    // agent may still write the same key, unlike under the rule for other files. The seller has no
    // part in this sale.
    for (const account of accounts)
      answers.push(await store(account, `docs/${Item.vin}/orderSigns/Sign.png`));
    expect(answers).toEqual([200, 200, 200, 403]);
  });

  // Parameters after the semicolon are dropped. SVG and HTML can carry scripts, so they go out as
  // plain bytes, which a browser doesn't open as a page.
  test.each([
    ['image/png', 'image/png'],
    ['video/webm;codecs=vp9', 'video/webm'],
    ['application/pdf', 'application/pdf'],
    ['image/svg+xml', 'application/octet-stream'],
    ['text/html', 'application/octet-stream'],
  ])('%s goes out as %s: no stored page runs as one of ours', async (sent, served) => {
    await store('seller', 'chat/1', sent);
    expect((await read('chat/1')).headers.get('content-type')).toBe(served);
  });
});

// These characters have a meaning in addresses: left as it is, "#" would cut off "1.png" as a
// fragment and "?" would begin the query. The upload address must come with them encoded.
test.each(['photo #1.png', 'what?.png', '50%.png'])('a file may be called %s', async (name) => {
  const token = await signIn('seller');
  const { uploadURL } = await call('POST', 'media/presigned', { token, body: { Key: `carimages/${name}` } });
  const stored = await server.fetch(new Request(uploadURL, { method: 'PUT', body: name }));
  expect(stored.status).toBe(200);
  // Without the ticket, the upload address is the one for reading.
  const [address = ''] = uploadURL.split('?ticket');
  expect(await (await server.fetch(new Request(address))).text()).toBe(name);
});

// Both ends of a range count, so 0-9 is ten bytes; "-5" means the last five; a start beyond the
// end gets 416 and no content.
test.each([
  ['bytes=0-9', 206, 10],
  ['bytes=-5', 206, 5],
  ['bytes=99999999-', 416, 0],
  ['', 200, undefined],
])('a player gets the part %j of a video', async (Range, status, length) => {
  const { Item } = await call('GET', `car?id=${carId(4)}&fields=videos`);
  const reply = await server.fetch(new Request(Item.videos[0].url, { headers: Range ? { Range } : {} }));
  const { byteLength } = await reply.arrayBuffer();
  // Without a range the length isn't fixed: it's compared with itself here, and the line below
  // asks for more than 1000 bytes instead.
  expect([reply.status, byteLength]).toEqual([status, length ?? byteLength]);
  if (length === undefined) expect(byteLength).toBeGreaterThan(1000);
});

test('pictures have the address by which each client reaches the server', async () => {
  const token = await signIn('seller');
  const thumbnail = `${ADDRESS}/media/carimages/new.png`;
  // Sent with the host of one client and read below through another. The host is taken off when
  // the call is read and the reader's own is put in front when the answer is written.
  await call('PATCH', `car?id=${carId(1)}`, { token, body: { operation: 8, thumbnail } });
  const phone = await server.fetch(
    new Request(`http://192.168.1.20:4001/api/car?id=${carId(1)}&fields=thumbnail`),
  );
  expect((await phone.json()).Item).toEqual({
    thumbnail: 'http://192.168.1.20:4001/media/carimages/new.png',
  });
});
