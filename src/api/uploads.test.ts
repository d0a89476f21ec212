import { S3_URL } from '@/config';

import { mediaUrl, uploadBatch, uploadFile } from './uploads';

jest.mock('expo-file-system', () => ({
  File: class {
    exists: boolean;
    constructor(address: string) {
      this.exists = !address.includes('gone');
    }
  },
}));

const CONTENT = 'data:image/png;base64,AAEC';
const picked = (name: string) => ({ uri: CONTENT, name, type: 'image/png' });

/** Stands in for the server and its media store; the statuses are those of the uploads, in turn. */
function answer(...statuses: number[]) {
  const requests: { method?: string; url: string; body?: unknown; type: string | null }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, { method, body, headers } = {}) => {
    const url = String(input);
    requests.push({ method, url, body, type: new Headers(headers).get('Content-Type') });
    if (method === 'PUT') return new Response(null, { status: statuses.shift() ?? 200 });
    const { Key } = JSON.parse(String(body)) as { Key: string };
    if (Key.includes('forbidden')) return Response.json({}, { status: 403 });
    return Response.json({ uploadURL: `http://store/${Key}`, Key: Key.replace('moved', 'elsewhere') });
  });
  return requests;
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
afterEach(() => jest.restoreAllMocks());

test('a file goes to the address that the server gives for its key', async () => {
  const requests = answer();
  expect(await uploadFile({ key: 'profile/a b.png', type: 'image/png', uri: CONTENT })).toBe(
    `${S3_URL}profile/a b.png`,
  );
  expect(requests.map(({ method }) => method)).toEqual(['POST', 'PUT']);
  expect(requests[1]).toMatchObject({ url: 'http://store/profile/a b.png', type: 'image/png' });
  expect(requests[1]?.body).toEqual(new Uint8Array([0, 1, 2]));
});

test("a phone's file is read by the system; one that has gone ends the upload at once", async () => {
  const requests = answer();
  await uploadFile({ key: 'a', type: 'video/mp4', uri: 'file:///video.mp4' });
  expect(requests[1]?.body).toEqual({ uri: 'file:///video.mp4' });
  await expect(uploadFile({ key: 'a', type: 'video/mp4', uri: 'file:///gone.mp4' })).rejects.toThrow('gone');
  expect(requests).toHaveLength(2);
});

test('a file is found where the server has put it', async () => {
  answer();
  const file = { key: 'moved/a.png', type: 'image/png', uri: CONTENT };
  expect(await uploadFile(file)).toBe(`${S3_URL}elsewhere/a.png`);
});

test('a file that the media store refuses has not been uploaded', async () => {
  answer(403);
  await expect(uploadFile({ key: 'a', type: 'image/png', uri: CONTENT })).rejects.toThrow();
});

test('a batch leaves out refused files and keeps the order of the others', async () => {
  answer(200, 403, 200);
  const files = ['1.png', '2.png', '3.png'].map(picked);
  expect(await uploadBatch(files, (name) => `cars/${name}`)).toEqual([
    `${S3_URL}cars/1.png`,
    `${S3_URL}cars/3.png`,
  ]);
});

test('a batch ends when the server gives no address', async () => {
  const requests = answer();
  const files = ['1.png', 'forbidden.png', '3.png'].map(picked);
  await expect(uploadBatch(files, (name) => name)).rejects.toThrow();
  expect(requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

test('an upload fails once no bytes have moved for 30 seconds, however long it takes', async () => {
  answer();
  const sent = jest.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation();
  jest.useFakeTimers();
  const failed = jest.fn();
  uploadFile({ key: 'a', type: 'image/png', uri: CONTENT }).catch(failed);

  await jest.advanceTimersByTimeAsync(20_000);
  const { upload } = sent.mock.contexts[0] as XMLHttpRequest;
  (upload.onprogress as () => void)();
  await jest.advanceTimersByTimeAsync(29_999);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(failed).toHaveBeenCalled();
  jest.useRealTimers();
});

test('a stored reference is an address or a bare key', () => {
  expect(mediaUrl('carimages/A/1x.jpg')).toBe(`${S3_URL}carimages/A/1x.jpg`);
  expect(mediaUrl('https://elsewhere/1.jpg')).toBe('https://elsewhere/1.jpg');
});
