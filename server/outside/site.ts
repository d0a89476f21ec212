/*
 * Serves the website's own pages: the articles, a car's pictures, a maps page and the help chat.
 * Each article becomes a route when `site` runs. Whatever no route has answered goes to the app if
 * its path belongs there, and otherwise ends as not found.
 */
import type { Hono } from 'hono';

import appPaths from '../../src/config/appPaths.json';
import { articles } from '../seeds/articles';
import type { World } from '../world';
import { appAddress, escapeHtml, plainPage, sitePage } from './page';

/**
 * The root is compared as a whole, because every path starts with a slash.
 */
const inTheApp = (path: string) => path === '/' || appPaths.some((start) => path.startsWith(start));

export function site(app: Hono, world: World) {
  for (const { path, title, content } of articles) {
    app.get(`/${path}`, (context) => sitePage(context.req.url, title, content));
  }

  app.get('/image360/:vin', (context) => {
    const vin = context.req.param('vin');
    const car = world.cars.find((entry) => entry.vin === vin);
    const { origin } = new URL(context.req.url);
    const views = ['front', 'side', 'rear', 'interior'].map(
      (view) => `<img src="${origin}/media/cars/${car?.carId}/${view}.png" alt="${view}" style="width:100%">`,
    );
    return sitePage(context.req.url, `All around ${vin}`, car ? views.join('') : '<p>No pictures yet.</p>');
  });

  app.get('/maps/search/', (context) =>
    plainPage('Maps', `<h1>Maps</h1><p>${escapeHtml(context.req.query('query') ?? '')}</p>`),
  );

  app.get('/chat/*', (context) =>
    sitePage(
      context.req.url,
      'How can we help?',
      `<div class="card">Hello! Our team answers here every day from 9 AM to 8 PM.</div>
      <p>Many questions are answered in the <a href="/faq">FAQ</a>.</p>`,
    ),
  );

  // Hono tries handlers in the order of registration, so this has to stay last: GET routes added
  // to the same app after it would not be reached.
  app.get('*', (context) =>
    inTheApp(context.req.path) ? context.redirect(appAddress(context.req.url)) : context.notFound(),
  );
}
