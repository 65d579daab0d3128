import type { WebViewProps } from './webViewProps';

/** An address with a user name in it has none: it only poses as the host that it begins with. */
export const originOf = (address: string) =>
  /^(https?:\/\/[a-z\d.-]+(?::\d+)?)(?:[/?#]|$)/i.exec(address)?.[1].toLowerCase();

function fits(origin: string, pattern: string) {
  const [start, end] = pattern.toLowerCase().split('*');
  return end === undefined ? origin === originOf(start) : origin.startsWith(start) && origin.endsWith(end);
}

/** What a page that the app wrote itself is called by the phones, and by a browser. */
const INLINE_ADDRESS = /^(about:(blank|srcdoc)|null)$/;

export function isAllowed(
  address: string,
  { source, allowedOrigins, refusedPages }: Pick<WebViewProps, 'source' | 'allowedOrigins' | 'refusedPages'>,
) {
  if (refusedPages?.includes(address)) return false;
  if (INLINE_ADDRESS.test(address)) return 'html' in source;
  const origin = originOf(address);
  const patterns = allowedOrigins ?? ('uri' in source ? [source.uri.split(/[?#]/)[0]] : []);
  return origin !== undefined && patterns.some((pattern) => fits(origin, pattern));
}
