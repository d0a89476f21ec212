/*
 * Handles accounts from sign-up and sign-in to password changes and deletion. world.sessions leads
 * from a token to a user id, and world.passwords from a user id to what keepPassword returned;
 * signIn adds tokens and endSignIns removes them. A code stands for the phone or email it was sent
 * for, and redeemCode gives that back to the second call. Profile changes pass through
 * updateProfile, which the service listings use as well.
 */
import { randomUUID } from 'node:crypto';

import { redeemCode, sendCode } from '../codes';
import { family } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { findUser, isStaff, requireStaff } from '../http/rules';
import { takesPart } from '../offers/thread';
import { sideOf } from '../orders/parties';
import { isPassword, keepPassword } from '../passwords';
import type { Role, User } from '../records';
import { removeCars } from '../removeCars';
import { publicProfile } from '../views/cars';
import type { World } from '../world';

/**
 * The only fields that updateProfile stores. An unknown name that ownFields lets through is
 * ignored unless it's added here.
 */
const profileFields = [
  'firstName',
  'lastName',
  'address',
  'city',
  'state',
  'zipCode',
  'emailTwo',
  'number',
  'dealerName',
  'image',
] as const;

/**
 * The roles that can be asked for at sign-up; addUser turns any other into 'user'.
 */
const openRoles: Role[] = ['user', 'dealer', 'service'];

export const userFamily = family('Error', (anyone, signedIn) => {
  anyone.post('auth/login', ({ world, body }) => {
    switch (body.text('type')) {
      case 'otp': {
        const phone = phoneNumber(body.text('phone'));
        const userExists = world.users.some((user) => user.number === phone);
        return { otpId: sendCode(world, 'sign-in', phone), userExists };
      }
      case 'mobile': {
        // The phone comes from the redeemed code, not from the request, so a code signs in only
        // the number it was made for.
        const phone = redeemCode(world, 'sign-in', body.text('otpId'), body.text('code'));
        const known = world.users.find((user) => user.number === phone);
        // An unknown number gets an account at once, with an email built from the number and no
        // password stored.
        return signIn(world, known ?? addUser(world, body, `guest${phone}@example.com`, phone));
      }
      default: {
        const name = body.text('email').toLowerCase();
        // Sign-up stores emails in lower case, so only the login id needs lowering for the
        // comparison.
        const user = world.users.find((entry) => [entry.email, entry.loginId.toLowerCase()].includes(name));
        // An unknown name and a wrong password get the same answer, so the reply doesn't tell
        // which of the two it was.
        if (!user || !isPassword(world.passwords.get(user.userId), body.text('password'))) {
          return refuse(400, 'Wrong user ID or password');
        }
        return signIn(world, user);
      }
    }
  });

  anyone.post('auth', ({ world, body }) => {
    const email = body.text('email').toLowerCase();
    const number = phoneNumber(body.text('number'));
    // Email and number must both be free, because sign-in finds accounts by either.
    const taken = world.users.find((user) => user.email === email || user.number === number);
    if (taken) {
      const text = taken.email === email ? 'This email is already in use' : 'This number is already in use';
      refuse(409, text, { Message: text });
    }
    if (!email.includes('@')) refuse(400, 'Invalid email', { Message: 'Invalid email' });
    // Checked before addUser, or a password that is too short would leave an account without one.
    const password = newPassword(body);
    const user = addUser(world, body, email, number);
    world.passwords.set(user.userId, password);
    return signIn(world, user);
  });

  anyone.post('auth/forgot', ({ world, body }) => {
    const user =
      findUser(world, body.text('email').toLowerCase()) ?? refuse(404, 'No account with this email');
    return { Item: sendCode(world, 'reset', user.email) };
  });

  anyone.post('auth/reset', ({ world, body }) => {
    // The password is checked first, so one that is too short is refused before the code is
    // touched.
    const password = newPassword(body);
    const email = redeemCode(world, 'reset', body.text('otp_id'), body.text('code'));
    const user = findUser(world, email) ?? refuse(404, 'No account with this email');
    world.passwords.set(user.userId, password);
    // Every device is signed out, and the reply brings no new token: the user signs in again with
    // the new password.
    endSignIns(world, user);
  });

  signedIn.get('user', ({ user }) => user);

  signedIn.patch('user', ({ world, user, body }) => {
    if (body.text('type') === 'iplPromoCode') {
      // Made once and then kept: ??= leaves an existing code alone, so asking again gives the same
      // one. For user 1001 it is VTL1001 and four characters of a random id, in capitals.
      user.promotionCode ??= `VTL${user.userId}${randomUUID().slice(0, 4).toUpperCase()}`;
      return { promotionCode: user.promotionCode };
    }
    if (body.text('type') === 'upi') user.upiId = body.text('upiId');
    else updateProfile(world, user, ownFields(body));
    return {};
  });

  signedIn.delete('user', ({ world, user }) => {
    // Taken out first, because the filter on the users below has a parameter of the same name,
    // which hides this user.
    const { userId, email } = user;
    // This has to come before the first removal, so that a refusal leaves the account whole.
    if (world.orders.some((order) => order.status === 'Pending' && sideOf(order, user))) {
      refuse(409, 'Finish the handover of your vehicle first');
    }
    // Some records point to the account by user id, others by email, so each filter has to use the
    // right one: bank accounts and lookups go by userId, for example, saved items and
    // notifications by email.
    world.users = world.users.filter((user) => user.userId !== userId);
    removeCars(world, (car) => car.seller_id === userId);
    world.services = world.services.filter((service) => service.ownerId !== email);
    world.saved = world.saved.filter((entry) => entry.email !== email);
    world.offers = world.offers.filter((thread) => thread.buyerId !== email);
    world.serviceOffers = world.serviceOffers.filter((thread) => !takesPart(thread, user));
    world.checkouts = world.checkouts.filter((checkout) => checkout.email !== email);
    world.notifications = world.notifications.filter((entry) => entry.email !== email);
    world.bankAccounts = world.bankAccounts.filter((account) => account.userId !== userId);
    world.insurances = world.insurances.filter((request) => request.userEmail !== email);
    world.limitApplications = world.limitApplications.filter((entry) => entry.userId !== userId);
    world.lookups = world.lookups.filter((lookup) => lookup.userId !== userId);
    world.passwords.delete(userId);
    // Left in place, they would open a later account with the same id.
    endSignIns(world, user);
  });

  signedIn.post('user/pass', ({ world, user, token, body }) => {
    if (!isPassword(world.passwords.get(user.userId), body.text('old_password'))) {
      refuse(400, 'The current password is wrong');
    }
    // newPassword runs before set does, so a password that is too short leaves the old one in
    // force.
    world.passwords.set(user.userId, newPassword(body));
    // The token of this call is kept: the user stays signed in here and is signed out everywhere
    // else.
    endSignIns(world, user, token);
  });

  signedIn.get('users', ({ world, user, query }) => {
    requireStaff(user);
    return world.users.filter((entry) => entry.role === query.text('role')).map(({ email }) => ({ email }));
  });

  signedIn.get('seller', ({ world, user, query }) => {
    const seller = findUser(world, query.text('id'));
    // A seller who exists but is out of reach gives the same 404 as an unknown one, so the reply
    // doesn't reveal the account.
    return {
      Item: seller && mayReach(world, user, seller) ? publicProfile(seller) : refuse(404, 'Seller not found'),
    };
  });
});

