/*
 * Copies what is known about a guest to the analytics and marketing services. The stored
 * attributes are read first, the new details are merged over them, and the result is turned into
 * texts before it is compared and written to both services. The analytics service answers its
 * lookups through callbacks, which are wrapped in promises here so that callers can await them.
 * The current user isn't kept between calls: callers look it up and pass it in.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { parseISO } from 'date-fns/parseISO';
import { getNativeLocationPermissions } from '@/platform/permissions/locationPermission';
import type { AnalyticsUser, Identities } from '@/platform/services/analyticsService';
import { isNativeIOS } from '../config/environment';
import { defaultLogger } from '../logging/defaultLogger';
import { BrazeAdapter } from '../marketing/brazeAdapter';
import { now } from '../time/clock';
import { capitalize, haveSameValues, isNil } from '../utils/general';
import type { AnalyticsContextValue, EventAttributes, UserDetails } from './analyticsContext';
import { normalizeBooleans, sanitizeValues } from './analyticsUtils';
import { CustomEventNames, EventTypes } from './eventVocabulary';
import { MParticleAdapter } from './mParticleAdapter';

/**
 * The first word is the first name and the rest is the last name: ' Jean de la Tour ' gives 'Jean'
 * and 'de la Tour'. A missing or blank name gives two empty texts, which the merge then skips.
 */
function splitName(name?: string | null) {
  const [first, ...others] = (name ?? '').trim().split(/\s+/);
  return { first, last: others.join(' ') };
}

/**
 * Every key is present even when its detail is missing, because mergeUserAttributes uses the keys
 * to tell managed attributes from the others. An unreadable date of birth makes the age NaN, which
 * counts as empty.
 */
function getManagedAttributes(details: UserDetails): EventAttributes {
  const name = splitName(details.name);
  return {
    $FirstName: name.first,
    $LastName: name.last,
    $Zip: details.zipcode,
    $Age: details.dob && differenceInYears(now(), parseISO(details.dob)),
    $Gender: details.gender,
    $City: details.city,
    $State: details.state,
    $Mobile: details.phoneNumber,
    'Email Opt In': details.promotionalEmails,
    'Location Services': details.locationServices,
    Locale: details.locale,
    Timezone: details.timezone,
    'Join Date': details.joinDate,
    'Legacy User': details['Legacy User'],
    'ORX Cognito ID': details.orxCognitoId,
    'Date of Birth': details.dob,
    favoriteStores: details.favoriteStores,
    language: details.language,
  };
}

/** Empty values leave the stored attribute as it is. `false` and 0 aren't empty. */
const isEmpty = (value: unknown) => isNil(value) || value === '' || Number.isNaN(value);

/**
 * With $LastName 'Tour' stored, the name 'Jean' changes only $FirstName: its last name comes out
 * empty, so 'Tour' stays. Stored attributes outside the managed set are carried over as they are.
 */
export function mergeUserAttributes(current: EventAttributes = {}, details: UserDetails = {}) {
  const stored: EventAttributes = { 'Legacy User': '', ...current };
  const managed = getManagedAttributes(details);
  const preferences = details.communicationPreferences ?? [];
  // Later spreads win, so a communication preference replaces a stored or managed attribute with
  // the same key. A preference isn't tested for emptiness as managed values are.
  return sanitizeValues({
    ...Object.fromEntries(Object.entries(stored).filter(([key]) => !(key in managed))),
    ...Object.fromEntries(
      Object.entries(managed).map(([key, value]) => [key, isEmpty(value) ? stored[key] : value]),
    ),
    ...Object.fromEntries(preferences.map(({ id, value }) => [id, capitalize(value)])),
  });
}

/**
 * Texts pass unchanged, since JSON would put quotes around them; the number 30 becomes '30'.
 */
