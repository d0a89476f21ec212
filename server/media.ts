import type { Hono } from 'hono';
import { randomUUID } from 'node:crypto';

import { family } from './http/family';
import { refuse } from './http/refusal';
import { isStaff } from './http/rules';
import { sideOf } from './orders/parties';
import type { Vehicle } from './pictures';
import { partOf } from './ranges';
import { recording } from './recordings';
import type { User } from './records';
import { findCar } from './views/cars';
import type { World } from './world';

export const uploadFamily = family('error', (_anyone, signedIn) => {
  signedIn.post('media/presigned', ({ world, user, body, origin }) => {
    const Key = body.text('Key');
    if (Key === '' || Key.startsWith('/') || Key.split('/').includes('..')) refuse(400, 'Invalid key');
    if (!mayStore(world, user, Key)) refuse(403, 'This file belongs to somebody else');
    const ticket = randomUUID();
    world.uploads.set(ticket, { key: Key, user });
    return {
      uploadURL: `${origin}/media/${Key.split('/').map(encodeURIComponent).join('/')}?ticket=${ticket}`,
      Key,
    };
  });
});

/** What the store comes with: pictures of the site, of the demo's cars and of people's papers. */
const GIVEN = /^(assets|carmakes|bikemakes|cars|leads|services)\/|^documents\/users\/\w+\/\w+\/[^/]+$/;

/** The signatures of a car's sale: both sides keep them in one folder, and so did those of an earlier one. */
const SIGNATURES = /^docs\/(?!services\/)(.+)\/orderSigns\//;

/** A file belongs to whoever stored it first. */
function mayStore(world: World, user: User, key: string) {
  if (GIVEN.test(key)) return false;
  const [, vin] = SIGNATURES.exec(key) ?? [];
  if (vin) return isStaff(user) || sells(world, user, vin);
  const stored = world.media.get(key);
  return !stored || stored.owner === user;
}

/** Clients leave out the signs that no address takes. */
const plain = (vin = '') => vin.replace(/[^\p{L}\p{N}]/gu, '');

const sells = (world: World, user: User, vin: string) =>
  world.orders.some(
    (order) =>
      order.status === 'Pending' &&
      sideOf(order, user) !== undefined &&
      plain(findCar(world, order.carId)?.vin) === plain(vin),
  );

/** What no browser runs as a page of ours, as it would an SVG or HTML. */
const HARMLESS = /^((image|video|audio)\/[\w.*-]+|application\/pdf)$/i;

/** Uploads, and a drawn picture for every other key that names one. */
export function mediaStore(app: Hono, world: World) {
  app.put('/media/*', async (context) => {
    const ticket = context.req.query('ticket') ?? '';
    const { key, user } = world.uploads.get(ticket) ?? {};
    const refusal = () => context.text('This address is not good for an upload', 403);
    if (!user || key !== keyOf(context.req.url)) return refusal();
    world.uploads.delete(ticket);
    const bytes = await context.req.arrayBuffer();
    // Somebody else may have been quicker.
    if (!mayStore(world, user, key)) return refusal();
    const [type = ''] = (context.req.header('content-type') ?? '').split(';');
    world.media.set(key, {
      bytes,
      type: HARMLESS.test(type) ? type : 'application/octet-stream',
      owner: user,
    });
    return context.body(null, 200);
  });

  app.get('/media/*', async (context) => {
    const key = keyOf(context.req.url);
    const range = context.req.header('range');
    const upload = world.media.get(key);
    if (upload) return send(partOf(new Uint8Array(upload.bytes), range), upload.type);
    const video = /^cars\/[^/]+\/(around|inside)\.mp4$/.exec(key)?.[1] as 'around' | 'inside' | undefined;
    if (video) return send(partOf(recording(`${video}.mp4`), range), 'video/mp4');
    if (/^leads\/[^/]+\.mp3$/.test(key)) return send(partOf(recording('voice.mp3'), range), 'audio/mpeg');
    if (!/\.(png|jpe?g|gif|webp)$/i.test(key)) return context.notFound();
    // The drawing engine is loaded with the first picture: most tests never ask for one.
    const { picture } = await import('./pictures');
    const drawn = new Response(await picture(key, vehicleOf(world, key)));
    return send(drawn, 'image/png', { 'Cache-Control': 'max-age=86400' });
  });
}

function keyOf(url: string) {
  const path = new URL(url).pathname.replace('/media/', '');
  try {
    return decodeURIComponent(path);
  } catch {
    // A "%" that nobody encoded stands for itself.
    return path;
  }
}

function send(response: Response, type: string, headers: Record<string, string> = {}) {
  const all = { 'Content-Type': type, 'X-Content-Type-Options': 'nosniff', ...headers };
  for (const [name, value] of Object.entries(all)) response.headers.set(name, value);
  return response;
}

/** Drawings know fewer body types than sellers do. */
const plainBody = (type = '') =>
  ['Sedan', 'SUV', 'Wagon'].find((body) => type.endsWith(body)) ??
  (/^(MUV|Minivan)$/.test(type) ? 'Van' : type);

/** What to show for a car's own picture, cars/<car id>/<view>.png. */
function vehicleOf(world: World, key: string): Vehicle | undefined {
  const [folder, carId = ''] = key.split('/');
  const car = folder === 'cars' ? findCar(world, carId) : undefined;
  return (
    car && {
      vehicleType: car.vehicle_type,
      body: plainBody(car.attributes.type),
      colour: car.attributes.exterior_color ?? '',
      seed: Number(carId.slice(-4)) || 0,
    }
  );
}
