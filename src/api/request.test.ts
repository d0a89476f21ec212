import { ApiError } from './errors';
import { publicApi } from './request';

const types = ['application/json', 'text/plain; charset=utf-8', 'application/octet-stream', ''];
const bodies: [string, unknown][] = [
  ['{"token":"a"}', { token: 'a' }],
  ['"9a1f-22"', '9a1f-22'],
  ['9a1f-22', '9a1f-22'],
  ['90071992547409931234', '90071992547409931234'],
  ['JVBERi0xLjQK', 'JVBERi0xLjQK'],
  ['OK', 'OK'],
  ['null', {}],
  ['', {}],
  ['[]', []],
  ['<html>Sign in to the hotel’s network</html>', ApiError],
  ['{"Items":[{"id":', ApiError],
];

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

test.each(bodies)('an answer %s is the same under every content type', async (body, meaning) => {
  for (const type of types) {
    global.fetch = async () => new Response(body, { headers: { 'Content-Type': type } });
    const answer = publicApi.get('anything');
    if (meaning === ApiError) await expect(answer).rejects.toThrow(ApiError);
    else await expect(answer).resolves.toEqual(meaning);
  }
});
