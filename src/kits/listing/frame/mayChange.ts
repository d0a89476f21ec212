import type { UserAccount } from '@/api/records';

/**
 * Whether a listing is the user's own; its owner is an id or an e-mail. A link may lead anybody to a wizard, and the roles
 * beside these look after other people's listings.
 */
export const mayChange = ({ userId, email, role }: UserAccount, owner: string | undefined = userId) =>
  owner === userId || owner === email || !['user', 'dealer', 'service'].includes(role);
