import { getRuntimeVersion } from '@/platform/build/buildInfo';
import { createCollector } from '@/platform/services/collector';
import { identityStore } from '@/platform/storage/identityStore';
import { brand, env, platform } from '../config/environment';
import { getServiceAddress } from '../config/settings';
import { monitoring } from '../performance/monitoring';
import { StorageKeys } from '../storage/storageKeys';
import { fieldsOfError } from './logEntry';
import { LogLevel } from './logLevel';

export const UNKNOWN_ERROR_MESSAGE = 'Unknown error';

const service = createCollector('logs', () => getServiceAddress('logs'));
const serviceAttributes: Record<string, unknown> = {};

const serviceLevels: Record<number, string> = {
  [LogLevel.trace]: 'debug',
  [LogLevel.debug]: 'debug',
  [LogLevel.info]: 'info',
  [LogLevel.warn]: 'warn',
  [LogLevel.error]: 'error',
  [LogLevel.fatal]: 'error',
};

interface ServiceLine {
  message?: unknown;
  context?: Record<string, unknown>;
  status: number;
}

/** A record of server errors has no message, so the one of its log record is used. */
function getText({ message, context }: ServiceLine) {
  const text = typeof message === 'string' ? message : (message as Partial<Error> | undefined)?.message;
  return text || context?.message || UNKNOWN_ERROR_MESSAGE;
}

const DEPTH = 6;

/** As JSON an error would be `{}`. */
function spellOutErrors(value: unknown, depth = 0): unknown {
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (depth === DEPTH) return '…';
  if (Array.isArray(value)) return value.map((entry) => spellOutErrors(entry, depth + 1));
  const fields = Object.entries(value instanceof Error ? fieldsOfError(value) : value);
  return Object.fromEntries(fields.map(([name, field]) => [name, spellOutErrors(field, depth + 1)]));
}

/** Sends one line to the log service, without waiting for it. */
export function dataDogLogger(line: ServiceLine) {
  const { context, status } = line;
  const level = serviceLevels[status];
  if (!level) {
    service.send({ ...serviceAttributes, level: 'warn', message: `Log level ${status} not supported` });
    return;
  }
  service.send({
    ...serviceAttributes,
    appVersionCode: getRuntimeVersion(),
    brand: brand(),
    platform: platform(),
    stage: env(),
    userId: identityStore.getItem(StorageKeys.USER_AUTH_TOKEN) ?? undefined,
    ...(spellOutErrors(context) as object),
    level,
    message: getText(line),
  });
}

/** Sets an attribute that every later line and view carries. */
export function addContext(key: string, value: unknown) {
  serviceAttributes[key] = value;
  monitoring.setAttributes({ [key]: value });
}

/** The service keeps every line, whatever the sample rate says. */
export function init(_sampleRate?: number) {}
