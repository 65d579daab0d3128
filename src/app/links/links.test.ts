/*
 * Checks how short links are recognised and resolved, and what of a path reaches logs and campaign
 * data. The two tests of `decodeUrl` set the service's address and replace `fetch` before the
 * call, so no request leaves the machine.
 */
import { settings } from '@/core/config/settings';
import { readCampaign, withoutSecrets } from './linkRules';
import { decodeUrl, isBranchUrl, parseResponse } from './shortLinks';

// The host is everything up to the first `/`, `?` or `#`, in lower case, and has to equal a known
// one. A longer host, or one behind a user name, therefore differs.
it.each([
  ['https://go.kelmdallowby.example/a', true],
  ['https://GO.kelmdallowby.example?a', true],
  ['http://go.kelmdallowby.example/a', false],
  ['https://go.kelmdallowby.example.evil.test/a', false],
  ['https://go.kelmdallowby.example@evil.test/a', false],
  ['https://evil.test/?go.kelmdallowby.example', false],
])('takes %s for a short link: %s', (link, isShort) => {
  expect(isBranchUrl(link)).toBe(isShort);
});

// `navigation` is dropped only before a single segment, so `navigation/menu/item-1` stays whole.
// An empty path falls through to the canonical address, which loses its fragment.
it.each([
  [{ $deeplink_path: 'navigation/offers' }, '/offers'],
  [{ $deeplink_path: 'navigation/menu/item-1' }, 'navigation/menu/item-1'],
  [{ $deeplink_path: 'OS/review' }, 'OS/review'],
  [{ $deeplink_path: '', $canonical_url: 'https://a.example/menu?x=1#top' }, '/menu?x=1'],
  [{}, undefined],
])('reads the link data %j as %s', (data, path) => {
  expect(parseResponse(data)).toBe(path);
});

it('gives nothing for a short link when the service fails', async () => {
  // Without an address, `decodeUrl` would return before any request, and nothing would be logged.
  settings.services = { shortLinks: 'https://links.example' };
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  const error = jest.fn();
  expect(await decodeUrl('key', 'https://go.kelmdallowby.example/a', { error })).toBeUndefined();
  // One error comes from following redirects, which then goes on with the link itself, and one
  // from the call to the service.
  expect(error).toHaveBeenCalledTimes(2);
});

it('takes a short link that names no page for one to the start page', async () => {
  settings.services = { shortLinks: 'https://links.example' };
  // A response's body can be read only once, so each request gets a new one.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"data":{}}'));
  expect(await decodeUrl('key', 'https://go.kelmdallowby.example/a', { error: jest.fn() })).toBe('/');
});

// `code` counts as secret only as the whole name, so `postalcode` stays, whereas any name ending
// in `token` or `jwt` goes.
it.each([
  ['/confirm-jwt?token=abc&user=cm9i&utm_source=mail', '/confirm-jwt?utm_source=mail'],
  ['/accept-gift/abc', '/accept-gift'],
  ['/menu?postalcode=1', '/menu?postalcode=1'],
])('reports %s as %s', (path, shown) => {
  expect(withoutSecrets(path)).toBe(shown);
});

it('notes a campaign only where a link names one', () => {
  expect(readCampaign('/offers')).toBeUndefined();
  // One `utm_` value is enough for a campaign, and the missing ones become empty texts.
  expect(readCampaign('/offers?utm_source=mail')).toEqual({
    campaignGroup: '',
    campaignName: 'mail',
    trackingCode: '',
    _kelmdallowby: { trackingTerm: '', trackingContent: '' },
  });
});
