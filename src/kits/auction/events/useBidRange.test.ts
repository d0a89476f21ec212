import { act, renderHook } from '@testing-library/react-native';

import { useBidRange } from './useBidRange';

test('what nobody has typed keeps up with the listing', () => {
  const { result, rerender } = renderHook(
    ({ from, to }: { from: number; to: number }) => useBidRange(from, to),
    { initialProps: { from: 100, to: 200 } },
  );
  act(() => result.current.end.input.onChangeText('350'));
  rerender({ from: 150, to: 300 });
  expect([result.current.start.value, result.current.end.value]).toEqual(['150', '350']);
});
