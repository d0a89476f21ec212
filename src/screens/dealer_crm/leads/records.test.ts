import { lead } from './records';

test("a lead's car may leave out its id", () => {
  const lists = { notes: [], callList: [], whatsappList: [] };
  expect(lead({ carId: 'c1', car: { vin: 'TS08' }, ...lists })?.car).toEqual({ carId: 'c1', vin: 'TS08' });
});
