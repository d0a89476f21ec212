import { act, renderHook } from '@testing-library/react-native';

import { forgetActions, useAction } from './useAction';

test.each([
  ['succeeds', () => Promise.resolve(), 0],
  ['fails', () => Promise.reject(new Error('refused')), 1],
  [
    'throws before it waits for anything',
    () => {
      throw new Error('wrong');
    },
    1,
  ],
])('runs once at a time, and is free again after work that %s', async (_, end, failures) => {
  let finish = () => {};
  const work = jest.fn((id: string) => new Promise<void>((resolve) => (finish = resolve)).then(end));
  const failed = jest.fn();
  const { result } = renderHook(() => useAction(work, failed));

  await act(async () => {
    result.current.run('a');
    result.current.run('b');
  });
  expect(work.mock.calls).toEqual([['a']]);
  expect(result.current).toMatchObject({ busy: true, current: 'a' });

  await act(async () => finish());
  expect(result.current).toMatchObject({ busy: false });
  expect(failed).toHaveBeenCalledTimes(failures);

  await act(async () => result.current.run('c'));
  expect(work).toHaveBeenLastCalledWith('c');
});

test('only those who are still there, and still themselves, are moved on; who has signed out hears no more', async () => {
  const done = jest.fn();
  const failed = jest.fn();
  const answers: ((value: string | Promise<string>) => void)[] = [];
  const work = () => new Promise<string>((resolve) => answers.push(resolve));
  const begin = () => {
    const { result, unmount } = renderHook(() => useAction<void>(work, failed, done));
    act(() => result.current.run());
    return unmount;
  };
  const answer = (text: string | Promise<string>) => act(async () => answers.shift()!(text));

  begin();
  await act(async () => {});
  await answer('there');
  expect(done.mock.calls).toEqual([['there', undefined]]);

  begin();
  await act(async () => {});
  begin();
  await act(async () => {});
  forgetActions();
  await answer('signed out');
  await answer(Promise.reject(new Error('signed out')));
  expect(failed).not.toHaveBeenCalled();

  const leave = begin();
  await act(async () => {});
  leave();
  await answer('gone on');
  expect(done).toHaveBeenCalledTimes(1);
});
