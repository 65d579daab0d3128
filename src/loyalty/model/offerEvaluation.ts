/*
 * Turns the engine's evaluation of offers into feedback by offer id and into sentences for the
 * guest. Offers with errors go into a feedback map, to which applied offers that the engine left
 * out are added. For a single result, a message with concrete values is tried first, then a plain
 * one for its code, then a general one. Two separate helpers recognise swaps and compute the
 * subtotal before offer discounts.
 */
import type { IntlShape } from 'react-intl';
import { LoyaltyBenefitType, type PromotionType } from '@/api/gateway/enums';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { CartEntryType } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import { now } from '@/core/time/clock';
import type { EvaluationResult, OfferFeedbackMap } from './appliedIncentives';
import type { EngineOffer, OfferBenefit } from './engineRecords';

/**
 * The values are compared with the `code` of the engine's results, so they must match it letter
 * for letter.
 */
export const IncentiveEvaluationErrorCodes = {
  UNSATISFIED_CART_REQUIREMENTS: 'unsatisfied-cart-requirements',
  WITHIN_COOL_DOWN_PERIOD: 'within-cool-down-period',
  EXCEEDS_LIMIT_PER_ORDER: 'exceeds-limit-per-order',
  INVALID_SERVICE_MODE: 'invalid-service-mode',
  INVALID_STORE_ID: 'invalid-store-id',
  NOT_FIRST_ORDER: 'not-first-order',
  NOT_USER_BIRTHDAY: 'not-user-birthday',
  INVALID_END_DATE: 'invalid-end-date',
  INVALID_START_DATE: 'invalid-start-date',
  INVALID_DAY_OF_THE_WEEK: 'invalid-day-of-the-week',
  INVALID_STACKING: 'invalid-stacking',
  EXCEEDS_MAX_REDEMPTION: 'exceeds-max-redemption',
  BELOW_MINIMUM_SPEND: 'below-minimum-spend',
  INVALID_PAYMENT_METHOD: 'invalid-payment-method',
  INSUFFICIENT_POINT_BALANCE: 'insufficient-point-balance',
  INVALID_SWAPS: 'invalid-swaps',
  INVALID_TIME_SPAN: 'invalid-time-span',
  USER_ENROLLMENT: 'user-enrollment',
  OUT_OF_DAY_PART: 'out-of-day-part',
  NOT_AVAILABLE_IN_STORE: 'not-available-in-store',
  OFFER_NOT_AVAILABLE: 'offer-not-available',
} as const;

const Codes = IncentiveEvaluationErrorCodes;

/** Those that the guest can clear by changing the cart, the payment method or the service mode. */
export const FixableEvaluationErrors: ReadonlySet<string> = new Set([
  Codes.BELOW_MINIMUM_SPEND,
  Codes.UNSATISFIED_CART_REQUIREMENTS,
  Codes.INVALID_PAYMENT_METHOD,
  Codes.INVALID_SERVICE_MODE,
]);

type Evaluated = Pick<EngineOffer, 'id' | 'errors'>;

/**
 * One pass fills both maps. `offersMapById` lists the offers with and without errors, which lets a
 * caller tell an offer without complaints from one that is absent.
 */
export function createFeedbackMaps(offers: readonly Evaluated[]) {
  const offerFeedbackMap: OfferFeedbackMap = {};
  const offersMapById: Record<string, string> = {};
  for (const { id, errors } of offers) {
    offersMapById[id] = id;
    // An empty error list leaves no entry, so a key in the feedback map means at least one error.
    if (errors?.length) offerFeedbackMap[id] = errors;
  }
  return { offerFeedbackMap, offersMapById };
}

/** Applied offers that are missing from the engine's answer get the feedback "not available". */
export function toOfferFeedback(
  offers: readonly Evaluated[],
  appliedIds: readonly string[],
): OfferFeedbackMap {
  const { offerFeedbackMap, offersMapById } = createFeedbackMaps(offers);
  // Only ids that the answer lacks get here, so the entry below can't overwrite errors that the
  // engine sent.
  for (const id of appliedIds.filter((applied) => !offersMapById[applied])) {
    offerFeedbackMap[id] = [
      { code: Codes.OFFER_NOT_AVAILABLE, currentValue: null, message: '', ruleId: '', targetValue: null },
    ];
  }
  return offerFeedbackMap;
}

/**
 * The type alone isn't enough: a benefit without a value names nothing to swap.
 */
export const isSwap = ({ type, value }: OfferBenefit) => Boolean(value) && type === LoyaltyBenefitType.SWAP;

/**
 * Adds the combo and offer discounts back onto the subtotal, but only if the cart has an offer
 * discount line. A subtotal of 500 with a discount of 100 then gives 600, and without such a line
 * it stays 500. Other discounts are ignored, and a missing order or cart gives 0.
 */
export function getServerOrderSubtotalBeforeOfferDiscounts(order: Partial<ServerOrder> | null | undefined) {
  const { subTotalCents, cartEntries, discounts } = order?.cart ?? {};
  const hasDiscountOffer = cartEntries?.some(({ type }) => type === CartEntryType.offerDiscount);
  const taken = hasDiscountOffer
    ? (discounts ?? []).filter(({ name }) => name === 'COMBO_AND_OFFER_DISCOUNTS')
    : [];
  return taken.reduce((sum, { value }) => sum + value, subTotalCents ?? 0);
}

