import { act, renderHook } from '@testing-library/react-native';

import { useAction } from './useAction';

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
