import type { Role, User } from '../records';
import type { World } from '../world';
import type { SignedCall } from './family';
import type { Fields } from './fields';
import { refuse } from './refusal';

const staff: Role[] = ['sales_field', 'certifier', 'ops_rep'];

export const isStaff = (user?: User) => user !== undefined && staff.includes(user.role);

/** `name` is a user id or an e-mail. */
export const findUser = (world: World, name: string) =>
  world.users.find((user) => user.userId === name || user.email === name);

/** An id or e-mail in a request only says whose data is wanted: one's own, or for staff anybody's. */
export function dataOwner({ world, user }: SignedCall, name: string): User {
  if (name === '' || name === user.userId || name === user.email) return user;
  if (!isStaff(user)) refuse(403, "You may only see your own account's data");
  return findUser(world, name) ?? refuse(404, 'User not found');
}

export function mayChange(user: User, owner: string) {
  if (owner !== user.userId && owner !== user.email && !isStaff(user)) {
    refuse(403, 'Only the owner may change this');
  }
}

export function requireStaff(user: User) {
  if (!isStaff(user)) refuse(403, 'Your account may not do this');
}

export function requireRole(user: User, ...roles: Role[]) {
  if (!roles.includes(user.role)) refuse(403, 'Your account may not do this');
}

export const PAGE_SIZE = 5;

export function page<T>(list: T[], request: Fields, size = PAGE_SIZE): T[] {
  const from = Math.max(0, request.number('from'));
  return list.slice(from, from + (request.number('size') || size));
}

/** The named fields of a record; "locationData.city" keeps only that part of the inner record. */
export function project(record: object, names: string[]): object {
  if (names.length === 0) return record;
  const result: Record<string, unknown> = {};
  for (const name of names) {
    const [first = '', ...rest] = name.split('.');
    const value = (record as Record<string, unknown>)[first];
    if (value === undefined) continue;
    result[first] =
      rest.length > 0 && typeof value === 'object' && value !== null
        ? { ...(result[first] as object), ...project(value, [rest.join('.')]) }
        : value;
  }
  return result;
}
