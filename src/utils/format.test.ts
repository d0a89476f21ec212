/*
 * Pins the exact results of the text, address and distance helpers, with most cases chosen at a
 * limit or for odd input.
 */
import { getUrlExtension, isValidURL } from './webAddress';
import { haversineDistance } from './distance';
import { capitalize, formatCurrency, formatRupees, generateShortDescription } from './format';

// The unit is chosen before rounding, so 9,999,999 stays in lakhs as 100.00 and 99,999.5 becomes
// 100,000 without a unit. "12abc" is NaN to `Number`, fails both comparisons and reaches
// `parseFloat`, which reads the 12. Negative amounts also fail them and are never put in lakhs.
test.each<[Parameters<typeof formatCurrency>, string]>([
  [[10_000_000], '₹1.00 Crore'],
  [[1e12], '₹100000.00 Crore'],
  [[9_999_999], '₹100.00 Lakh'],
  [[100_000], '₹1.00 Lakh'],
  [['250500'], '₹2.50 Lakh'],
  [[100_000, true, '', false], '1 Lakh'],
  [[100_000, false], '1.00 Lakh'],
  [[99_999.5], '₹100,000'],
  [[1234.5], '₹1,235'],
  [[2.5], '₹3'],
  [[-2.5], '₹-3'],
  [[-250_000], '₹-250,000'],
  [['12abc'], '₹12'],
  [[undefined], '₹NaN'],
  [[''], '₹NaN'],
])('formatCurrency(%j) is %s', (args, text) => {
  expect(formatCurrency(...args)).toBe(text);
});

// "2021 Mahindra Scorpio" has 21 characters and is cut to 18 before the dots; with "XUV300" it has
// exactly 20 and stays whole.
test('titles are cut only when they are longer than 20 characters', () => {
  const title = (model: string) =>
    generateShortDescription({ _source: { year: 2021, make: 'Mahindra', model } }, 18);
  expect(title('Scorpio')).toBe('2021 Mahindra Scor...');
  expect(title('XUV300')).toBe('2021 Mahindra XUV300');
});

// One letter may become two in upper case, as "ß" does.
test.each([
  ['hATCHBACK', 'Hatchback'],
  ['ßa', 'SSa'],
  ['', ''],
])('capitalize(%j) is %j', (text, capitalized) => {
  expect(capitalize(text)).toBe(capitalized);
});

test('stored addresses are told from bare keys', () => {
  expect(['http://a', 'see https://x'].every(isValidURL)).toBe(true);
  expect(['HTTPS://x', 'https:// x', 'carimages/A/1.jpg'].some(isValidURL)).toBe(false);
});

test.each([
  ['photo.JPG?x=1.5', 'JPG'],
  ['a/b/c.png#top', 'png'],
  ['plain', 'plain'],
])('the extension of %s is %s', (address, extension) => {
  expect(getUrlExtension(address)).toBe(extension);
});

test.each([
  [1234567, '₹1,234,567.00'],
  ['999.5', '₹999.50'],
  [0, '₹0.00'],
])('the amount %j to the last paisa is %s', (amount, text) => {
  expect(formatRupees(amount)).toBe(text);
});

// 6371 * π / 180 is about 111.19.
test('one degree of latitude is about 111 km', () => {
  expect(haversineDistance(17, 78, 18, 78)).toBeCloseTo(111.19, 2);
  expect(haversineDistance(17, 78, 17, 78)).toBe(0);
});
