import { disturbed } from '../servers/disturbed.ts';
import { json, type Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';
import { defaultFlags } from './defaultFlags.ts';
import { html, page } from './pages/page.ts';

/** Shorter than the time after which the app gives up on an answer. */
const LONGEST_WAIT_MS = 10_000;

const row = ([key, value]: [string, unknown]) => html`
  <div class="row">
    <span>${defaultFlags[key]?.feature ?? key}<br /><small>${key}: ${JSON.stringify(value)}</small></span>
    ${
      typeof value === 'boolean' &&
      html`<form method="post" action="/control/flag">
        <input type="hidden" name="key" value="${key}" />
        <input type="hidden" name="value" value="${String(!value)}" />
        <button class="${value ? '' : 'quiet'}">${value ? 'On' : 'Off'}</button>
      </form>`
    }
  </div>
`;

/**
 * `POST /flags` with the user record (or a plain GET) gives `{ version, flags }`, with `?reasons=true` also which
 * variation each value is. With `?since=<version>` the answer comes as soon as a flag has changed, or after ten
 * seconds: asking again and again is how the app listens.
 */
export const flagRoutes = (world: World): Route[] => [
  {
    path: '/flags/page',
    handle: () => page({ path: '/flags/page', body: html`${Object.entries(world.flags.all()).map(row)}` }),
  },
  {
    path: '/flags',
    handle: disturbed(world, 'flags', async (request) => {
      const { flags } = world;
      const { searchParams } = new URL(request.url);
      const since = searchParams.get('since');
      if (since) await flags.changedSince(Number(since), LONGEST_WAIT_MS);
      const variations = searchParams.get('reasons') === 'true' ? flags.variations() : undefined;
      return json({ version: flags.version, flags: flags.all(), variations });
    }),
  },
];
