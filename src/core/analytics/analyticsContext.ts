/*
 * Defines what the rest of the app can ask of analytics, and the React context that carries it.
 * `MParticleProvider` fills the context with working functions; without a provider, a default of
 * empty functions stands in, so components can report events unconditionally. The methods return
 * nothing, and identity calls give their result through a callback instead.
 */
import { createContext, useContext } from 'react';
import type { Identities } from '@/platform/services/analyticsService';
import type { ServiceMode } from '../constants/ordering';
import type { StaticPageRoute } from '../navigation/localeRoutes';
import noop from '../utils/noop';
import type { CommerceLine } from './commerce/commerceLine';
import type { EventTypes, SignInPhases } from './eventVocabulary';

export { APPFLOW_DISPLAYED_BLOCKING_UI, CustomEventNames, ElementType, EventTypes } from './eventVocabulary';

/** Texts, numbers and booleans mostly; lists and records go out as JSON. */
export type EventAttributes = Record<string, unknown>;

/**
 * Each field may be absent or null, so a partly filled profile fits without being cleaned up
 * first.
 */
export interface UserDetails {
  name?: string | null;
  zipcode?: string | null;
  /** "yyyy-MM-dd" */
  dob?: string | null;
  gender?: string | null;
  city?: string | null;
  state?: string | null;
  phoneNumber?: string | null;
  promotionalEmails?: boolean | null;
  locationServices?: boolean | null;
  locale?: string | null;
  timezone?: string | null;
  joinDate?: string | null;
  'Legacy User'?: boolean | string | null;
  orxCognitoId?: string | null;
  /** The JSON text of the stores. */
  favoriteStores?: string | null;
  language?: string | null;
  /**
   * Pairs of an id and its value, readonly so that a caller's own list can be passed without a
   * copy.
   */
  communicationPreferences?: readonly { id: string; value: string }[] | null;
}

/**
 * All fields are optional, so a callback can't count on a user id and should look at `error`
 * first.
 */
export interface IdentityResult {
  error?: unknown;
  userId?: string;
  previousUserId?: string;
  httpCode?: number;
}

export interface IdentityOptions {
  callback?: (result: IdentityResult) => void;
  /** True if a failed call may be repeated. */
  tryAgain?: boolean;
}

/**
 * Shared by the sign-in, sign-out and sign-up events; those that have steps add a `phase` to it.
 */
interface StepOutcome {
  success: boolean;
  /** Why it failed. */
  message?: string;
}

/** What the events say about a restaurant. */
interface EventStore {
  _id?: string | null;
  name?: string | null;
  number?: string | null;
}

/**
 * Names only the fields that matter to events, so a fuller order object can be passed as it is.
 */
interface EventOrder {
  orxOrderId?: string | null;
  cart?: { subTotalCents?: number | null; taxCents?: number | null } | null;
}

/**
 * The fees are whole cents, so 4.99 is passed as 499. Unlike the cart's totals they can't be null:
 * the caller has to settle on a number for a missing fee.
 */
export interface PurchaseDetails {
  currencyCode: string;
  quotedFeeCents: number;
  baseDeliveryFeeCents: number;
  totalDeliveryOrderFeesCents: number;
  deliveryFeeCents: number;
  deliverySurchargeFeeCents: number;
  deliveryFeeDiscountCents: number;
  deliveryGeographicalFeeCents: number;
  deliveryServiceFeeCents: number;
  deliverySmallCartFeeCents: number;
  fireOrderInMinutes: number;
  /** The card's barcode. */
  activeLoyaltyCard: string;
}

/**
 * The provider spreads the facade into this value and adds `deviceId`, `sessionId` and `init`
 * itself. A new method therefore belongs in the facade, and also in the default value below.
 */
export interface AnalyticsContextValue {
  deviceId: string;
  /** Undefined until the service has opened a session. */
  sessionId: string | undefined;

  /**
   * Starts fetching the session id; the provider does this itself when it mounts.
   */
  init: () => void;
  /**
   * Takes identities and profile details in one object, so a caller needn't follow it with a
   * separate update.
   */
  login: (user: Identities & UserDetails, options?: IdentityOptions) => void;
  logout: () => void;
  updateUserAttributes: (details: UserDetails & { key?: string }) => void;
  /**
   * Has the same options as `login`, so a caller can learn the outcome or allow another try.
   */
  updateUserIdentities: (identities: Identities & { ccToken?: string }, options?: IdentityOptions) => void;
  updateUserLocationPermissionStatus: () => void;
  /** Replaces the attributes that every custom event starts from. */
  updateUniversalAttributes: (attributes: EventAttributes) => void;
  updateStaticRoutes: (routes: readonly StaticPageRoute[]) => void;
  setUTMParamsFromUrl: (pathWithQuery: string) => void;

