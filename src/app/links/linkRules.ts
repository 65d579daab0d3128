import { convertQueryStringToObject } from '@/core/navigation/queryString';
import { processRouteAndParams } from '@/core/navigation/routeAndParams';
import { ROUTES } from '@/core/navigation/routes';
import { AUTH_REQUIRED_ROUTES } from '@/core/navigation/screenTable';

const SECRET_PARAMETER = /^([\w-]*(token|jwt)|code|user)=/i;
const GIFT_TOKEN = new RegExp(`^(${ROUTES.ACCEPT_GIFT})/.+`);
const SUPPORT_SESSION = /\/sessionHash=[^/]*/g;

/** The path without the slash that many sites write at the end of it. */
export const withoutEndSlash = (path: string) => path.replace(/^([^?]*[^/?])\/+(?=\?|$)/, '$1');

/** The path without what lets its owner in, for logs and analytics. */
export function withoutSecrets(path: string) {
  const [pathname = '', query = ''] = path.split(/\?(.*)/s);
  const kept = query.split('&').filter((pair) => pair && !SECRET_PARAMETER.test(pair));
  return (
    pathname.replace(GIFT_TOKEN, '$1').replace(SUPPORT_SESSION, '') +
    (kept.length > 0 ? `?${kept.join('&')}` : '')
  );
}

/** What a link says of the campaign that it belongs to, or nothing. */
export function readCampaign(path: string) {
  const query = convertQueryStringToObject(path.slice(path.indexOf('?') + 1));
  const values = ['medium', 'source', 'campaign', 'term', 'content'].map((name) =>
    String(query[`utm_${name}`] ?? ''),
  );
  if (!values.some(Boolean)) return undefined;
  const [campaignGroup, campaignName, trackingCode, trackingTerm, trackingContent] = values;
  return { campaignGroup, campaignName, trackingCode, _kelmdallowby: { trackingTerm, trackingContent } };
}

const firstSegment = (path: string) => processRouteAndParams(path).pathname.split('/')[1];

export const needsSignIn = (path: string) =>
  [...AUTH_REQUIRED_ROUTES].map(firstSegment).includes(firstSegment(path));
