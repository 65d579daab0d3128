import { logFailure } from '../logging/logFailure';
import { isNil } from '../utils/general';
import type { CommerceLine } from './commerce/commerceLine';

export { getSystemName as determinePlatformFromNavigator } from '@/platform/device/deviceInfo';

type Values = Record<string, unknown>;

/** Leaves out what has no value. */
export const sanitizeValues = (values: Values): Values =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => !isNil(value) && !Number.isNaN(value)));

export const booleanToString = (value: boolean) => (value ? 'true' : 'false');

/** The service keeps booleans as texts. */
export const normalizeBooleans = (values: Values): Values =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [
      key,
      typeof value === 'boolean' ? booleanToString(value) : value,
    ]),
  );

/** The line itself, then all lines below it. */
export const flattenCartEntryItems = (line: CommerceLine): CommerceLine[] => [
  line,
  ...(line.children ?? []).flatMap(flattenCartEntryItems),
];

/** Lets the work run on by itself and logs a failure. */
export function inBackground(work: Promise<unknown>) {
  work.catch(logFailure('The analytics facade gave up on a call'));
}
