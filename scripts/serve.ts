import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { readFileSync } from 'node:fs';

import { createServer } from '../server';
import { printAddresses } from './addresses';

/** The built browser app on PORT, the local server on the port after it. */
const port = Number(process.env.PORT ?? 4000);

const headers = Object.entries<string>(JSON.parse(readFileSync('dist/headers.json', 'utf8')));

const app = new Hono();
app.use(compress());
app.use(async (context, next) => {
  for (const [name, value] of headers) context.header(name, value);
  await next();
});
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
// Every other address is the app's, but a file that has gone is gone: the page in its place would break the app.
app.get('*', async (context, next) => (/\.\w+$/.test(context.req.path) ? context.notFound() : next()));
app.get('*', serveStatic({ path: 'dist/index.html' }));

function startApp() {
  // With replaced ones the local server, in the same process, would lose the types of its pictures.
  serve({ fetch: app.fetch, port, overrideGlobalObjects: false }, () => printAddresses(port)).on(
    'error',
    failed,
  );
}

function failed({ code, message }: NodeJS.ErrnoException) {
  console.error(
    code === 'EADDRINUSE'
      ? `Ports ${port} and ${port + 1} have to be free; set PORT to use others.`
      : message,
  );
  process.exit(1);
}

createServer()
  .listen(port + 1)
  .then(startApp, failed);
