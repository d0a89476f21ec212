import { setText } from '@/platform/keyValueStore';

import { readRecentlyViewed, saveToRecentlyViewed } from './recentlyViewed';

const hit = (id: string, price = 1) => ({ _id: id, _source: { price } });
const viewed = async () => (await readRecentlyViewed()).map(({ _id, _source }) => `${_id}${_source.price}`);

beforeEach(() => setText('recentlyViewed', '[]'));

test('the car opened last comes first, each only once and as it is now', async () => {
  await saveToRecentlyViewed(hit('a'));
  await saveToRecentlyViewed(hit('b'));
  await saveToRecentlyViewed(hit('a', 2));
  expect(await viewed()).toEqual(['a2', 'b1']);
});

test('two cars opened quickly are both kept', async () => {
  await Promise.all([saveToRecentlyViewed(hit('a')), saveToRecentlyViewed(hit('b'))]);
  expect(await viewed()).toEqual(['b1', 'a1']);
});

test("other people's e-mail addresses stay off the device", async () => {
  const mark = { id: 'm', date: 1, email: 'somebody@example.com' };
  await saveToRecentlyViewed({ _id: 'a', _source: { wishlist: [mark], cart: [mark] } });
  expect(await readRecentlyViewed()).toEqual([{ _id: 'a', _source: {} }]);
});

test.each(['{"broken', '"text"', '[null]'])(
  'the unreadable list %s counts as empty and is replaced',
  async (text) => {
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    await setText('recentlyViewed', text);
    expect(await viewed()).toEqual([]);
    await saveToRecentlyViewed(hit('a'));
    expect(await viewed()).toEqual(['a1']);
  },
);