const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** The values as the services keep them: texts and lists of texts. */
const toWrittenForm = (attributes: EventAttributes) =>
  Object.fromEntries(
    Object.entries(normalizeBooleans(attributes)).map(([key, value]) => [
      key,
      Array.isArray(value) ? value.map(toText) : toText(value),
    ]),
  );

/**
 * Attributes with a setter of their own at the marketing service. A key that isn't listed here is
 * sent as a custom attribute.
 */
const brazeSetters: Partial<Record<string, (value: unknown) => void>> = {
  $FirstName: BrazeAdapter.setFirstName,
  $LastName: BrazeAdapter.setLastName,
  $City: BrazeAdapter.setHomeCity,
  $Mobile: BrazeAdapter.setPhoneNumber,
};

/**
 * Errors thrown by the marketing service end here, so the loop in setUserAttributes still writes
 * this attribute to the analytics service and goes on to the next.
 */
export function setBrazeUserAttribute(key: string, value: unknown) {
  try {
    const set = brazeSetters[key];
    if (set) set(value);
    else BrazeAdapter.setCustomUserAttribute(key, value);
  } catch (error) {
    defaultLogger.error({ error, message: `The marketing service refused the attribute ${key}` });
  }
}

/** Turns a lookup that answers through a callback into a promise. */
function lookUp<Answer>(ask: (done: (answer: Answer) => void) => void) {
  // Settles with the first answer. If the service neither calls back nor throws, the promise stays
  // pending and so does whoever awaits it.
  return new Promise<Answer>((resolve, reject) => {
    try {
      ask(resolve);
    } catch (error) {
      // A throw inside the executor would reject the promise anyway; it is caught so that it can
      // be logged first.
      defaultLogger.error({ error, message: 'The analytics service failed to look up its user' });
      reject(error);
    }
  });
}

export const getCurrentUserAsync = () =>
  lookUp<AnalyticsUser | undefined>((done) => MParticleAdapter.Identity.getCurrentUser(done));
export const getUserAttributesAsync = (user: AnalyticsUser) =>
  lookUp<EventAttributes>((done) => user.getUserAttributes(done));
export const getUserIdentitiesAsync = (user: AnalyticsUser) =>
  lookUp<{ userIdentities?: Identities }>((done) => user.getUserIdentities(done));

export const getSessionId = () => MParticleAdapter.getSession();

export const createMparticleIdentity = (email: string, customerid: string): Identities => ({
  email,
  customerid,
});

/** Does nothing: campaign parameters are sent with each event instead. */
export const setUserUTMAttributes = () => {};

/**
 * Without a user it returns before asking for the permission, and without a status it leaves the
 * stored attribute alone. The key depends on the system, so one user can hold an answer for each.
 */
export async function updateLocationPermissionStatus(user?: AnalyticsUser) {
  if (!user) return;
  const status = await getNativeLocationPermissions();
  const key = isNativeIOS() ? 'IOS Location Permissions' : 'Android Location Permissions';
  if (status) user.setUserAttribute(key, status);
}

export default async function setUserAttributes(
  user: AnalyticsUser,
  details: UserDetails,
  logEvent: AnalyticsContextValue['logEvent'],
) {
  // The stored attributes serve twice: as the base of the merge and as the state to compare the
  // result with.
  const current = await getUserAttributesAsync(user);
  const merged = toWrittenForm(mergeUserAttributes(current, details));
  // Both sides are compared in written form; otherwise a computed age of 30 would differ from a
  // stored '30' and log an update each time.
  if (!haveSameValues(merged, toWrittenForm(current)))
    logEvent(CustomEventNames.UPDATE_USER_ATTRIBUTES, EventTypes.Other, {
      'Promotional Emails': details.promotionalEmails,
    });
  // Writes the whole merged set, unchanged values included, so the marketing service also receives
  // attributes that only the analytics service had stored.
  for (const [key, value] of Object.entries(merged)) {
    setBrazeUserAttribute(key, value);
    user.setUserAttribute(key, value);
  }
}
