/*
 * Writes one info record about an item inside a collapsed group, in every build but production.
 */
import { env, ORXEnv } from '../../config/environment';
import { defaultLogger } from '../defaultLogger';

interface LoggedItem {
  _type?: string | null;
  name?: string | { locale?: string | null } | null;
}

function getLabel(name: LoggedItem['name']) {
  // An object without a locale, null and an empty string all end at the fallback; `?.` is needed
  // because `typeof null` is 'object' too.
  return (typeof name === 'object' ? name?.locale : name) || 'Unknown name';
}

/** Tells developers why a menu item can't be ordered. */
export function availabilityLogger(item: LoggedItem | null | undefined, message: string) {
  if (env() === ORXEnv.PROD) return;
  const kind = item?._type || 'item of unknown type';
  defaultLogger.groupCollapsed(`Unavailable ${kind}: ${getLabel(item?.name)}`);
  defaultLogger.info({ item, message });
  defaultLogger.groupEnd();
}
