/*
 * Answers the app's general questions about versions, settings and plans, and keeps the user's
 * notifications. Notifications belong to an email address, so each of their routes picks out those
 * of the signed-in user before it shows or marks them.
 */
import config from '../../app.config';
import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { page } from '../http/rules';

export const commonFamily = family('Error', (anyone, signedIn) => {
  anyone.get('common/app-version', () => ({
    ios: config.version,
    android: config.version,
    updateRequired: false,
  }));

  // Texts, not flags: the app compares them with "true".
  anyone.get('common/config', () => ({ aadharRequied: 'false', rcRequied: 'false' }));

  anyone.get('subscriptions/combined', ({ world }) => ({ data: world.plans }));

  anyone.get('subscriptions', ({ world, query }) => {
    const kind = query.text('subType');
    // These come from a list of their own and not from the plans, so they are answered before the
    // filter.
    if (kind === 'ipl') return { data: { list: world.referralTiers } };
    // The filter makes a new list, so reversing it below leaves the order of the world's plans
    // alone.
    const list = world.plans.filter((plan) => plan.subType === kind);
    // Cheapest first: sellers of cars are offered what stands after the plan they have.
    return { data: { list: kind === 'car' ? list.filter(({ visible }) => visible).reverse() : list } };
  });

  signedIn.get('notifications', ({ world, user, query }) => {
    // Both counts below are taken from this whole list, so they stay the same from page to page.
    const own = world.notifications.filter((entry) => entry.email === user.email);
    return {
      list: page(own, query, 10).map(({ email: _email, ...source }) => ({ _id: source.id, _source: source })),
      totalCounts: own.length,
      unreadCounts: own.filter((entry) => !entry.read).length,
    };
  });

  signedIn.patch('notifications/mark', ({ world, user, body }) => {
    // The email has to match too: the id of somebody else's notification gives the same 404 as an
    // unknown one.
    const entry = world.notifications.find(({ id, email }) => id === body.text('id') && email === user.email);
    (entry ?? refuse(404, 'Notification not found')).read = true;
  });

  signedIn.post('notifications/mark', ({ world, user }) => {
    for (const entry of world.notifications) if (entry.email === user.email) entry.read = true;
  });
});
