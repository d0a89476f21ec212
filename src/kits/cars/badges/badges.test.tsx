import { render, screen } from '@testing-library/react-native';

import type { SubscriptionPlan } from '@/api/records';
import { Colors } from '@/theme';

import { BadgeInfo } from './BadgeInfo';
import { badgeTop, describeBadge, type Badge } from './badges';
import { DirectOwner, VerifiedSeller } from './SellerChips';

const plans: SubscriptionPlan[] = [
  { type: 'boost', subType: 'dealer', name: 'Not for cars', color: 'black' },
  { type: 'boost', subType: 'car', name: 'Featured', color: 'orange' },
  { type: 'certified', subType: 'car' },
];
const { labelColor, transparent } = Colors;

test.each<[Badge, SubscriptionPlan[], string, string, string | undefined]>([
  ['boost', plans, 'Featured', 'orange', 'Featured'],
  ['boost', [], 'VTL Ease', transparent, undefined],
  ['diamond', [], 'VTL Elite', transparent, undefined],
  ['certified', plans, 'Certified', labelColor, 'certified'],
  ['low mileage', plans, 'Low Mileage', transparent, undefined],
  [{ name: 'Popular' }, plans, 'Popular', transparent, 'Popular'],
])('the badge %j', (badge, known, label, color, topic) => {
  expect(describeBadge(badge, known)).toEqual({ label, color, topic });
});

test.each([
  ['card', false, [0, 35, 70]],
  ['gallery', false, [10, 45, 90]],
  ['inventory', false, [0, 30, 60]],
  ['inventory', true, [35, 65, 130]],
] as const)('places of the chips: %s, under a band: %s', (layout, underBand, places) => {
  expect(places.map((_, index) => badgeTop(layout, index, underBand))).toEqual(places);
});

test('seller chips say who sells', () => {
  const text = (chip: React.ReactElement) => {
    render(chip);
    return screen.queryAllByText(/./).map(({ props }) => props.children);
  };
  expect(text(<DirectOwner type="user" />)).toEqual(['Direct Owner']);
  expect(text(<DirectOwner type="dealer" />)).toEqual(['Partner']);
  expect(text(<DirectOwner type="service" />)).toEqual([]);
  expect(text(<VerifiedSeller type={false} />)).toEqual([]);
});

test.each([
  ['direct', 'Direct Owner'],
  ['certified', 'Certified Cars at Vantrel'],
] as const)('the sheet explains "%s"', (topic, title) => {
  render(<BadgeInfo topic={topic} onClose={() => {}} />);
  screen.getByRole('header', { name: title });
});

test('without a topic the sheet shows its picture alone', () => {
  render(<BadgeInfo topic="" onClose={() => {}} />);
  expect(screen.queryAllByText(/./)).toEqual([]);
});
