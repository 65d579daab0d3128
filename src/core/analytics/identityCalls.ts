/*
 * Signs guests in and out at the analytics service and keeps their email and customer id there up
 * to date. A login goes to the service first; once that succeeds, the guest's attributes,
 * identities, pending sign-up event and location permission follow in turn. Everything created
 * here shares one memory object, whose guest number tells a late answer whether its guest is still
 * the current one. A failed login or identity update is repeated once after a pause, and only a
 * second failure reaches the caller's callback.
 */
import { ENABLE_IDENTITY_SYNC_ON_LOGIN } from '../constants/appConstants';
import { defaultLogger } from '../logging/defaultLogger';
import { haveSameValues } from '../utils/general';
import type {
  AnalyticsContextValue,
  EventAttributes,
  IdentityOptions,
  IdentityResult,
} from './analyticsContext';
import { inBackground } from './analyticsUtils';
import { EventTypes } from './eventVocabulary';
import { HTTPCode } from './httpCode';
import { MParticleAdapter } from './mParticleAdapter';
import setUserAttributes, {
  createMparticleIdentity,
  getCurrentUserAsync,
  getUserIdentitiesAsync,
  updateLocationPermissionStatus,
} from './userAttributes';

const TRY_AGAIN_AFTER_MS = 5000;

export interface IdentityMemory {
  /**
   * Goes up at every sign-in and sign-out. A call that finishes under another number is ignored, so it can't bring
   * back an earlier guest.
   */
  guestNumber: number;
  /**
   * Used up by the first successful login after it is set, which reports the sign-up; a logout
   * drops it unreported.
   */
  isSignUpPending: boolean;
  /** Parameters of the campaign link that the guest has followed. */
  campaign: EventAttributes;
}

type LoginUser = Parameters<AnalyticsContextValue['login']>[0];
type NewIdentities = Parameters<AnalyticsContextValue['updateUserIdentities']>[0];

interface FailedCall {
  operation: string;
  result: IdentityResult;
  options: IdentityOptions;
  isSameGuest: () => boolean;
  repeat: (options: IdentityOptions) => void;
}

/**
 * The first failure sets a timer and tells the caller nothing. The repeat carries tryAgain false,
 * so a second failure goes to the callback and no third call follows. A caller who passes tryAgain
 * false hears of the first failure at once.
 */
function handleFailure({ operation, result, options, isSameGuest, repeat }: FailedCall) {
  defaultLogger.warn({ message: 'An identity call to the analytics service failed', operation, result });
  const { callback, tryAgain = true } = options;
  if (!tryAgain) callback?.(result);
  else
    setTimeout(() => {
      // Checked when the timer fires, not when it is set: a guest who signs out within the 5000 ms
      // gets no repeat, and the callback isn't called.
      if (isSameGuest()) repeat({ callback, tryAgain: false });
    }, TRY_AGAIN_AFTER_MS);
}

export function createIdentityCalls(memory: IdentityMemory, logEvent: AnalyticsContextValue['logEvent']) {
  // Copies the number now and compares it with the live one later, so call it before the first
  // await or request.
  const rememberGuest = () => {
    const { guestNumber } = memory;
    return () => memory.guestNumber === guestNumber;
  };

  async function updateIdentities(identities: NewIdentities, options: IdentityOptions = {}) {
    const isSameGuest = rememberGuest();
    const user = await getCurrentUserAsync();
    const current = user && (await getUserIdentitiesAsync(user)).userIdentities;
    // Without a current user or stored identities there is nothing to modify, and the callback
    // isn't called.
    if (!current) {
      defaultLogger.info({ message: 'No User Identities' });
      return;
    }
    // An empty or missing value falls back to the stored one, so an update can replace an email or
    // id but can't clear it.
    const email = identities.email || current.email || '';
    const customerid = identities.customerid || current.customerid || '';
    const userIdentities = { ...current, ...createMparticleIdentity(email, customerid) };
    // Unchanged identities cost no request; the callback stays silent then too.
    if (haveSameValues(userIdentities, current)) return;

    const operation = 'updateUserIdentities';
    const repeat = (again: IdentityOptions) => inBackground(updateIdentities(identities, again));
    MParticleAdapter.Identity.modify({ userIdentities }, (result) => {
      if (result.httpCode === HTTPCode.SUCCESS) options.callback?.(result);
      else handleFailure({ operation, result, options, isSameGuest, repeat });
    });
  }

  async function welcome({ email, customerid, ...details }: LoginUser) {
    const user = await getCurrentUserAsync();
    if (user) await setUserAttributes(user, details, logEvent);
    // This waits until the change has been requested, not until the service has answered it.
    if (ENABLE_IDENTITY_SYNC_ON_LOGIN) await updateIdentities({ email, customerid });
    if (memory.isSignUpPending) {
      // Cleared before the event is logged, so another login can't report the same sign-up again.
      memory.isSignUpPending = false;
      logEvent('Sign Up Flow Successful', EventTypes.Other, { signUpType: 'Email' });
    }
    await updateLocationPermissionStatus(user);
  }

  function identify(user: LoginUser, options: IdentityOptions = {}) {
    const isSameGuest = rememberGuest();
    const userIdentities = createMparticleIdentity(user.email ?? '', user.customerid ?? '');
    // Repeats identify rather than login, because login would raise the guest number and make the
    // repeat look like a new guest.
    const repeat = (again: IdentityOptions) => identify(user, again);
    MParticleAdapter.Identity.login({ userIdentities }, (error, userId, previousUserId) => {
      const result = { error, userId, previousUserId };
      if (error) handleFailure({ operation: 'login', result, options, isSameGuest, repeat });
      else if (isSameGuest()) inBackground(welcome(user).then(() => options.callback?.(result)));
    });
  }

  return {
    updateUserIdentities: (identities: NewIdentities, options?: IdentityOptions) =>
      inBackground(updateIdentities(identities, options)),

    login(user: LoginUser, options?: IdentityOptions) {
      // Must come before identify, which remembers the number: answers to earlier logins then no
      // longer match, while this one's does.
      memory.guestNumber += 1;
      identify(user, options);
    },

    logout() {
      memory.guestNumber += 1;
      memory.isSignUpPending = false;
      memory.campaign = {};
      MParticleAdapter.Identity.logout();
    },
  };
}
