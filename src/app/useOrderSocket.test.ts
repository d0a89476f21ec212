import { AppState } from 'react-native';

import { followOrderEvents } from './useOrderSocket';

/** What the app does with a connection, and the means to open and end it. */
class FakeSocket {
  static OPEN = 1;
  static all: FakeSocket[] = [];
  readyState = 0;
  sent: string[] = [];
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: string }) => void;
  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }
  send = (text: string) => this.sent.push(text);
  close = () => this.end();
  open() {
    this.readyState = FakeSocket.OPEN;
    this.onopen?.();
  }
  end() {
    this.readyState = 3;
    this.onclose?.();
  }
}

const wait = (time: number) => jest.advanceTimersByTimeAsync(time);
const last = () => FakeSocket.all.at(-1)!;

beforeEach(() => {
  jest.useFakeTimers();
  FakeSocket.all = [];
  Object.assign(global, { WebSocket: FakeSocket });
});
afterEach(() => jest.useRealTimers());

test('one connection is kept alive, opened again after a drop, and ended with the user', async () => {
  const stop = followOrderEvents('a+b@example.com');
  await wait(0);
  expect(last().url).toMatch(/\/ws\/order\?userId=a%2Bb@example\.com$/);
  last().open();
  await wait(12_000);
  expect(last().sent).toEqual(['ping', 'ping']);

  last().end();
  await wait(0);
  expect(FakeSocket.all).toHaveLength(2);

  stop();
  await wait(60_000);
  expect(FakeSocket.all).toHaveLength(2);
});

test('while the server is away, attempts come after 2, 4, 8 … and at most 30 seconds', async () => {
  const stop = followOrderEvents('a@example.com');
  await wait(0);
  for (const seconds of [2, 4, 8, 16, 30, 30]) {
    const before = FakeSocket.all.length;
    last().end();
    await wait(seconds * 1000 - 1);
    expect(FakeSocket.all).toHaveLength(before);
    await wait(1);
    expect(FakeSocket.all).toHaveLength(before + 1);
  }
  stop();
});

test('a sign-out while the token is being read opens nothing', async () => {
  followOrderEvents('a@example.com')();
  await wait(100);
  expect(FakeSocket.all).toHaveLength(0);
});

test('after half a minute in the background, a connection that has died unnoticed is replaced', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const stop = followOrderEvents('a@example.com');
  await wait(0);
  last().open();
  last().close = () => {};
  const leaveFor = async (time: number) => {
    listen.mock.lastCall![1]('background');
    await wait(time);
    listen.mock.lastCall![1]('active');
    await wait(0);
  };
  await leaveFor(20_000);
  expect(FakeSocket.all).toHaveLength(1);
  await leaveFor(31_000);
  expect(FakeSocket.all).toHaveLength(2);
  FakeSocket.all[0]!.end();
  await wait(60_000);
  expect(FakeSocket.all).toHaveLength(2);
  stop();
});
