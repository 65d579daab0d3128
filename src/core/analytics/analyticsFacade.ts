/*
 * Builds the object of functions with which screens report what happens, joining the identity
 * calls, the commerce calls and the small event wrappers defined here. The wrappers pick a name, a
 * type and attributes and pass them to one shared `logEvent`, which adds the universal attributes
 * and the user. What must last between calls sits in `memory`, which the caller creates once and
 * hands in, so a facade can be rebuilt with another locale or other flags without losing it. Page
 * views skip `logEvent` and go straight to the adapter.
 */
import type { EventLogger } from '../container/appServices';
import type { StaticPageRoute } from '../navigation/localeRoutes';
import { convertQueryStringToObject } from '../navigation/queryString';
import type { AnalyticsContextValue, EventAttributes } from './analyticsContext';
import { inBackground } from './analyticsUtils';
import { createCommerceCalls } from './commerce/commerceEvents';
import { createLogEvent } from './customEvents';
import { CustomEventNames, EventTypes } from './eventVocabulary';
import { createIdentityCalls, type IdentityMemory } from './identityCalls';
import { MParticleAdapter } from './mParticleAdapter';
import setUserAttributes, { getCurrentUserAsync, updateLocationPermissionStatus } from './userAttributes';

/** State that outlives the provider's renders. */
export interface AnalyticsMemory extends IdentityMemory {
  /**
   * Replaced as a whole by `updateUniversalAttributes` and read when an event is put together.
   */
  universalAttributes: EventAttributes;
  /**
   * Used by `logPageView` to tell static pages from the rest; until it is filled, no page counts
   * as static.
   */
  staticRoutes: readonly StaticPageRoute[];
}

/**
 * Builds new objects on each call, so two facades share state only when they are given the same
 * memory.
 */
export const createAnalyticsMemory = (): AnalyticsMemory => ({
  guestNumber: 0,
  isSignUpPending: false,
  universalAttributes: {},
  campaign: {},
  staticRoutes: [],
});

interface FacadeSurroundings {
  memory: AnalyticsMemory;
  flags: EventAttributes;
  locale: string;
  logger: Pick<EventLogger, 'event'>;
}

/**
 * The list of query parameters that may be kept from a URL; others are dropped, since a query can
 * carry codes.
 */
const campaignParameters = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_term', 'utm_content'];

/**
 * The context value without the three members that this factory does not supply; whoever provides
 * the context has to add them.
 */
type FacadeCalls = Omit<AnalyticsContextValue, 'deviceId' | 'sessionId' | 'init'>;

/**
 * A route matches by its own path or by its path in any locale. The comparison is exact: a
 * `current` of 'about' matches '/about' but not '/about/'.
 */
const isStaticPage = (path: string, routes: readonly StaticPageRoute[]) =>
  routes.some((route) =>
    [route.path, ...Object.values(route.localePath ?? {})].some((place) => `/${place?.current}` === path),
  );

