import { fieldsOfError, type LogMiddleware, type LogRecord } from './logEntry';

const MASK = '%masked%';
const SECRET_FIELD =
  /^(authorization|.*(token|jwt|password|passcode|otpcode|secret|cvv|cvc)|(card|account)_?number|barcode|pin)$/i;
/** A card's number, as a word of its own: "maskedPan" but not "timeSpan". */
const PAN_FIELD = /((^|_)(pan|PAN)|Pan|[a-z]PAN)$/;
const HARMLESS_FIELD = /(tokenId|tokenType)$/i;

const SECRET_TEXTS = [
  /\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, // signed tokens
  /\bBearer\s+[\w.~+/=-]+/gi,
  /(?<=[?&][\w-]*(?:token|jwt|code)=)[^&#\s]+/gi, // what a link carries to let its owner in
  /\b(?!1\d{12}\b)\d(?:[ -]?\d){12,18}\b/g, // card numbers and barcodes, but no times in milliseconds
];

const DEPTH = 6;

const maskText = (text: string) =>
  SECRET_TEXTS.reduce((masked, secret) => masked.replace(secret, MASK), text);

const isSecret = (name: string, value: unknown) =>
  (SECRET_FIELD.test(name) || PAN_FIELD.test(name)) &&
  !HARMLESS_FIELD.test(name) &&
  value != null &&
  value !== '';

function copyWith(value: object, changes: object): object {
  if (Array.isArray(value)) return Object.assign([...value], changes);
  if (!(value instanceof Error)) return { ...value, ...changes };
  const copy = Object.getOwnPropertyDescriptors({ ...fieldsOfError(value), ...changes });
  return Object.create(Object.getPrototypeOf(value), copy);
}

function mask(value: unknown, ancestors: readonly object[]): unknown {
  if (typeof value === 'string') return maskText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (ancestors.length === DEPTH || ancestors.includes(value)) return '…';

  const fields = value instanceof Error ? fieldsOfError(value) : value;
  const changes = Object.entries(fields)
    .map(([name, field]) => [name, field, isSecret(name, field) ? MASK : mask(field, [...ancestors, value])])
    .filter(([, field, masked]) => masked !== field)
    .map(([name, , masked]) => [name, masked]);
  return changes.length > 0 ? copyWith(value, Object.fromEntries(changes)) : value;
}

/** The value without access tokens, card numbers and loyalty barcodes; what holds none stays the same. */
export const maskSecrets = (value: unknown) => mask(value, []);

export const maskSecretsMiddleware: LogMiddleware = (record) => maskSecrets(record) as LogRecord;
