import { getConnInfo } from '@hono/node-server/conninfo';
import type { Context, Hono } from 'hono';

import { brokenConnection } from './http/broken';
import { family, type Call } from './http/family';
import { refuse } from './http/refusal';
import { findUser } from './http/rules';
import { endPayment, type Outcome } from './payments/payment';
import { addFurtherCars } from './seeds/furtherCars';
import { findCar, titleOf } from './views/cars';
import { log, notifySeller, sendFrame, type LoggedRequest, type PreparedAnswer, type World } from './world';

/** For testers: what the operator's people, the gateway or a broken network would cause. */
export const controls = family(
  'error',
  (anyone) => {
    anyone.post('pay', ({ world, body }) => {
      const outcome = (['failed', 'pending'] as Outcome[]).find((name) => name === body.text('status'));
      endPayment(world, body.text('id'), outcome ?? 'success');
    });

    anyone.post('approve', approve);

    anyone.post('frame', ({ world, body }) => {
      sendFrame(world, body.text('email'), { type: '', ...body.pick<{ frame: object }>('frame').frame });
    });

    anyone.post('answer', ({ world, body }) => {
      world.prepared.push({
        call: body.text('call'),
        status: body.has('status') ? body.number('status') : 200,
        after: body.flag('after'),
        body: body.pick<{ body: unknown }>('body').body,
        times: body.number('times') || 1,
      });
    });

    anyone.post('cars', ({ world, body }) => {
      const owner = findUser(world, body.text('email')) ?? refuse(404, 'No account with this email');
      addFurtherCars(world, owner, body.number('count'));
    });

    anyone.post('dialect', ({ world, body }) => {
      world.dialect = body.text('name') === 'loose' ? 'loose' : 'usual';
    });

    anyone.post('drop', ({ world }) => world.sockets.closeAll());

    anyone.post('reset', ({ world }) => world.reset());

    anyone.get('log', ({ world }) => world.requests);
  },
  '/_standin/',
);

function approve({ world, body }: Call) {
  const car = findCar(world, body.text('carId'));
  if (car) {
    Object.assign(car, { status: 'CAR_ONLINE', visible: true });
    notifySeller(world, car, 'Your vehicle is live', `${titleOf(car)} passed the review.`, {
      type: 'MyVehicles',
    });
    return;
  }
  const service =
    world.services.find(({ id }) => id === body.text('serviceId')) ?? refuse(404, 'Listing not found');
  Object.assign(service, { status: 'SERVICE_ONLINE', visible: true });
}

/** Stands before all routes: keeps the controls to this machine, writes the log, gives prepared answers. */
export function watchRequests(app: Hono, world: World) {
  app.use(async (context, next) => {
    const { pathname } = new URL(context.req.url);
    if (pathname.startsWith('/_standin/')) {
      const isOpen = isOwnPage(context) && (pathname === '/_standin/pay' || isLocal(context));
      return isOpen ? next() : context.notFound();
    }
    log(world.requests, await logged(context));

    const call = `${context.req.method} ${pathname.replace('/api/', '')}`;
    const answer = world.prepared.find((entry) => entry.call === call && entry.times > 0);
    if (!answer) return next();
    answer.times -= 1;
    if (answer.after) await next();
    // Assigned, not returned: a call that was carried out has its answer already.
    context.res = answer.status === 0 ? brokenConnection() : replyOf(answer);
  });
}

const replyOf = ({ body, status }: PreparedAnswer) =>
  new Response(JSON.stringify(body ?? {}), { status, headers: { 'Content-Type': 'application/json' } });

/** Browsers name the page that sends something; other programs don't. */
function isOwnPage({ req }: Context) {
  const page = req.header('origin');
  return page === undefined || page === new URL(req.url).origin;
}

/**
 * Also by its name: any site can have its own lead to this machine. The payment page needs its control on a phone too, where
 * neither holds; only it knows the payment's id.
 */
function isLocal(context: Context) {
  // In process there is no connection, and that is as local as can be.
  const { address = '' } = context.env?.incoming ? getConnInfo(context).remote : { address: '::1' };
  return (
    ['127.0.0.1', '::1', '::ffff:127.0.0.1'].includes(address) &&
    ['localhost', '127.0.0.1', '[::1]'].includes(new URL(context.req.url).hostname)
  );
}

const SECRET = /pass|otp|token|txn|transaction|^code$|card|cvc|aadh?aar|^pan/i;
/** Of a single value, and of a whole request. */
const LONGEST = 300;
const LONGEST_REQUEST = 10_000;

const withoutSecrets = (name: string, value: unknown) =>
  SECRET.test(name) ? '***' : typeof value === 'string' ? value.slice(0, LONGEST) : value;

async function logged(context: Context): Promise<LoggedRequest> {
  const { pathname, searchParams } = new URL(context.req.url);
  searchParams.forEach((value, name) => searchParams.set(name, String(withoutSecrets(name, value))));
  const query = searchParams.size > 0 ? `?${searchParams}` : '';
  const request = { method: context.req.method, path: (pathname + query).slice(0, LONGEST_REQUEST) };
  if (request.method === 'GET' || pathname.startsWith('/media/')) return request;
  const text = await context.req.text();
  try {
    const body: unknown = JSON.parse(text, withoutSecrets);
    const shown = JSON.stringify(body);
    return { ...request, body: shown.length > LONGEST_REQUEST ? shown.slice(0, LONGEST_REQUEST) : body };
  } catch {
    // Forms of the card service: names with brackets, all of them secret.
    return request;
  }
}
