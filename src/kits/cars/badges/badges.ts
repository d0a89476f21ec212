import type { SubscriptionPlan } from '@/api/records';
import { Colors } from '@/theme';

/** The type of a plan that the car holds, "certified", or on older records the badge itself. */
export type Badge = string | { name?: string };

/** What the badge sheet can explain. */
export type BadgeTopic = 'partner' | 'direct' | 'verified' | 'certified' | 'Popular' | 'Featured';

const namesWithoutPlan: Partial<Record<string, string>> = { boost: 'VTL Ease', diamond: 'VTL Elite' };
const topics: Partial<Record<string, BadgeTopic>> = {
  Popular: 'Popular',
  Featured: 'Featured',
  certified: 'certified',
  Certified: 'certified',
};

const planOf = (badge: Badge, plans: SubscriptionPlan[]) =>
  plans.find(({ subType, type }) => subType === 'car' && type === badge);

/** What a badge's chip says, on which colour, and what the sheet tells about it. */
export function describeBadge(badge: Badge, plans: SubscriptionPlan[]) {
  const plan = planOf(badge, plans);
  const ownName = typeof badge === 'string' ? (namesWithoutPlan[badge] ?? badge) : (badge.name ?? '');
  const name = plan?.name || ownName;
  return {
    label: name.replace(/(^|\s)\S/g, (start) => start.toUpperCase()),
    color: plan?.color || (badge === 'certified' ? Colors.labelColor : Colors.transparent),
    topic: topics[name],
  };
}

export type BadgeLayout = 'card' | 'inventory' | 'gallery';

/** How far a chip stands below the picture's upper edge. An inventory card may have a "Live" or "Sold" band there. */
export function badgeTop(layout: BadgeLayout, index: number, underBand = false) {
  if (layout === 'card') return 35 * index;
  if (layout === 'gallery') return index === 0 ? 10 : 45 * index;
  if (underBand) return index === 0 ? 35 : 65 * index;
  return 30 * index;
}
