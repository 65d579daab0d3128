import { settings } from '@/core/config/settings';
import { isRecord } from '@/core/utils/general';

/** The origins of the chain's own pages. The app listens to no others, and gives no others the guest's token. */
export const getOwnOrigins = () => (settings.config.campaignOrigins as string[] | undefined) ?? [];

/** What else a campaign page may lead to inside the app. */
export const originWhitelist = [
  'digital.parent.example',
  'kelmdallowby.example',
  'us.kelmdallowby.example',
  'kelmsfinancial.example',
  ...['shop', 'checkout', 'pay', 'accounts', 'cdn', 'assets'].map((part) => `${part}.hosted-store.example`),
  ...['ads', 'search', 'video', 'video-nocookie', 'video-images', 'apis', 'ad-serving'].map(
    (part) => `${part}.search-company.example`,
  ),
  'cloud-functions.example',
].map((domain) => `https://*.${domain}`);

/** These open in the phone's browser. */
export const outsidePages = [
  'kelmsrewards',
  'accessibility',
  'trademarks',
  'hockey-challenge-rules',
  'reglement-defi-hockey',
].map((path) => `https://www.kelmdallowby.example/${path}`);

export const writeGlobals = (language: string, region: string) =>
  `Object.assign(window, ${JSON.stringify({ isNative: true, language, region })}); true;`;

export const FIX_VIEWPORT = `document.head.append(Object.assign(document.createElement('meta'), {
  name: 'viewport',
  content: 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0',
})); true;`;

/**
 * The script checks the origin itself, because the view may have moved on to another site since the token was asked
 * for.
 */
export function writeTokenAnswer(idToken: string, origin: string) {
  const answer = JSON.stringify({ type: 'AUTH_REFRESH', message: idToken });
  return `if (location.origin === ${JSON.stringify(origin)}) window.postMessage(${JSON.stringify(answer)}, location.origin); true;`;
}

export type PageMessage =
  | { type: 'MPARTICLE_LOG'; name: string; attributes?: Record<string, unknown> }
  | { type: 'AUTH_FAILURE' | 'CLOSE_WINDOW' };

/** Undefined for messages from foreign origins and for unknown ones. */
export function readPageMessage(
  text: string,
  origin: string,
  ownOrigins: readonly string[],
): PageMessage | undefined {
  if (!ownOrigins.includes(origin)) return undefined;
  let message: unknown;
  try {
    message = JSON.parse(text);
  } catch (error) {
    console.warn('Failed to parse message event ', error);
  }
  if (!isRecord(message)) return undefined;
  const { type, evtSource, evtMessage } = message;
  if (type === 'AUTH_FAILURE' || type === 'CLOSE_WINDOW') return { type };
  if (type !== 'MPARTICLE_LOG' || typeof evtSource !== 'string') return undefined;
  return { type, name: evtSource, attributes: isRecord(evtMessage) ? evtMessage : undefined };
}
