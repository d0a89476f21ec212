import { rewardsFor } from './rewards';

const tier = (type: string, amount: number) => ({ type, amount });
const rising = [tier('5', 1000), tier('10', 2500)];

test.each([
  [7, rising, { reward: 1000, topReward: 2500, target: '10', progress: 0.7 }],
  [4, rising, { reward: 0, progress: 0.4 }],
  [10, rising, { reward: 2500, progress: 1 }],
  [25, rising, { reward: 2500, progress: 1 }],
  [10, [tier('10', 2500), tier('5', 1000)], { reward: 2500, topReward: 1000, target: '5' }],
  [3, [tier('', 9000), tier('many', 9000)], { reward: 0, progress: 0 }],
  [0, [tier('0', 100)], { reward: 100, progress: 1 }],
  [0, [], { reward: 0, topReward: 4500, target: '10', progress: 0 }],
])('%i cars on the tiers %j give %j', (count, tiers, expected) => {
  expect(rewardsFor(count, tiers)).toMatchObject(expected);
});
