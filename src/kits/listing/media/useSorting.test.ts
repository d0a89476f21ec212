import { act, renderHook } from '@testing-library/react-native';

import type { MediaItem } from '@/api/records';

import type { Media } from './mediaParts';
import { useSorting } from './useSorting';

type Trio = [MediaItem, MediaItem, MediaItem];

test('deleting leaves the photos that have come since the page was drawn', async () => {
  const [one, two, late] = ['one', 'two', 'late'].map((url) => ({ url, validated: true })) as Trio;
  const drawn: Media = { photos: [one, two], videos: [] };
  const save = jest.fn(async (change: (held: Media) => Partial<Media>) =>
    change({ ...drawn, photos: [one, two, late] }),
  );
  const { result } = renderHook(() => useSorting('photos', drawn, save));
  act(() => result.current.start('delete'));
  act(() => result.current.choose('one'));
  await act(async () => result.current.save());
  expect(await save.mock.results[0]?.value).toEqual({ photos: [two, late] });
});