/**
 * A mode that isn't listed here has no name for the guest and is dropped from the message.
 */
const serviceModeIds: Partial<Record<string, MessageId>> = {
  DELIVERY: 'delivery',
  CATERING_DELIVERY: 'cateringDelivery',
  CATERING_PICKUP: 'cateringPickUp',
  DRIVE_THRU: 'driveThru',
  CURBSIDE: 'curbside',
  EAT_IN: 'eatIn',
  TAKEOUT: 'pickUp',
};

/** Messages without placeholders, by code. */
const plainMessageIds: Partial<Record<string, MessageId>> = {
  [Codes.UNSATISFIED_CART_REQUIREMENTS]: 'incentiveFeedbackCartRequirements',
  [Codes.EXCEEDS_LIMIT_PER_ORDER]: 'incentiveFeedbackMaxRedemptions',
  [Codes.EXCEEDS_MAX_REDEMPTION]: 'incentiveFeedbackMaxRedemptions',
  [Codes.INVALID_STORE_ID]: 'incentiveFeedbackInvalidStore',
  [Codes.NOT_FIRST_ORDER]: 'incentiveFeedbackFirstOrder',
  [Codes.INVALID_END_DATE]: 'incentiveFeedbackEnded',
  [Codes.INVALID_STACKING]: 'incentiveFeedbackInvalidStacking',
  [Codes.INVALID_PAYMENT_METHOD]: 'incentiveFeedbackInvalidPaymentMethod',
  [Codes.INSUFFICIENT_POINT_BALANCE]: 'incentiveFeedbackInsufficientPoints',
  [Codes.OUT_OF_DAY_PART]: 'incentiveFeedbackOutOfDayPart',
  [Codes.NOT_AVAILABLE_IN_STORE]: 'incentiveFeedbackNotAvailableInStore',
};

interface Feedback {
  evaluationResult: EvaluationResult;
  formatters: Pick<IntlShape, 'formatMessage' | 'formatTime'>;
  incentiveType: PromotionType;
}

/** From "HH:mm:ss". */
function todayAt(time: string) {
  // The defaults cover a text with fewer parts: "14:00" gives 0 seconds.
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  // `setHours` returns milliseconds, not a date, hence the outer `new Date`. The hours are taken
  // in the device's time zone.
  return new Date(now().setHours(hours, minutes, seconds));
}

/** A message with values. Undefined if the code has none, or if the engine sent no values. */
function getDetailedMessage({ evaluationResult, formatters, incentiveType }: Feedback) {
  const { code, currentValue, targetValue } = evaluationResult;
  const say = (id: MessageId, values: Record<string, string | number>) =>
    formatters.formatMessage({ id }, { incentiveType, ...values });
  const time = (text: string) => formatters.formatTime(todayAt(text));
  // An undefined value gives NaN, and NaN > 0 is false, so the branches that use `missing` are
  // skipped and the plain or general message is used. Null counts as 0.
  const missing = Number(targetValue) - Number(currentValue);
  const { startTime, endTime } = (targetValue ?? {}) as { startTime?: string; endTime?: string };
  // Accepts one mode as well as a list. The inner `flat` unwraps the list, and `flatMap` with `[]`
  // removes modes without a name.
  const modes = [targetValue].flat().flatMap((mode) => serviceModeIds[String(mode)] ?? []);

  if (code === Codes.BELOW_MINIMUM_SPEND && missing > 0) {
    // Cents become currency units: 1000 - 219 = 781 gives 7.81.
    return say('incentiveFeedbackBelowMinimumSpend', { amount: missing / 100 });
  }
  if (code === Codes.WITHIN_COOL_DOWN_PERIOD && missing > 0) {
    // Rounded up so that the guest isn't told too short a wait: 90 seconds read as 2 minutes, and
    // 1 second as 1 minute.
    return say('incentiveFeedbackWithinCooldown', { calculatedValue: Math.ceil(missing / 60) });
  }
  if (code === Codes.INVALID_SERVICE_MODE && modes.length > 0) {
    const serviceModes = modes.map((id) => formatters.formatMessage({ id })).join(', ');
    return say('incentiveFeedbackInvalidServiceMode', { serviceModes });
  }
  if (code === Codes.INVALID_TIME_SPAN && startTime && endTime) {
    return say('incentiveFeedbackInvalidTime', { startTime: time(startTime), endTime: time(endTime) });
  }
  // This code also has a plain message, which is used when the engine sends no start time.
  if (code === Codes.OUT_OF_DAY_PART && startTime)
    return say('incentiveFeedbackOutOfDayPartTime', { time: time(startTime) });
  return undefined;
}

/** Why an offer or a reward doesn't apply, in the guest's words. The engine counts in cents and seconds. */
export function getEvaluationResultMessage(feedback: Feedback): string {
  const { evaluationResult, formatters, incentiveType } = feedback;
  // Codes without a plain message, unknown ones included, end at the general "not available" text.
  // It is shown only if no detailed message could be made.
  const id = plainMessageIds[evaluationResult.code] ?? 'incentiveFeedbackNotAvailable';
  return getDetailedMessage(feedback) ?? formatters.formatMessage({ id }, { incentiveType });
}