/** Returns the functions with which screens report events. They return at once, without waiting for the service. */
export function createAnalyticsFacade({ memory, flags, locale, logger }: FacadeSurroundings): FacadeCalls {
  const logEvent = createLogEvent({
    // A function instead of a value, so each event reads the memory as it is then. On equal names
    // the campaign beats the flags, and universal attributes beat both.
    getUniversalAttributes: () => ({ ...flags, ...memory.campaign, ...memory.universalAttributes }),
    locale,
  });
  const logOther = (name: string, attributes?: EventAttributes) =>
    logEvent(name, EventTypes.Other, attributes);
  const logNavigationClick = (name: string, attributes?: EventAttributes) =>
    logEvent(name, EventTypes.Navigation, attributes);

  return {
    ...createIdentityCalls(memory, logEvent),
    ...createCommerceCalls(logger),
    logEvent,
    logORXEvent: ({ name, type, attributes }) => logEvent(name, type, attributes),
    logNavigationClick,

    // Without a current user nothing is sent. `logEvent` is handed on so that a change of
    // attributes can itself be reported as an event.
    updateUserAttributes: (details) =>
      inBackground(getCurrentUserAsync().then((user) => user && setUserAttributes(user, details, logEvent))),
    updateUserLocationPermissionStatus: () =>
      inBackground(getCurrentUserAsync().then(updateLocationPermissionStatus)),
    // Replaces and does not merge: an attribute missing from the new object is gone from later
    // events.
    updateUniversalAttributes(attributes) {
      memory.universalAttributes = attributes;
    },
    updateStaticRoutes(routes) {
      memory.staticRoutes = routes;
    },
    // A URL without campaign parameters leaves the earlier campaign in place, so it survives
    // moving between pages. One that has some replaces the whole campaign: after
    // '?utm_source=poster' an older `utm_medium` is gone.
    setUTMParamsFromUrl(pathWithQuery) {
      const query = convertQueryStringToObject(pathWithQuery.split('?')[1] ?? '');
      const campaign = Object.entries(query).filter(([name]) => campaignParameters.includes(name));
      if (campaign.length > 0) memory.campaign = Object.fromEntries(campaign);
    },

    logPageView(pathWithQuery, store) {
      // The query may contain codes and names, which must not be reported.
      const [path = ''] = pathWithQuery.split('?');
      // Sent at once, without waiting for the user and without adding the universal attributes
      // here. A missing store gives empty texts.
      MParticleAdapter.logPageView(path, {
        'Restaurant Id': store?._id ?? '',
        'Restaurant Name': store?.name ?? '',
        'Static Page': isStaticPage(path, memory.staticRoutes),
      });
    },
    logNavBarClickEvent: (text) => logNavigationClick(CustomEventNames.BUTTON_CLICK, { Name: text }),
    // Shares its event name with the click on the navigation bar; the type and `Name` tell them
    // apart.
    logAddPaymentMethodClick: () => logOther(CustomEventNames.BUTTON_CLICK, { Name: 'Add Payment Method' }),
    marketingTileClickEvent: (tileId, url) =>
      logNavigationClick(CustomEventNames.MARKETING_TILE_CLICK, {
        'Marketing Tile ID': tileId,
        'Marketing Tile URL': url,
      }),
    selectServiceMode: (serviceMode) =>
      logOther(CustomEventNames.SERVICE_MODE_SELECTED, { 'Service Mode': serviceMode }),

    // A `message` or `otpMethod` without a value needs no check here, because `logEvent` leaves
    // empty attributes out.
    signInEvent: ({ phase, success, message, otpMethod }) =>
      logOther(CustomEventNames.SIGN_IN, {
        Phase: phase,
        Success: success,
        Message: message,
        'OTP Method': otpMethod,
      }),
    // Uses the same event name as a sign-in by hand; `Automatic` is what separates the two in
    // reports.
    autoSignInEvent: ({ phase, success, message }) =>
      logOther(CustomEventNames.SIGN_IN, {
        Phase: phase,
        Success: success,
        Message: message,
        Automatic: true,
      }),
    signUpEvent({ success, message }) {
      // Kept for the identity calls, which share this memory. A failed sign-up sets it back to
      // false, so an earlier success does not linger.
      memory.isSignUpPending = success;
      logOther(CustomEventNames.SIGN_UP, { Success: success, Message: message });
    },
    signOutEvent: ({ success, message }) =>
      logOther(CustomEventNames.SIGN_OUT, { Success: success, Message: message }),

    logOfferActivatedEvent: (sanityId, name, tokenId) =>
      logOther(CustomEventNames.OFFER_ACTIVATED, {
        'Sanity ID': sanityId,
        'Offer Name': name,
        'Token ID': tokenId,
      }),
    logUpsellAddedEvent: (line, position) =>
      logOther(CustomEventNames.UPSELL_ADDED, {
        sanityId: line._id,
        name: line.name,
        position,
        recommendationToken: line.recommendationToken,
        recommender: line.recommender,
      }),
    logUpsellRemovedEvent: (line) =>
      logOther(CustomEventNames.UPSELL_REMOVED, { sanityId: line._id, name: line.name }),
  };
}
