import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { store } from '@/store';
import { signOut } from '@/store/session';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { useLocalSockets } from '@/testing/localSockets';
import { findAndPress, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import * as toasts from '@/utils/toasts';

import { threadId } from '../../../../server/seeds/ids';
import { callerOf } from '../../../../server/testing';
import { ChatBox } from './ChatBox';

const { server, network, answer } = useLocalServer();
const { call, signIn: tokenOf } = callerOf(server);

const sockets = useLocalSockets(server);
afterEach(() => signOut());

async function openChat(account: string, id = threadId(2), reading = 2) {
  await signIn(`${account}@example.com`);
  renderScreen(ChatBox, { id });
  await screen.findByPlaceholderText('Type message here...');
  await waitFor(() => expect(reads()).toBe(reading)); // once more when the connection stands
}

const reads = () => network.requests.filter((request) => request.startsWith('GET offer?')).length;

/** The other side's end of the connection. */
function connectSeller() {
  const receive = jest.fn<void, [string]>();
  const address = `ws://localhost:4001/ws/offer?offerId=${threadId(2)}&type=Seller`;
  return { receive, ...server.connect(address, { receive, close: () => {} }) };
}

/** What the other side's app sends over its connection. */
const hear = (text: string) =>
  act(async () => {
    const message = { type: 'message', text, userType: 'Seller', author: { id: 'seller@example.com' } };
    const seller = connectSeller();
    seller.send?.(JSON.stringify({ action: 'sendMessage', message }));
    seller.left?.();
  });

const changeAsSeller = async (body: object) =>
  call('PATCH', `offer?id=${threadId(2)}`, { token: await tokenOf('seller'), body });

test('a price that was replaced unheard is not agreed to, and the new one shows', async () => {
  await openChat('buyer');
  await changeAsSeller({ type: 'propose', amount: '990000' });

  press('Accept');
  await screen.findByText('This price no longer stands');
  await screen.findByText('Price: ₹990000');
  expect(screen.queryByText('Offer Accepted')).toBeNull();

  fireEvent.press(screen.getAllByRole('button', { name: 'Accept' })[0]!);
  await screen.findByText('Offer Accepted');
});

test('a text stays in its field until the server has taken it', async () => {
  await openChat('buyer');
  const field = screen.getByPlaceholderText('Type message here...');
  fireEvent.changeText(field, 'any scratches?');
  await answer('PATCH offer', 400, { message: 'Not now' });
  press('Send');
  press('Send');
  await screen.findByText('Not now');
  expect(field.props.value).toBe('any scratches?');
  expect(screen.queryByText('any scratches?')).toBeNull();

  await findAndPress('Send');
  await screen.findByText('any scratches?');
  expect(screen.getByPlaceholderText('Type message here...').props.value).toBe('');
  expect(network.requests.filter((request) => request.startsWith('PATCH offer'))).toHaveLength(2);
});

test('what was just sent stays on view, also when the next reading does not know of it', async () => {
  await openChat('buyer');
  const path = `offer?id=${threadId(2)}`;
  const older = await call('GET', path, { token: await tokenOf('buyer') });
  await answer('GET offer', 200, older);
  fireEvent.changeText(screen.getByPlaceholderText('Type message here...'), 'any scratches?');
  press('Send');
  await screen.findByText('any scratches?');
  await waitFor(() => expect(reads()).toBe(3));
  await act(async () => {});
  expect(screen.getAllByText('any scratches?')).toHaveLength(1);

  act(() => void store.dispatch(backInTouch()));
  await waitFor(() => expect(reads()).toBe(4));
  await act(async () => {});
  expect(screen.getAllByText('any scratches?')).toHaveLength(1);
});

test('what the other side says appears once, however often it is told', async () => {
  await openChat('buyer');
  await changeAsSeller({ type: 'add', text: 'hello' });
  await hear('hello');
  await hear('hello');
  await waitFor(() => expect(screen.getAllByText('hello')).toHaveLength(1));
});

test('what a reading has brought already isn’t doubled by the late word of it', async () => {
  await openChat('buyer');
  const said = ['hello', 'are you there?', 'well then'];
  for (const text of said) await changeAsSeller({ type: 'add', text });
  act(() => void store.dispatch(backInTouch()));
  await screen.findByText('well then');

  for (const text of said) await hear(text);
  await waitFor(() => expect(reads()).toBeGreaterThan(3));
  await act(async () => {});
  for (const text of said) expect(screen.getAllByText(text)).toHaveLength(1);
});

test('what the other side says shows at once, though the reading after it fails', async () => {
  await openChat('buyer');
  await changeAsSeller({ type: 'add', text: 'hello' });
  await answer('GET offer', 500, {});
  await hear('hello');
  await waitFor(() => expect(reads()).toBe(3));
  expect(screen.getAllByText('hello')).toHaveLength(1);

  act(() => void store.dispatch(backInTouch()));
  await waitFor(() => expect(reads()).toBe(4));
  await act(async () => {});
  expect(screen.getAllByText('hello')).toHaveLength(1);
});

test('a message that comes while the talk is being read is neither lost nor doubled', async () => {
  await openChat('buyer');
  const plainFetch = global.fetch;
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  let isFirst = true;
  global.fetch = async (...request) => {
    const response = await plainFetch(...request);
    const holds = isFirst && String(request[0]).includes('/offer?');
    if (holds) {
      isFirst = false;
      await held;
    }
    return response;
  };

  act(() => void store.dispatch(backInTouch()));
  await waitFor(() => expect(isFirst).toBe(false));
  await changeAsSeller({ type: 'add', text: 'still there?' });
  await hear('still there?');
  await act(async () => release());
  await waitFor(() => expect(screen.getAllByText('still there?')).toHaveLength(1));
});

async function write(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText('Type message here...'), text);
  await findAndPress('Send');
}

