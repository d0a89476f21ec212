import * as pictures from '.';

it('finds the file of every picture', () => {
  expect(Object.entries(pictures).filter(([, source]) => !source)).toEqual([]);
});
