import { settings } from '@/core/config/settings';
import { isRecord } from '@/core/utils/general';

const readList = (name: string) => (settings.config[name] as string[] | undefined) ?? [];

/** The origins of the chain's own pages. The app listens to no others, and gives no others the guest's token. */
export const getOwnOrigins = () => readList('campaignOrigins');

/** What else a campaign page may lead to inside the app, such as "https://*.example.com". */
export const getFriendlyOrigins = () => readList('campaignSites');

/** The addresses that open in the phone's browser, though their site may be shown in the app. */
export const getOutsidePages = () => readList('campaignOutsidePages');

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
