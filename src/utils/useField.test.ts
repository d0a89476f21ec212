import { act, renderHook } from '@testing-library/react-native';

import { checkAll, digitsOnly, useField } from './useField';

const usePhone = () =>
  useField({
    accepts: digitsOnly,
    typed: (text) => (text.length === 10 ? '' : 'Phone number is invalid'),
    sent: (text) => (text ? (text.length === 10 ? '' : 'Invalid Phone Number') : 'Phone Number Is Required'),
  });

test('tells its message while typing, another one when sent, and none while it has the focus', () => {
  const { result } = renderHook(usePhone);
  const type = (text: string) => act(() => result.current.input.onChangeText(text));
  const send = () => act(() => void result.current.check());

  send();
  expect(result.current.error).toBe('Phone Number Is Required');
  type('98765');
  expect(result.current.error).toBe('Phone number is invalid');
  type('98765x');
  expect(result.current.value).toBe('98765');
  send();
  expect(result.current.error).toBe('Invalid Phone Number');
  act(() => result.current.input.onFocus());
  expect(result.current.error).toBe('');
  type('9876543210');
  act(() => expect(result.current.check()).toBe(true));
});

test('checks the text as typed and keeps it in its own form', () => {
  const typed = jest.fn(() => '');
  const { result } = renderHook(() => useField({ typed, keeps: (text) => text.toUpperCase() }));
  act(() => result.current.input.onChangeText('mh12'));
  expect(typed).toHaveBeenCalledWith('mh12');
  expect(result.current.value).toBe('MH12');
});

test('all fields of a form tell their messages at once', () => {
  const { result } = renderHook(() => [usePhone(), usePhone()] as const);
  act(() => expect(checkAll(...result.current)).toBe(false));
  expect(result.current.map(({ error }) => error)).toEqual(Array(2).fill('Phone Number Is Required'));
});

test('what nobody has typed follows the record, though the field was checked or had the focus', () => {
  const { result, rerender } = renderHook(
    ({ initial }: { initial: string }) => useField({ initial, follows: true, sent: () => 'Too high' }),
    { initialProps: { initial: '500' } },
  );
  act(() => void result.current.check());
  rerender({ initial: '600' });
  expect(result.current).toMatchObject({ value: '600', error: 'Too high', changed: false });
  act(() => result.current.input.onFocus());
  rerender({ initial: '700' });
  expect(result.current).toMatchObject({ value: '700', changed: false });
  act(() => result.current.input.onChangeText('750'));
  rerender({ initial: '800' });
  expect(result.current).toMatchObject({ value: '750', changed: true });
});
