import { isSold } from '@/utils/isSold';

import { toListing } from './openCar';

test('a car that is back on sale is for sale, whatever its card still says', () => {
  const card = toListing({ _id: 'a', _source: { sold: true } });
  expect(isSold(card)).toBe(true);
  expect(isSold({ ...card, attributes: { sold: false } })).toBe(false);
});