test('of what both say at once, the server knows the order', async () => {
  await openChat('buyer');
  await changeAsSeller({ type: 'add', text: 'earlier' });
  await write('later');
  await screen.findByText('later');
  await hear('earlier');
  const shown = () => screen.getAllByText(/^(earlier|later)$/).map(({ props }) => props.children);
  await waitFor(() => expect(shown()).toEqual(['later', 'earlier'])); // the newest is drawn first
});

test('what is sent while the user leaves reaches the other side', async () => {
  const { receive } = connectSeller();
  await openChat('buyer');
  const { fetch } = global;
  global.fetch = async (...request) => {
    if (request[1]?.method === 'PATCH') screen.unmount();
    return fetch(...request);
  };
  await write('on my way');
  await waitFor(() => expect(receive).toHaveBeenCalledWith(expect.stringContaining('on my way')));
});

test('what is sent before the connection stands reaches the other side, also once the user has left', async () => {
  const { receive } = connectSeller();
  const release = sockets.hold();
  await openChat('buyer', threadId(2), 1);
  await write('on my way');
  await screen.findByText('on my way');
  screen.unmount();
  release();
  await waitFor(() => expect(receive).toHaveBeenCalledWith(expect.stringContaining('on my way')));
});

test('a text whose answer got lost has been sent, once, and the other side hears of it', async () => {
  const { receive } = connectSeller();
  await openChat('buyer');
  await answer('PATCH offer', 504, {}, 1, true);
  await write('any scratches?');
  await waitFor(() => expect(receive).toHaveBeenCalledWith(expect.stringContaining('any scratches?')));
  await waitFor(() => expect(screen.getByPlaceholderText('Type message here...').props.value).toBe(''));
  expect(await screen.findAllByText('any scratches?')).toHaveLength(1);
  expect(screen.queryByText('Something went wrong')).toBeNull();

  // Asked once more on purpose.
  await write('any scratches?');
  await waitFor(() => expect(screen.getAllByText('any scratches?')).toHaveLength(2));
});

test('a text that a browser has sent twice by itself is told of, one that was wanted twice isn’t', async () => {
  const complaint = jest.spyOn(toasts, 'errorToast');
  await openChat('buyer');
  for (const times of [1, 2]) {
    await write('any scratches?');
    await waitFor(() => expect(screen.getAllByText('any scratches?')).toHaveLength(times));
  }
  await waitFor(() => expect(reads()).toBe(4));
  // On another device of the same user.
  await call('PATCH', `offer?id=${threadId(2)}`, {
    token: await tokenOf('buyer'),
    body: { type: 'add', text: 'Ok' },
  });
  await write('Ok');
  await waitFor(() => expect(screen.getAllByText('Ok')).toHaveLength(2));

  network.repeated = 'PATCH offer';
  expect(complaint).not.toHaveBeenCalled();
  await write('hello');
  await waitFor(() => expect(complaint.mock.calls).toEqual([['Your message has arrived twice']]));
});

test('who tries again without knowing that it went through doesn’t say it twice', async () => {
  await openChat('buyer');
  await answer('PATCH offer', 504, {}, 1, true);
  await answer('GET offer', 500, {});
  await write('any scratches?');
  await screen.findByText('Something went wrong');
  await findAndPress('Send');
  await waitFor(() => expect(screen.getByPlaceholderText('Type message here...').props.value).toBe(''));
  expect(await screen.findAllByText('any scratches?')).toHaveLength(1);
  expect(network.requests.filter((request) => request.startsWith('PATCH offer'))).toHaveLength(1);
});

test('a talk about a sold car asks its seller for no plan, and offers nothing more to agree on', async () => {
  await openChat('seller', threadId(5));
  for (const name of ['Request Test Drive', 'Make Offer']) {
    await waitFor(() => expect(screen.getByRole('button', { name })).toBeDisabled());
  }
});

test.each([
  [threadId(4), 'You have purchased this vehicle successfully.'],
  [threadId(5), /^This vehicle has been purchased by another buyer/],
])('only its buyer has purchased a sold car: %s', async (id, text) => {
  const sold = { user: 'seller@example.com', date: 1, type: 'sold' };
  const { Item } = await call('GET', `offer?id=${id}`, { token: await tokenOf('buyer') });
  const status = id === threadId(4) ? 4 : Item.status;
  await answer('GET offer', 200, { Item: { ...Item, status, list: [sold] } }, 2);
  await openChat('buyer', id);
  await screen.findByText(text);
});
