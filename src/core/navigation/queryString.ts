import { parseStringifiedJSON } from '../utils/encoding';

type QueryRecord = Record<string, unknown>;

const toText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

/** Records, lists and null are written as JSON; undefined values are left out. */
export function appendObjectToQueryString(path: string, record?: QueryRecord | null) {
  const pairs = Object.entries(record ?? {})
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(toText(value))}`);
  if (pairs.length === 0) return path;
  return `${path}${path.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}

function decode(text: string) {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

const LONG_NUMBER_LENGTH = 16;

function parseStringValue(text: string): unknown {
  // An identifier such as "5e231948" would be another one if it was read as a number and written again.
  const isRewritten = text.length >= LONG_NUMBER_LENGTH || String(Number(text)) !== text;
  if (isRewritten && !Number.isNaN(Number(text))) return text;
  return parseStringifiedJSON<unknown>({ value: text, defaultValue: text });
}

/** A key that occurs again makes a list of its values. */
export function convertQueryStringToObject(query: string): QueryRecord {
  const values = new Map<string, unknown>();
  for (const pair of query.replace('?', '').split('&')) {
    if (!pair) continue;
    const [name = '', ...rest] = pair.split('=');
    const key = decode(name).replace('[]', '');
    const value = parseStringValue(decode(rest.join('=')));
    const earlier = values.get(key);
    const list = Array.isArray(earlier) ? earlier : [earlier];
    values.set(key, values.has(key) ? [...list, value] : value);
  }
  return Object.fromEntries(values);
}
