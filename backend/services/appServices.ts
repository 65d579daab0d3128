import { json, type Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';

/** The key is the last segment of the link's path. */
const shortLinks = new Map([
  ['offers', { $deeplink_path: 'navigation/offers' }],
  ['push', { $deeplink_path: 'OS/push' }],
  [
    'preferences',
    { $canonical_url: 'https://kelmdallowby.example/communication-preferences?utm_source=mail' },
  ],
]);

function resolveLink(request: Request) {
  const link = new URL(request.url).searchParams.get('url') ?? '';
  const data = shortLinks.get(link.split('/').at(-1) ?? '');
  return data ? json({ data }) : json({ error: 'No such link' }, 404);
}

/** The link service, and the update service, whose updates are nothing but an id. */
export const appServiceRoutes = (world: World): Route[] => [
  { path: '/short-links/v1/url', handle: resolveLink },
  { path: /^\/updates\/(manifest|bundle)$/, handle: () => json({ id: world.books.updates.latestId }) },
];
