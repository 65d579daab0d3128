import { isIP } from 'node:net';

const LOOPBACK = ['localhost', '127.0.0.1', '[::1]'];

/** A page that has pointed a name of its own at this machine sends that name as the host. */
export const isOwnHost = ({ hostname }: URL) => LOOPBACK.includes(hostname) || isIP(hostname) !== 0;

/**
 * Whether a web page may ask. Phones and tools send no origin. The app's web build lies on another port of this
 * machine; what is private is for the server's own pages alone.
 */
export function isOriginAllowed(origin: string | undefined, server: URL, isPrivate = false): boolean {
  if (origin === undefined || origin === server.origin) return true;
  const hostname = URL.parse(origin)?.hostname ?? '';
  return !isPrivate && (LOOPBACK.includes(hostname) || hostname === server.hostname);
}

/**
 * Which web pages may show this server's own in a frame, as the app's web build does: local ones, too. A browser
 * takes no `[::1]` here.
 */
export const frameAncestors = ({ hostname }: URL) =>
  ['localhost', '127.0.0.1', hostname].map((host) => `http://${host}:*`).join(' ');