  /**
   * The general form for events that have no method of their own. The type is required, and
   * attributes and custom flags are separate arguments.
   */
  logEvent: (
    name: string,
    type: EventTypes,
    attributes?: EventAttributes,
    customFlags?: EventAttributes,
  ) => void;
  /**
   * Takes one object instead of a row of arguments, and has no place for custom flags.
   */
  logORXEvent: (event: { name: string; type: EventTypes; attributes?: EventAttributes }) => void;
  /**
   * The restaurant may be left out or null, for pages that don't belong to one.
   */
  logPageView: (path: string, store?: EventStore | null) => void;
  logCommercePageView: (
    menuObject: { id: string; name: string; menuType: string },
    attributes: { path: string },
  ) => void;
  logNavigationClick: (name: string, attributes?: EventAttributes) => void;
  logNavBarClickEvent: (text: string) => void;
  logAddPaymentMethodClick: () => void;
  marketingTileClickEvent: (tileId: string, url: string) => void;

  /**
   * `otpMethod` is optional, so a sign-in without such a method leaves it out.
   */
  signInEvent: (outcome: StepOutcome & { phase: SignInPhases; otpMethod?: string }) => void;
  signOutEvent: (outcome: StepOutcome) => void;
  signUpEvent: (outcome: StepOutcome) => void;
  autoSignInEvent: (outcome: StepOutcome & { phase: SignInPhases }) => void;

  addToCart: (line: CommerceLine, serviceMode?: ServiceMode | null) => void;
  /** Reports the difference as added or removed. */
  updateItemInCart: (changed: CommerceLine, previous: CommerceLine, serviceMode?: ServiceMode | null) => void;
  /**
   * Takes no service mode, unlike adding and updating.
   */
  removeFromCart: (line: CommerceLine) => void;
  selectServiceMode: (serviceMode: ServiceMode) => void;
  logCheckoutEvent: (lines: readonly CommerceLine[], serviceMode?: ServiceMode | null) => void;
  /**
   * The totals come from two places: the subtotal and tax from the order's cart, the fees and the
   * currency from `details`. The store and the service mode must be passed even when they are
   * unknown, as null or undefined.
   */
  logPurchase: (
    lines: readonly CommerceLine[],
    store: EventStore | null | undefined,
    serviceMode: ServiceMode | null | undefined,
    order: EventOrder,
    details: PurchaseDetails,
  ) => void;
  logCustomerInitiatedRefund: (orxOrderId: string, lines: readonly CommerceLine[]) => void;
  logOfferActivatedEvent: (sanityId: string, name: string, tokenId: string) => void;
  /** The position is the item's place in the shown list, counted from 1. */
  logUpsellAddedEvent: (line: CommerceLine, position?: number) => void;
  logUpsellRemovedEvent: (line: CommerceLine) => void;
}

/**
 * Used where no provider stands above, as when a component is rendered alone: calls do nothing and
 * both ids are the same fixed text. The type argument makes the compiler ask for an entry here for
 * each required member.
 */
export const MParticleContext = createContext<AnalyticsContextValue>({
  deviceId: 'fakeid',
  sessionId: 'fakeid',
  init: noop,
  login: noop,
  logout: noop,
  updateUserAttributes: noop,
  updateUserIdentities: noop,
  updateUserLocationPermissionStatus: noop,
  updateUniversalAttributes: noop,
  updateStaticRoutes: noop,
  setUTMParamsFromUrl: noop,
  logEvent: noop,
  logORXEvent: noop,
  logPageView: noop,
  logCommercePageView: noop,
  logNavigationClick: noop,
  logNavBarClickEvent: noop,
  logAddPaymentMethodClick: noop,
  marketingTileClickEvent: noop,
  signInEvent: noop,
  signOutEvent: noop,
  signUpEvent: noop,
  autoSignInEvent: noop,
  addToCart: noop,
  updateItemInCart: noop,
  removeFromCart: noop,
  selectServiceMode: noop,
  logCheckoutEvent: noop,
  logPurchase: noop,
  logCustomerInitiatedRefund: noop,
  logOfferActivatedEvent: noop,
  logUpsellAddedEvent: noop,
  logUpsellRemovedEvent: noop,
});

/**
 * The result is never null, so callers can destructure it directly. A component that uses this
 * renders again when the provider passes a new value.
 */
export const useMParticleContext = () => useContext(MParticleContext);

/**
 * For code that can't call hooks, such as class components, and reads the context through a render
 * function.
 */
export default MParticleContext.Consumer;
