import { findVin } from './vin';

it.each([
  ['VIN(1HGCM82633A004352)', '1HGCM82633A004352'],
  ['VIN:1JGBH41JXMN109188\nMADE IN INDIA', '1JGBH41JXMN109188'],
  ['first 1HGCM82633A0043521 then 1JGBH41JXMN109188', '1HGCM82633A0043521'],
  ['VIN1JGBH41JXMN109188', undefined],
  ['1HGCM82633A00435211', undefined],
  ['1HGCM82633A00435_', undefined],
  ['1HGCM82633AOO4352', undefined],
  ['1hgcm82633a004352', undefined],
])('finds the chassis number in %j', (text, vin) => {
  expect(findVin(text)).toBe(vin);
});
