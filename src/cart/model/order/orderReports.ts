/*
 * Prepares what is recorded of an order: fee figures for analytics, and the cart as JSON for the
 * log. Both only read their input, and the two don't depend on each other.
 */
import type { PurchaseDetails } from '@/core/analytics/analyticsContext';
import { isRecord } from '@/core/utils/general';
import type { CartEntry } from '../cartEntry';
import { type DeliveryFees, netDeliveryFee } from '../pricing/totals';

// What analytics and the log are told of an order.

export function getPurchaseDetails(purchase: {
  delivery?: DeliveryFees | null;
  currencyCode: string;
  /**
   * In seconds; the report rounds it to whole minutes, so 90 becomes 2.
   */
  fireOrderIn: number;
  barcode?: string | null;
}): PurchaseDetails {
  // An absent delivery or fee counts as 0, which keeps the sum below a number.
  const fee = (name: keyof DeliveryFees) => purchase.delivery?.[name] ?? 0;
  return {
    currencyCode: purchase.currencyCode,
    quotedFeeCents: fee('quotedFeeCents'),
    baseDeliveryFeeCents: fee('baseDeliveryFeeCents'),
    deliverySurchargeFeeCents: fee('deliverySurchargeFeeCents'),
    totalDeliveryOrderFeesCents:
      fee('baseDeliveryFeeCents') +
      fee('deliverySurchargeFeeCents') +
      fee('serviceFeeCents') +
      fee('smallCartFeeCents') +
      fee('geographicalFeeCents') -
      fee('feeDiscountCents'),
    deliveryFeeCents: netDeliveryFee(purchase.delivery ?? {}),
    deliveryFeeDiscountCents: fee('feeDiscountCents'),
    deliveryGeographicalFeeCents: fee('geographicalFeeCents'),
    deliveryServiceFeeCents: fee('serviceFeeCents'),
    deliverySmallCartFeeCents: fee('smallCartFeeCents'),
    fireOrderInMinutes: Math.round(purchase.fireOrderIn / 60),
    // The whole barcode can pay at the counter.
    activeLoyaltyCard: purchase.barcode?.slice(-4) ?? '',
  };
}

const withoutEmptyFields = (config: unknown) =>
  Object.fromEntries(Object.entries(isRecord(config) ? config : {}).filter(([, value]) => value !== null));

/** The lines without their pictures, and with the product codes of the store's own tills only. */
export function describeCartForLog(entries: readonly CartEntry[], vendor: string | null) {
  // JSON.stringify calls this for members at every depth, so nested children are shortened too.
  // Returning undefined removes the member, which is how pictures go, and all product codes when
  // there is no vendor.
  const shorten = (key: string, value: unknown) => {
    if (key === 'image') return undefined;
    if (key !== 'vendorConfigs' || !isRecord(value)) return value;
    return vendor ? { [vendor]: withoutEmptyFields(value[vendor]) } : undefined;
  };
  // A circular reference, for one, makes JSON.stringify throw. The caller then gets a text with
  // the error, so logging doesn't break the order.
  try {
    return JSON.stringify(entries, shorten, 1);
  } catch (error) {
    return `UNKNOWN due to ERROR: ${error}`;
  }
}
