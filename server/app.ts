import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { carFamily, vehicleNumberFamily } from './families/car';
import { carsFamily } from './families/cars';
import { commonFamily } from './families/common';
import { eventsFamily } from './families/events';
import { userFamily } from './families/user';
import { wishlistFamily } from './families/wishlist';
import { mediaStore, uploadFamily } from './media';
import type { World } from './world';

/** What answers under /api/; a new family of calls is a file and a line here. */
const families = [
  userFamily,
  commonFamily,
  uploadFamily,
  carFamily,
  vehicleNumberFamily,
  carsFamily,
  eventsFamily,
  wishlistFamily,
];

export function createApp(world: World): Hono {
  const app = new Hono();
  app.use(cors());
  for (const part of [...families, mediaStore]) part(app, world);
  return app;
}
