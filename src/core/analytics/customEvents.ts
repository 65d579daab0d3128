/*
 * Sends custom events with the attributes that describe the user, the device and the moment. A
 * call starts the work in the background: it waits for the customer id, merges and cleans the
 * attributes, splits them into pieces of permitted size and hands each piece to the adapter.
 * Because of that wait, the record reaches the adapter after the caller has moved on.
 */
import { formatISO } from 'date-fns/formatISO';
import { env } from '../config/environment';
import { StorageKeys } from '../storage/storageKeys';
import WebLocalStorage from '../storage/webLocalStorage';
import { now } from '../time/clock';
import type { AnalyticsContextValue, EventAttributes } from './analyticsContext';
import {
  determinePlatformFromNavigator,
  inBackground,
  normalizeBooleans,
  sanitizeValues,
} from './analyticsUtils';
import { LOG_EVENT_CUSTOM_ATTRIBUTES_MAX_COUNT } from './eventVocabulary';
import { MParticleAdapter } from './mParticleAdapter';
import { getCurrentUserAsync, getUserIdentitiesAsync } from './userAttributes';

/**
 * Gives an empty text when nobody is known or the user has no customer id, so the attribute is
 * still sent.
 */
async function getCustomerId() {
  const user = await getCurrentUserAsync();
  const record = user && (await getUserIdentitiesAsync(user));
  return record?.userIdentities?.customerid ?? '';
}

function splitAttributes(attributes: EventAttributes) {
  const entries = Object.entries(attributes);
  const groups: EventAttributes[] = [];
  // 207 attributes give groups of 100, 100 and 7. The last slice may run past the end, which
  // `slice` allows.
  for (let start = 0; start < entries.length; start += LOG_EVENT_CUSTOM_ATTRIBUTES_MAX_COUNT)
    groups.push(Object.fromEntries(entries.slice(start, start + LOG_EVENT_CUSTOM_ATTRIBUTES_MAX_COUNT)));
  return groups;
}

interface EventSurroundings {
  getUniversalAttributes: () => EventAttributes;
  locale: string;
}

/** Gives the function that sends custom events. It returns at once; the event follows when the user is known. */
export function createLogEvent({ getUniversalAttributes, locale }: EventSurroundings) {
  const send: (...event: Parameters<AnalyticsContextValue['logEvent']>) => Promise<void> = async (
    name,
    type,
    attributes = {},
    customFlags = {},
  ) => {
    // Read before the first await, so it reflects the moment of the call. The universal attributes
    // and 'Device Time' are read after the wait and reflect the moment of sending.
    const hasUserId = Boolean(WebLocalStorage.getItem(StorageKeys.USER));
    const customerId = await getCustomerId();
    // Later entries win: the event's own attributes beat the universal ones, and the fixed ones
    // beat both, so a caller cannot replace 'Customer ID' or `Locale`.
    const complete = normalizeBooleans(
      sanitizeValues({
        ...getUniversalAttributes(),
        ...attributes,
        'Customer ID': customerId,
        'Device Time': formatISO(now()),
        'Has User ID': hasUserId,
        Locale: locale,
        Platform: determinePlatformFromNavigator(),
        ORXEnv: env(),
      }),
    );
    // All pieces share the name, type and flags, but each attribute is in one piece only. With
    // more than one piece, 'Customer ID' is therefore not on all of them.
    for (const group of splitAttributes(complete))
      MParticleAdapter.logEvent(name, type, group, normalizeBooleans(customFlags));
  };
  return (...event: Parameters<typeof send>) => inBackground(send(...event));
}
