import type { ReferralTier } from '@/api/records';

/** Stands in until the tiers are known. */
const UNKNOWN: ReferralTier = { type: '10', amount: 4500 };

/** How far the user has come with so many cars. The last tier is the top one, whatever the order of the others. */
export function rewardsFor(count: number, tiers: ReferralTier[]) {
  const { type: target, amount: topReward } = tiers.at(-1) ?? UNKNOWN;
  const needed = parseInt(target, 10);
  const reached = tiers.filter(({ type }) => parseInt(type, 10) <= count);
  return {
    target,
    topReward,
    reward: Math.max(0, ...reached.map(({ amount }) => amount)),
    /** Of the way to the top, from 0 to 1. */
    progress: count >= needed ? 1 : count / needed || 0,
  };
}
