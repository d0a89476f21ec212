import { eventOf, isOnItsWay, paymentReported, paymentStarted, purchases, type Purchase } from './purchases';

const drive = { type: 'test_drive', carId: 'one', scheduled: 1000 };

test.each<[string, Purchase, Purchase, boolean]>([
  ['the same drive', drive, drive, true],
  ['the car at another hour', drive, { ...drive, scheduled: 9000 }, true],
  [
    'the slot at another hour',
    { ...drive, type: 'bid_token' },
    { ...drive, type: 'bid_token', scheduled: 9000 },
    true,
  ],
  ['another car', drive, { ...drive, carId: 'two' }, false],
  [
    'the same plan, said to be a car’s',
    { type: 'boost', carId: 'one' },
    { type: 'boost', carId: 'one', subType: 'car' },
    true,
  ],
  ['another amount', { type: 'dealer_wallet', amount: 5 }, { type: 'dealer_wallet', amount: 9 }, false],
])('money on its way is enough for %s: %j, %j', (_, started, wanted, isEnough) => {
  const event = eventOf(started);
  const state = [paymentStarted(started), paymentReported(event, 'pending')].reduce(purchases, undefined)!;
  expect(isOnItsWay(state, wanted)).toBe(isEnough);
});
