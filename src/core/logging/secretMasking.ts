import type { LogMiddleware, LogRecord } from './logEntry';

const MASK = '%masked%';
const SECRET_FIELD =
  /^(authorization|.*(token|jwt|password|passcode|otpcode|secret|cvv|cvc|pan)|(card|account)_?number|barcode|pin)$/i;
const HARMLESS_FIELD = /(tokenId|tokenType)$/i;

const SECRET_TEXTS = [
  /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, // signed tokens
  /\bBearer\s+[\w.~+/=-]+/gi,
  /\b\d(?:[ -]?\d){12,18}\b/g, // card numbers and loyalty barcodes
];

const DEPTH = 6;

const maskText = (text: string) =>
  SECRET_TEXTS.reduce((masked, secret) => masked.replace(secret, MASK), text);

function mask(value: unknown, depth: number, seen: Map<object, unknown>): unknown {
  if (typeof value === 'string') return maskText(value);
  if (typeof value !== 'object' || value === null) return value;
  const known = seen.get(value);
  if (known) return known;
  if (value instanceof Error) {
    const masked = maskText(value.message);
    return masked === value.message
      ? value
      : Object.assign(new Error(masked), { name: value.name, stack: undefined });
  }
  if (depth === 0) return '…';
  if (Array.isArray(value)) {
    const list: unknown[] = [];
    seen.set(value, list);
    for (const item of value) list.push(mask(item, depth - 1, seen));
    return list;
  }
  const record: Record<string, unknown> = {};
  seen.set(value, record);
  for (const [name, field] of Object.entries(value)) {
    const secret = SECRET_FIELD.test(name) && !HARMLESS_FIELD.test(name) && field != null && field !== '';
    record[name] = secret ? MASK : mask(field, depth - 1, seen);
  }
  return record;
}

/** Keeps access tokens, card numbers and loyalty barcodes out of every log line. */
export const maskSecretsMiddleware: LogMiddleware = (record) => mask(record, DEPTH, new Map()) as LogRecord;
