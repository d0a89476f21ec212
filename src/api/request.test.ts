import { serverTime } from '@/utils/clock';

import { ApiError } from './errors';
import type { CarListing } from './records';
import { carListing } from './records/car';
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

test('an answer is no record until a reader has made one of it', async () => {
  global.fetch = async () => Response.json({ carId: 7, views: 'many' });
  // @ts-expect-error -- The compiler refuses it, though all fields are optional.
  const car: Partial<CarListing> = await publicApi.get('car');
  expect(carListing(car)).toEqual({ carId: '7' });
});

test('the server’s clock counts, whatever the device’s says', async () => {
  const at = (hour: number) => Date.UTC(2026, 0, 1, hour);
  let device = at(12);
  jest.spyOn(Date, 'now').mockImplementation(() => device);
  const hourAfterAnswer = async (written: number, away = 0) => {
    global.fetch = async () => {
      device += away;
      return new Response('{}', { headers: { Date: new Date(at(written)).toUTCString() } });
    };
    await publicApi.get('anything');
    return new Date(serverTime()).getUTCHours();
  };
  expect(await hourAfterAnswer(10)).toBe(10);
  // From a cache.
  expect(await hourAfterAnswer(7)).toBe(10);
  // Read three hours after it was written.
  expect(await hourAfterAnswer(10, at(3) - at(0))).toBe(13);
  // Somebody has set the device's clock right.
  device = at(13);
  expect(await hourAfterAnswer(13)).toBe(13);
  jest.restoreAllMocks();
});
