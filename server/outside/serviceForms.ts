/*
 * Serves the web forms for adding and editing a service and takes in what they send. Both pages
 * get their markup from `form`, whose script is steered by a `target`: where to post, which token
 * to send and which address to show afterwards. The posts arrive at `serviceFormsFamily`, where
 * `details` checks and shapes the fields for both routes. Each reply carries an `id` that the
 * script appends to `next`, so the final address names a newly added service.
 */
import type { Hono } from 'hono';
import { randomUUID } from 'node:crypto';

import { family, userOf } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { findUser, mayChange } from '../http/rules';
import type { ServiceListing } from '../records';
import type { World } from '../world';
import { escapeHtml, forScript, sitePage } from './page';

/** The site's own forms for a service's details, which the app shows in a web view. */
export function serviceForms(app: Hono, world: World) {
  app.get('/service/service-edit/:id', (context) => {
    const service = world.services.find(({ id }) => id === context.req.param('id'));
    const token = context.req.query('token') ?? '';
    const user = userOf(world, token);
    // The page's own address holds the token, so its link to the app names the plain one.
    const address = new URL(`/service/edit/${context.req.param('id')}`, context.req.url).href;
    // An unknown service, a token without a user and somebody else's service all end in the same
    // page, which doesn't tell them apart.
    if (!service || !user || service.ownerId !== user.email) {
      return sitePage(address, 'Edit your service', '<p>Please sign in again to edit this service.</p>');
    }
    // The script posts to `/service-forms/` plus `path`. Editing replies with an empty `id`, so
    // the address ends as plain `/services/list`.
    const target = { path: `edit?id=${service.id}`, token, next: '/services/list' };
    return sitePage(address, 'Edit your service', form(world, service, target));
  });

  app.get('/services/mobile-add', (context) => {
    const { id, userId = '' } = context.req.query();
    const category = world.categories.find((entry) => entry.id === id);
    // Without a token the script sends no Authorization header. A new service with the id abc
    // leads to `/services/new/abc`, which the route below answers on a reload.
    const target = { path: `add?userId=${encodeURIComponent(userId)}`, token: '', next: '/services/new/' };
    return sitePage(
      context.req.url,
      'Add your service',
      form(world, { serviceTypes: category ? [category.serviceName] : [] }, target),
    );
  });

  // Where the forms lead; also seen when somebody reloads there.
  for (const path of ['/services/list', '/services/new/:id']) {
    app.get(path, (context) => sitePage(context.req.url, 'Saved', '<p>Go on in the app.</p>'));
  }
}

export const serviceFormsFamily = family(
  'error',
  (anyone, signedIn) => {
    signedIn.post('edit', ({ world, user, query, body }) => {
      const service =
        world.services.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Service not found');
      // The id in the query can name any service, so ownership has to be settled before anything
      // is written.
      mayChange(user, service.ownerId);
      // `details` runs first and throws on bad input, so a refused form changes nothing. Status,
      // visibility and photos stay as they were, but an emptied price replaces the old one with
      // undefined.
      Object.assign(service, details(body));
      return { id: '' };
    });

    // The app names the provider but sends no token, so this makes hidden drafts only.
    anyone.post('add', ({ world, query, body }) => {
      const user = findUser(world, query.text('userId'));
      // An unknown user has no role and is refused here too.
      if (user?.role !== 'service') return refuse(403, 'Only service providers may add services');
      const { email, number, address = '', city = '', state = '', zipCode = '' } = user;
      // Owner, status and visibility are set here, not read from the form. `ownerId` is the email
      // because the edit page compares it with the user's email.
      const service: ServiceListing = {
        ...details(body),
        id: randomUUID(),
        email,
        phoneNumber: number,
        ownerId: email,
        status: 'SERVICE_DETAILS_ADDED',
        visible: false,
        views: 0,
        created_at: world.now(),
        businessLogo: '',
        businessHours: [],
        address,
        city,
        state,
        zipCode,
        location: null,
        locationData: {},
        additionalInfo: '',
        image: '',
        photos: [],
        videos: [],
      };
      // Added at the front, so the newest service leads the list.
      world.services.unshift(service);
      return { id: service.id };
    });
  },
  '/service-forms/',
);

