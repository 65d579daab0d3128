/*
 * Finds a store that delivers to the guest, or works out why there is none and when to try again.
 * findDeliveringStore walks a list of candidates and asks for the quotes itself, while
 * toSearchResult translates an answer in which the store has already been chosen. Both end in the
 * same basic result, whose status is open, closed or no delivery and whose store is null unless
 * the status is open. The caller passes in the time, so that the checks of one search judge the
 * same instant.
 */
import type { DeliveryStatus, DeliveryStoreStatus } from '@/api/main/generated/schema';
import { type OrderingRules, takesMobileOrders } from './mobileOrdering';
import { getNextOpening, isHoursOfOperationValid, isRestaurantOpen } from './openingHours';
import type { Restaurant } from './restaurant';

/** The values also name the routes that tell the guest. */
export const StoreStatus = {
  OPEN: 'deliveryStoreOpen',
  CLOSED: 'deliveryStoresClosed',
  NO_DELIVERY: 'noDeliveryStores',
} as const;
export type StoreStatus = (typeof StoreStatus)[keyof typeof StoreStatus];

/**
 * Works because the API's status names equal the keys of StoreStatus; the Record type makes the
 * compiler reject an API status that has no key there.
 */
export const DeliveryStoreStatusToStoreStatusMap: Record<DeliveryStoreStatus, StoreStatus> = StoreStatus;

/** A store as the main API's search finds it. */
export type DeliveryCandidate = Restaurant & { isAvailable?: boolean | null };

export interface QuoteOutcome {
  status: DeliveryStatus;
  /** Empty, or the message about an invalid phone number. */
  error: string;
  deliverySurchargeFeeCents: number;
}

export interface DeliverySearchResult {
  storeStatus: StoreStatus;
  store: DeliveryCandidate | null;
  /** Of the last quote asked. */
  deliveryQuote?: DeliveryStatus | null;
  /** Only without a store. */
  nextEarliestOpen?: Date;
}

export interface DetailedSearchResult extends DeliverySearchResult {
  storesWithInvalidHOO: DeliveryCandidate[];
  deliveryQuoteError: string | null;
  deliveryQuoteSurchargeFeeCents: number;
}

/**
 * The rule for deliveries outside hours waives the timetable alone; a store that takes no mobile
 * orders stays unavailable.
 */
export const getIsDeliveryAvailable = (store: Restaurant, rules: OrderingRules, time: Date) =>
  takesMobileOrders(store, rules) &&
  (rules.allowsDeliveryOutsideHours || isRestaurantOpen(store.deliveryHours, time));

function earliestOpening(stores: Restaurant[], time: Date) {
  // A store without a next opening adds nothing to the list; if none has one, the result is
  // undefined.
  const openings = stores.flatMap((store) => getNextOpening(store.deliveryHours, time) ?? []);
  return openings.sort((a, b) => a.getTime() - b.getTime())[0];
}

/** Asks for one quote after the other, and stops at the first store whose courier takes the trip. */
export async function findDeliveringStore(
  candidates: readonly DeliveryCandidate[],
  askQuote: (store: DeliveryCandidate) => Promise<QuoteOutcome>,
  rules: OrderingRules,
  time: Date,
): Promise<DetailedSearchResult> {
  const storesWithInvalidHOO: DeliveryCandidate[] = [];
  // Stores that do deliver but can't take this order now. One entry is enough to report CLOSED
  // instead of NO_DELIVERY.
  const closed: DeliveryCandidate[] = [];
  let quote: QuoteOutcome | undefined;
  // A function, because quote is still undefined here and must be read when the search returns.
  const details = () => ({
    storesWithInvalidHOO,
    deliveryQuote: quote?.status ?? null,
    deliveryQuoteError: quote?.error ?? null,
    deliveryQuoteSurchargeFeeCents: quote?.deliverySurchargeFeeCents ?? 0,
  });

  for (const store of candidates) {
    // A null or missing value counts as no.
    const delivers = store.isAvailable && store.hasDelivery && store.deliveryHours;
    if (delivers && getIsDeliveryAvailable(store, rules, time)) {
      quote = await askQuote(store);
      if (quote.status === 'QUOTE_SUCCESSFUL') return { storeStatus: StoreStatus.OPEN, store, ...details() };
      // A refused quote counts like a closed store, so at 12:00 a store with hours from 08:00 to
      // 20:00 offers tomorrow's 08:00 as its next opening.
      closed.push(store);
    } else if (!isHoursOfOperationValid(store.deliveryHours)) {
      // Reached whether or not the store delivers, but not by one that was asked for a quote
      // because the rules waive its hours.
      storesWithInvalidHOO.push(store);
    } else if (delivers) {
      closed.push(store);
    }
  }

  return {
    storeStatus: closed.length > 0 ? StoreStatus.CLOSED : StoreStatus.NO_DELIVERY,
    store: null,
    ...details(),
    nextEarliestOpen: earliestOpening(closed, time),
  };
}

/** The main API's own search has got its quote before it calls a store open. */
export function toSearchResult(
  answer:
    | { storeStatus?: DeliveryStoreStatus | null; restaurant?: DeliveryCandidate | null }
    | null
    | undefined,
  time: Date,
): DeliverySearchResult {
  const store = answer?.restaurant;
  if (!store)
    return {
      storeStatus: answer?.storeStatus === 'CLOSED' ? StoreStatus.CLOSED : StoreStatus.NO_DELIVERY,
      store: null,
    };
  // A store that comes without a status is treated as not delivering, though its next opening is
  // still looked up.
  const storeStatus = DeliveryStoreStatusToStoreStatusMap[answer.storeStatus ?? 'NO_DELIVERY'];
  return storeStatus === StoreStatus.OPEN
    ? { storeStatus, store, deliveryQuote: 'QUOTE_SUCCESSFUL' }
    : { storeStatus, store: null, nextEarliestOpen: earliestOpening([store], time) };
}
