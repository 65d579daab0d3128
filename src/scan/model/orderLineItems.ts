/*
 * Turns each cart entry into one order line, and separately lists the offers of the engine that
 * the cart holds. For a line, toLine takes the ids and texts from the offer or the engine's reward
 * record, and collects the vendor configs of the products given. Vendor configs pass through one
 * filter, so that only known vendor keys reach the line. Missing data becomes an empty text or
 * object, or the optional field is left out.
 */
import { LoyaltyCartDiscountType } from '@/api/gateway/enums';
import { CartEntryType } from '@/api/main/enums';
import type { AppliedOffer } from '@/loyalty/model/appliedIncentives';
import { blockContentToPlainText } from '@/loyalty/model/blockContent';
import type { IncentiveBenefit, LegacyOffer } from '@/loyalty/model/incentives';
import { isCombo, isItem, isPicker } from '@/menu/model/menuObject';
import { ICartEntryType, type InRestaurantCartEntry } from './inRestaurantCart';

// The list for the counter, as the restaurant's till wants it.

type VendorConfigs = Record<string, unknown>;

/**
 * The ids differ by purpose: incentive.id is the engine's id, except for a legacy offer, while
 * productId is the document's own _id. The outer vendorConfigs belong to the reward or offer
 * itself, the inner ones to the products it gives.
 */
export interface InRestaurantOrderLineItem {
  incentive: {
    id: string;
    type: ICartEntryType;
    name?: string;
    description?: string;
    incentiveVendorConfigs?: VendorConfigs[];
    offerCode?: string;
    discount?: { type: LoyaltyCartDiscountType; value: number };
  };
  quantity: number;
  productId: string;
  referenceId: string;
  vendorConfigs: VendorConfigs;
}

const VENDORS_WITH_DELIVERY = ['ventrix', 'ncr', 'productNumber', 'qdi', 'rpos', 'sicom', 'tablet'];
/**
 * Each vendor in the list above also has a key for delivery, such as ncr and ncrDelivery; hdx and
 * qst have only the plain one.
 */
const VENDOR_KEYS = new Set([
  'hdx',
  'qst',
  ...VENDORS_WITH_DELIVERY.flatMap((vendor) => [vendor, `${vendor}Delivery`]),
]);

export const filterVendorConfigs = (configs?: object | null): VendorConfigs =>
  Object.fromEntries(Object.entries(configs ?? {}).filter(([key]) => VENDOR_KEYS.has(key)));

/**
 * The result is a list of one or none, so that flatMap drops products without configs.
 */
const ownConfigsOf = (benefit?: object | null) =>
  (isItem(benefit) || isCombo(benefit)) && benefit.vendorConfigs
    ? [filterVendorConfigs(benefit.vendorConfigs)]
    : [];

/** Those of every product that the benefits give; a picker gives each of its options. */
const getFilterBenefitsVendorConfigs = (
  benefits?: readonly (object | null | undefined)[] | null,
): VendorConfigs[] =>
  (benefits ?? []).flatMap((benefit) =>
    isPicker(benefit)
      ? getFilterBenefitsVendorConfigs(benefit.options?.map((choice) => choice?.option))
      : ownConfigsOf(benefit),
  );

/**
 * A legacy offer names its product in option; the other types name theirs in incentives.
 */
function getIncentiveVendorConfigs({ type, details: { offer, reward } }: InRestaurantCartEntry) {
  const incentiveVendorConfigs =
    type === ICartEntryType.LEGACY_OFFER
      ? ownConfigsOf(offer?.option)
      : getFilterBenefitsVendorConfigs((reward ?? offer)?.incentives);
  // When there are none this returns false, and spreading false into the line adds no key.
  return incentiveVendorConfigs.length > 0 && { incentiveVendorConfigs };
}

/**
 * Any type other than PERCENTAGE, even a missing one, counts as AMOUNT, and a missing value
 * becomes 0.
 */
const toDiscount = ({ discountType, discountValue }: IncentiveBenefit) => ({
  type:
    discountType?.toUpperCase() === LoyaltyCartDiscountType.PERCENTAGE
      ? LoyaltyCartDiscountType.PERCENTAGE
      : LoyaltyCartDiscountType.AMOUNT,
  value: discountValue || 0,
});

/**
 * Only the first discount among the incentives is used. The offerCode and discount keys are left
 * out when the offer has none.
 */
function describeOffer(offer: LegacyOffer, type: ICartEntryType) {
  const discount = offer.incentives?.find(({ __typename }) => __typename === CartEntryType.OFFERDISCOUNT);
  return {
    id: type === ICartEntryType.OFFER ? (offer.loyaltyEngineId ?? '') : offer._id,
    name: blockContentToPlainText(offer.name?.localeRaw),
    description: blockContentToPlainText(offer.description?.localeRaw),
    ...(offer.shortCode && { offerCode: offer.shortCode }),
    ...(discount && { discount: toDiscount(discount) }),
  };
}

/**
 * The type is written after both spreads, so nothing in them can replace it.
 */
function toLine(entry: InRestaurantCartEntry): InRestaurantOrderLineItem {
  const { type, quantity, referenceId } = entry;
  const { offer, reward, engineReward } = entry.details;
  const document = reward ?? offer;
  return {
    incentive: {
      ...(offer ? describeOffer(offer, type) : { id: engineReward?.id ?? '' }),
      ...getIncentiveVendorConfigs(entry),
      type,
    },
    quantity,
    productId: document?._id ?? '',
    referenceId,
    vendorConfigs: filterVendorConfigs(document?.vendorConfigs),
  };
}

export const generateOrderLineItems = (cart: readonly InRestaurantCartEntry[]) => cart.map(toLine);

/**
 * Legacy offers and rewards are left out; cartId and cmsId both take the document's _id.
 */
export const getAppliedOffersFromInRestaurantCart = (cart: readonly InRestaurantCartEntry[]) =>
  cart.flatMap(({ type, details: { offer } }): AppliedOffer[] =>
    type === ICartEntryType.OFFER && offer
      ? [{ id: offer.loyaltyEngineId, cartId: offer._id, isStackable: offer.isStackable, cmsId: offer._id }]
      : [],
  );
