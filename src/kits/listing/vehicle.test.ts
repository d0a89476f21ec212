import { choose, numberRules } from './vehicle';

const STATE = 'Invalid Vehicle Number';
const FORM = 'Invalid Vehicle number';

it.each([
  ['MH12AB1234', '', ''],
  ['DL1C1234', '', ''],
  ['mh12ab1234', '', ''],
  ['MH1234', FORM, FORM],
  ['DLDL1C1234', FORM, FORM],
  ['', FORM, FORM],
  // What the camera has read is looked up whatever its state, and so is the number of a chassis.
  ['CG04AB1234', STATE, ''],
  ['1HGCM82633A004352', FORM, ''],
  ['1HGCM82633AOO4352', FORM, FORM],
])('takes %j while it is typed, and when it is sent', (number, whileTyping, whenSent) => {
  expect([numberRules.typed(number), numberRules.sent(numberRules.keeps(number))]).toEqual([
    whileTyping,
    whenSent,
  ]);
});

it('drops the choices that a new one makes wrong', () => {
  const chosen = { year: '2019', make: 'Honda', model: 'Cirrus', trim: 'VX' };
  expect(choose(chosen, { year: '2020' })).toEqual({ ...chosen, year: '2020' });
  expect(choose(chosen, { model: 'Jasmin' })).toEqual({ ...chosen, model: 'Jasmin', trim: '' });
  expect(choose(chosen, { make: 'Kia' })).toEqual({ year: '2019', make: 'Kia', model: '', trim: '' });
  expect(choose(chosen, { make: 'Honda' })).toEqual(chosen);
});
