import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';

import { createServer } from '../server';
import { printAddresses } from './addresses';

/** The built browser app on PORT, the local server on the port after it. */
const port = Number(process.env.PORT ?? 4000);

const app = new Hono();
app.use(compress());
app.use(
  serveStatic({
    root: 'dist',
    onFound: (path, context) => {
      // File names carry a hash of the contents, the page itself doesn't.
      const cached = path.endsWith('.html') ? 'no-cache' : 'public, max-age=31536000, immutable';
      context.header('Cache-Control', cached);
    },
  }),
);
// A page of an earlier release asks for files that are gone: with the page for an answer it would never ask again.
app.get('/_expo/*', (context) => context.notFound());
app.get('*', serveStatic({ path: 'dist/index.html' }));

serve({ fetch: app.fetch, port }, () => {
  createServer().listen(port + 1);
  printAddresses(port);
});