/** Names and numbers are for those who could buy from somebody, or who talk already. */
const mayReach = (world: World, user: User, { userId, email }: User) =>
  user.userId === userId ||
  isStaff(user) ||
  world.cars.some((car) => car.visible && car.seller_id === userId) ||
  world.services.some((service) => service.visible && service.ownerId === email) ||
  [...world.offers, ...world.serviceOffers].some(
    ({ buyerId, sellerId }) =>
      [buyerId, sellerId].includes(email) && [buyerId, sellerId].includes(user.email),
  );

/** What only the server decides; a screen that sends it is mistaken, and shall notice. */
const decidedHere = /^(role|userId|email|loginId|wallet|subscri|credit|loan|dealerUser)|verif/i;

/**
 * One forbidden name refuses the whole request before anything is stored. The pattern looks at the
 * beginning of a name, except for 'verif', which counts anywhere: wallet_balance and userVerified
 * are both refused. emailTwo begins like email and needs its exception.
 */
function ownFields(body: Fields) {
  const foreign = body.names().find((name) => name !== 'emailTwo' && decidedHere.test(name));
  return foreign ? refuse(403, `Your profile doesn't decide about ${foreign}`) : body;
}

/** Takes the profile fields only, and those as texts. */
export function updateProfile(world: World, user: User, sent: Fields) {
  const changes: Partial<User> = sent.texts(profileFields);
  const { number } = changes;
  // The user is left out of the comparison, so sending one's own number again is no conflict. The
  // check has to come before the assignment, which changes the stored account directly.
  if (number && world.users.some((other) => other !== user && other.number === number)) {
    refuse(409, 'This number is already in use');
  }
  Object.assign(user, changes, { updatedAt: world.now() });
}

/** All of them but the one with this token. */
const endSignIns = (world: World, { userId }: User, kept?: string) =>
  world.sessions.forEach((owner, token) => {
    // A Map allows deletion while forEach runs over it. Without a kept token, all sessions of this
    // user go.
    if (owner === userId && token !== kept) world.sessions.delete(token);
  });

function signIn(world: World, user: User) {
  // Each sign-in gets its own token and leaves earlier ones valid, so several devices can be
  // signed in at once.
  const token = randomUUID();
  world.sessions.set(token, user.userId);
  return { token };
}

function addUser(world: World, body: Fields, email: string, number: string): User {
  const role = openRoles.find((name) => name === body.text('role')) ?? 'user';
  // One more than the highest id, and at least 1001: ids 1001 and 1007 give 1008. When the account
  // with the highest id is deleted, the next one gets that id again, so deletion has to clear what
  // is stored under it.
  const userId = String(Math.max(1000, ...world.users.map((user) => Number(user.userId))) + 1);
  // The block for other roles comes last in order to override subscribed. A dealer with id 1001
  // gets the login id VTLD1001 and the subscription type dealer_free; other roles get VTL1001.
  const user: User = {
    userId,
    email,
    number,
    role,
    loginId: (role === 'dealer' ? 'VTLD' : 'VTL') + userId,
    userVerified: false,
    aadhaarVerification: false,
    plaidVerification: false,
    subscribed: false,
    wallet_balance: 0,
    loanDocs: false,
    updatedAt: world.now(),
    ...(role !== 'user' && {
      dealerName: body.text('dealerName') || undefined,
      subscribed: true,
      subscriptionType: `${role}_free`,
      subscriptionSubType: role,
    }),
  };
  world.users.push(user);
  return user;
}

/**
 * Takes the ten digits at the end, so a country code in front is dropped and numbers compare equal
 * with or without it. A space within those ten makes the number invalid.
 */
const phoneNumber = (text: string) => text.match(/\d{10}$/)?.[0] ?? refuse(400, 'Invalid phone number');

/**
 * Returns what is to be stored, not the text that was typed. Exactly 8 characters are enough.
 */
function newPassword(body: Fields) {
  const password = body.text('password');
  if (password.length < 8) refuse(400, 'The password needs at least 8 characters');
  return keepPassword(password);
}
