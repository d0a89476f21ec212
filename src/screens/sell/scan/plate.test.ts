import { findPlate } from './plate';

it.each([
  [['MH 12 AB 1234'], 'MH12AB1234'],
  [['IND MH12AB1234'], 'MH12AB1234'],
  [['MH12AB1234\nIND'], 'MH12AB1234'],
  [['MH12AB12345'], 'MH12AB1234'],
  [['KA01A1234'], 'KA01A1234'],
  [['SUZUKI', 'KA01A1234', 'MH12AB1234'], 'KA01A1234'],
  [['DL1CAB1234', 'MH12ABC1234', 'mh12ab1234', 'MH12', 'AB1234'], undefined],
])('finds the vehicle number in %j', (blocks, plate) => {
  expect(findPlate(blocks)).toBe(plate);
});
