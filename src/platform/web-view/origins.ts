import type { WebViewProps } from './webViewProps';

/** The address's origin. Undefined for an address with a user name, such as "https://bank.example@evil.example". */
export const originOf = (address: string) =>
  /^(https?:\/\/[a-z\d.-]+(?::\d+)?)(?:[/?#]|$)/i.exec(address)?.[1].toLowerCase();

function fits(origin: string, pattern: string) {
  const [start, end] = pattern.toLowerCase().split('*');
  return end === undefined ? origin === originOf(start) : origin.startsWith(start) && origin.endsWith(end);
}

/** The address of a page that is given as HTML text. */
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
