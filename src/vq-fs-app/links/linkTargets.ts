/*
 * Turns the segments of a link into the screen to open. The segments are joined into a key, which
 * is looked up in a fixed table, then tried as a support link or one of the mini-app's own
 * notices. What none of these recognises opens the home screen, so a link always leads somewhere.
 */
import { getStateFromPath } from '@react-navigation/native';
import { CardProduct } from '../api/table/banking/cards';
import {
  defaultNavigationTarget,
  type FsRoute,
  type LinkSegments,
  type NavigationTarget,
  SPLASH,
} from '../navigation/routes';
import { getFsLinkingConfig } from './linkingConfig';

/** This link has no fixed target: it opens the next step of the guest's application. */
export const CREDIT_SIGN_UP_KEY = 'credit-card/sign-up';

/**
 * A map and not a plain object, so a key such as "constructor" finds no inherited property. Keys
 * are matched exactly, including case.
 */
const targets = new Map<string, NavigationTarget>([
  ['', defaultNavigationTarget],
  ['home', defaultNavigationTarget],
  ['kelmpay/send', { route: 'send' }],
  ['kelmpay/request', { route: 'request' }],
  [
    'everyday-account/settings/activate-card',
    {
      route: 'ActivateCard',
      params: { cardProduct: CardProduct.PREPAID, successRouteName: 'cashAccountManagementScreen' },
    },
  ],
  [CREDIT_SIGN_UP_KEY, { route: SPLASH }],
  ['credit-card/home', { route: 'creditAccount' }],
  ['credit-card/payment-education', { route: 'creditAccount', params: { showPaymentEducation: true } }],
  ['credit-card/settings', { route: 'creditAccountSettings' }],
  ['credit-card/statement', { route: 'creditStatements' }],
  ['preferences/agreements', { route: 'documents' }],
]);

/**
 * Missing and empty segments are dropped: "kelmpay" in p1 and "send" in p4 give "kelmpay/send".
 */
export const getLinkKey = ({ p1, p2, p3, p4, p5 }: LinkSegments) =>
  [p1, p2, p3, p4, p5].filter(Boolean).join('/');

/** Reads the segments that are written `name=value`. */
export const extractParamsFromkey = (key: string, names: readonly string[]): Record<string, string> =>
  Object.fromEntries(
    key
      .split('/')
      .filter((segment) => names.some((name) => segment.startsWith(`${name}=`)))
      .map((segment) => segment.split('=', 2)),
  );

export function getNavigationParams(key: string): NavigationTarget | undefined {
  // Support links are matched by their beginning, because their parameters are part of the key.
  if (!key.startsWith('ivr-support')) return targets.get(key);
  return { route: 'SupportAccessRequest', params: extractParamsFromkey(key, ['sessionHash', 'channel']) };
}

function getNoticeTarget(key: string): NavigationTarget | undefined {
  const config = getFsLinkingConfig();
  if (!key.startsWith(`${config.path}/`)) return undefined;
  // The key holds plain text, so each segment is encoded before it is parsed as a path. Without
  // this, the ID in "fs/transactionDetails/p2p/7%?a" would be cut at the question mark; encoded as
  // "7%25%3Fa", it comes back whole.
  const route = getStateFromPath(key.split('/').map(encodeURIComponent).join('/'), config)?.routes[0];
  // The splash screen is no destination after sign-in, so its path counts as no match and falls
  // back to home.
  return route && route.name !== SPLASH ? { route: route.name as FsRoute, params: route.params } : undefined;
}

/** The screen to open once the guest has signed in. */
export const getLinkTarget = (key: string) =>
  getNavigationParams(key) ?? getNoticeTarget(key) ?? defaultNavigationTarget;
