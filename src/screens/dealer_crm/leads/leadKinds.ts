import type { LeadType, PlanItem, Role } from '@/api/records';

/** "follow" are those to call again, of every kind. */
export type LeadKind = LeadType | 'follow';

const items: Record<LeadKind, PlanItem> = {
  direct: 'normalLeads',
  follow: 'normalLeads',
  call: 'callLeads',
  scanned: 'scannedLeads',
  whatsapp: 'whatsappLeads',
};

/** Links and notifications may name none, or one that this version doesn't know. */
export const leadKind = (name = ''): LeadKind => (Object.hasOwn(items, name) ? (name as LeadKind) : 'direct');

/** What opens a lead: a dealer's plan tells the kinds apart, that of a car doesn't. */
export const itemFor = (role: Role, kind: LeadKind) => (role === 'dealer' ? items[kind] : 'normalLeads');
