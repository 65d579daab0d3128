/*
 * Keeps the records that are posted to each collector in the world, and gives them back as JSON or
 * on one page for reading. Both ways of reading use the same lists, so the page shows what has
 * arrived up to that moment.
 */
import { disturbed } from '../servers/disturbed.ts';
import { BadRequest, json, parseJson, type Route } from '../servers/httpServer.ts';
import { COLLECTORS, type CollectorName } from '../world/collected.ts';
import type { World } from '../world/world.ts';
import { html, page } from './pages/page.ts';

const SHOWN_AT_MOST = 100;

const collectorRoute = (name: CollectorName, world: World): Route => ({
  path: `/collect/${name}`,
  handle: disturbed(world, 'collectors', async (request) => {
    if (request.method !== 'POST') {
      // Browsers add an `Origin` header when a page of another origin fetches this, while opening
      // the link from the events page sends none.
      if (request.headers.has('origin')) throw new BadRequest('No other page may read the records.', 403);
      return json(world.collected.from(name));
    }
    const records = parseJson(await request.text());
    world.collected.add(name, Array.isArray(records) ? records : [records]);
    return new Response(null, { status: 204 });
  }),
});

const section = (name: CollectorName, { collected }: World) => {
  // Records are stored oldest first. Of 250, this takes 151 to 250 and shows 250 at the top, while
  // the heading still counts them all.
  const newestFirst = collected.from(name).slice(-SHOWN_AT_MOST).reverse();
  return html`
    <h2 id="${name}">${name} <small>(<a href="/collect/${name}">all ${collected.from(name).length}</a>)</small></h2>
    ${newestFirst.map((record) => html`<article><pre>${JSON.stringify(record, null, 1)}</pre></article>`)}
  `;
};

/** Takes what the app reports: POST a record or a list of them, GET them all, oldest first; `/events` to read. */
export const collectorRoutes = (world: World): Route[] => [
  ...COLLECTORS.map((name) => collectorRoute(name, world)),
  {
    path: '/events',
    isPrivate: true,
    handle: () => page({ path: '/events', body: html`${COLLECTORS.map((name) => section(name, world))}` }),
  },
];
