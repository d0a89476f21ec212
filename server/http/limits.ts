import type { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';

const MEGABYTE = 1024 * 1024;

/** Of what the app sends as JSON, also over sockets. */
export const LARGEST_MESSAGE = MEGABYTE;

/** Everything lies in memory, so nobody may send without an end. */
export function limitBodies(app: Hono) {
  const usual = bodyLimit({ maxSize: LARGEST_MESSAGE });
  // A photo as text.
  const photo = bodyLimit({ maxSize: 20 * MEGABYTE });
  // Inspections are filmed in one go.
  const file = bodyLimit({ maxSize: 500 * MEGABYTE });
  app.use((context, next) => {
    const { path } = context.req;
    const limit = path.startsWith('/media/') ? file : path === '/api/ocr/vin' ? photo : usual;
    return limit(context, next);
  });
}
