import { itemFor, leadKind } from './leadKinds';

test.each([
  ['dealer', 'call', 'callLeads'],
  ['dealer', 'follow', 'normalLeads'],
  ['dealer', '', 'normalLeads'],
  ['dealer', undefined, 'normalLeads'],
  ['dealer', 'toString', 'normalLeads'],
  ['user', 'call', 'normalLeads'],
] as const)('%s with a lead of kind "%s" needs %s', (role, name, item) =>
  expect(itemFor(role, leadKind(name))).toBe(item),
);