function details(body: Fields) {
  const serviceTypes = body.list('serviceTypes');
  // The browser insists on a name only, through `required`; a form without a ticked service type
  // is caught here.
  if (body.text('name') === '' || serviceTypes.length === 0)
    refuse(400, 'Enter a name and choose a service type');
  // One item a line: "Oil change, 500, filter, labour" becomes the name "Oil change", the price
  // 500 and the description "filter, labour", since commas after the second belong to the
  // description. Lines without a name are dropped, and a price that is no number becomes 0.
  const priceList = body
    .text('priceList')
    .split('\n')
    .map((line) => line.split(','))
    .filter(([name]) => name?.trim())
    .map(([name = '', price, ...description]) => ({
      name: name.trim(),
      price: Number(price) || 0,
      description: description.join(',').trim(),
    }));
  // The first ticked type doubles as the single `serviceType`. One line in the price list is
  // enough for `Multi`. A blank price stays undefined, which differs from an entered 0.
  return {
    name: body.text('name'),
    description: body.text('description'),
    serviceType: serviceTypes[0] ?? '',
    serviceTypes,
    priceType: priceList.length > 0 ? ('Multi' as const) : ('Single' as const),
    price: body.text('price') === '' ? undefined : body.number('price'),
    priceList,
  };
}

function form(
  world: World,
  { name = '', description = '', price = 0, priceList = [], serviceTypes = [] }: Partial<ServiceListing>,
  target: { path: string; token: string; next: string },
) {
  // Boxes exist for the current categories only, so a type of the listing that is no longer among
  // them is gone after the next save.
  const types = world.categories.map(
    ({ serviceName }) => `<label class="choice"><input type="checkbox" name="serviceTypes"
      value="${serviceName}" ${serviceTypes.includes(serviceName) ? 'checked' : ''}> ${serviceName}</label>`,
  );
  // The reverse of the parsing in `details`: a saved list that is sent back unchanged must give
  // the same items.
  const lines = priceList.map((item) => [item.name, item.price, item.description].join(', '));
  return `
    <form>
      <label>Name<input name="name" required value="${escapeHtml(name)}"></label>
      <fieldset><legend>Service types</legend>${types.join('')}</fieldset>
      <label>Description<textarea name="description" rows="4">${escapeHtml(description)}</textarea></label>
      <label>Price in rupees<input name="price" inputmode="numeric" value="${price || ''}"></label>
      <label>Or a price list: name, price, what it includes
        <textarea name="priceList" rows="4">${escapeHtml(lines.join('\n'))}</textarea></label>
      <p role="alert"></p>
      <button class="primary">Save</button>
    </form>
    <script>
      const target = ${forScript(target)};
      const form = document.querySelector('form');
      form.onsubmit = async (event) => {
        event.preventDefault();
        const { submitter } = event;
        submitter.disabled = true;
        const data = new FormData(form);
        const body = { ...Object.fromEntries(data), serviceTypes: data.getAll('serviceTypes') };
        const headers = target.token ? { Authorization: 'Bearer ' + target.token } : {};
        const answer = await fetch('/service-forms/' + target.path,
          { method: 'POST', headers, body: JSON.stringify(body) }).catch(() => undefined);
        const reply = await answer?.json();
        if (!answer?.ok) {
          document.querySelector('[role=alert]').textContent = reply?.error ?? 'Something went wrong';
          submitter.disabled = false;
          return;
        }
        // A web view listens to the history by itself. A browser's frame shares one with the app around it, where a
        // further entry would cost a press of Back, and has to tell.
        const inFrame = window.parent !== window;
        history[inFrame ? 'replaceState' : 'pushState'](null, '', target.next + reply.id);
        form.replaceWith('Saved. Go on in the app.');
        if (inFrame) window.parent.postMessage(location.href, '*');
      };
    </script>`;
}
