/*
 * Describes an order as GraphQL fragments built in layers: a cart line is the base, a cart entry
 * nests that line through several child levels, and the order combines cart entries with a
 * delivery. Each fragment exists twice, as a result type and as a string given to lazyDocument,
 * and the two must change together because only the type argument ties them. The result types are
 * written out in full and do not refer to each other, so a new cart line field has to be added at
 * each nesting level.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * A union of string literals exists only at compile time, so there is no object to loop over at
 * run time. The result types below use the ./schema type of the same name; adding a member here
 * alone does not widen them.
 */
export type CartEntryType =
  | 'Combo'
  | 'ComboSlot'
  | 'Donation'
  | 'Item'
  | 'ItemOption'
  | 'ItemOptionModifier'
  | 'OfferCombo'
  | 'OfferDiscount'
  | 'OfferItem';

/**
 * Members are in alphabetical order, which is not the order of a delivery's progress, so position
 * must not be used to compare stages. The prefixes split them into three groups: DRIVER_, ORDER_
 * and QUOTE_. Failure-like values occur in more than one group, for example ORDER_ERROR and
 * QUOTE_ERROR, so testing for a single error value misses the others.
 */
export type DeliveryStatus =
  | 'DRIVER_ASSIGNED'
  | 'DRIVER_AT_CUSTOMER'
  | 'DRIVER_AT_STORE'
  | 'DRIVER_STARTING'
  | 'DRIVER_UNASSIGNED'
  | 'ORDER_ABANDONED'
  | 'ORDER_CANCELLED'
  | 'ORDER_CREATED'
  | 'ORDER_DROPPED_OFF'
  | 'ORDER_ERROR'
  | 'ORDER_PICKED_UP'
  | 'ORDER_TIMEOUT'
  | 'QUOTE_ERROR'
  | 'QUOTE_REQUESTED'
  | 'QUOTE_SUCCESSFUL'
  | 'QUOTE_UNAVAILABLE';

/**
 * Serves as the name of a row in cart.discounts. Rows come as an array, so one is found by
 * matching name and not by index, and the type neither promises that a given name is present nor
 * that it occurs once.
 */
export type DiscountType =
  | 'ALL_DISCOUNTS'
  | 'COMBO_AND_OFFER_DISCOUNTS'
  | 'REWARDS_DISCOUNTS';

/**
 * Sorted alphabetically, not by sequence. INSERT, PRICE, REFUND and UPDATE each have a REQUESTED,
 * SUCCESSFUL and ERROR form, but the pattern does not hold throughout: PAYMENT adds REQUIRED,
 * CATERING has PLACED and DECLINED but no REQUESTED, and VALIDATION has only ERROR. Code that
 * derives a status by joining a prefix and a suffix can therefore produce a string outside this
 * union.
 */
export type OrxOrderStatus =
  | 'CATERING_DECLINED'
  | 'CATERING_ERROR'
  | 'CATERING_PLACED'
  | 'CATERING_SUCCESSFUL'
  | 'INSERT_ERROR'
  | 'INSERT_REQUESTED'
  | 'INSERT_SUCCESSFUL'
  | 'PAYMENT_ERROR'
  | 'PAYMENT_REQUESTED'
  | 'PAYMENT_REQUIRED'
  | 'PAYMENT_SUCCESSFUL'
  | 'PRICE_ERROR'
  | 'PRICE_REQUESTED'
  | 'PRICE_SUCCESSFUL'
  | 'REFUND_ERROR'
  | 'REFUND_REQUESTED'
  | 'REFUND_SUCCESSFUL'
  | 'UPDATE_ERROR'
  | 'UPDATE_REQUESTED'
  | 'UPDATE_SUCCESSFUL'
  | 'VALIDATION_ERROR';

/**
 * Delivery appears in two members, DELIVERY and CATERING_DELIVERY, so a comparison with 'DELIVERY'
 * alone does not match catering orders.
 */
export type ServiceMode =
  | 'CATERING_DELIVERY'
  | 'CATERING_PICKUP'
  | 'CURBSIDE'
  | 'DELIVERY'
  | 'DRIVE_THRU'
  | 'EAT_IN'
  | 'TAKEOUT';

/**
 * delivery, fulfillmentDetails, loyaltyTransaction and cart.payment may each be null and need a
 * check, while cart and its arrays are typed as present. unavailableCartEntries holds only lineId
 * and name, so its items cannot be used as CartLineFragment; more detail has to be looked up by
 * lineId. Totals, taxes and fees carry a Cents suffix, but an entry's price and a discount's value
 * do not, so the type says nothing of their unit. fireOrderIn can be 0 or null, and a truthiness
 * test would merge the two.
 */
export type OrderFragment = { orxOrderId: string, _id: string, status: Types.OrxOrderStatus, createdAt: string, updatedAt: string, fireOrderIn: number | null, orderNumberFormatted: string | null, cart: { posVendor: string | null, serviceMode: Types.ServiceMode, storeId: string, subTotalCents: number, taxCents: number, ticketNumber: string | null, totalCents: number, cartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, reorderCartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, unavailableCartEntries: Array<{ lineId: string, name: string }>, discounts: Array<{ name: Types.DiscountType, value: number }>, donations: Array<{ name: string, totalCents: number }>, fees: Array<{ name: string, totalCents: number }>, payment: { cardType: string | null } | null, storeAddress: { addressLine1: string, addressLine2: string | null, city: string, state: string, zip: string } }, delivery: { status: Types.DeliveryStatus, instructions: string | null, feeCents: number, feeDiscountCents: number, quotedFeeCents: number, baseDeliveryFeeCents: number, deliverySurchargeFeeCents: number, geographicalFeeCents: number, serviceFeeCents: number, smallCartFeeCents: number, tipCents: number, driver: { latitude: number, longitude: number } | null, courier: { name: string | null, phoneNumber: string | null } | null, tracking: { orderUuid: string, shareUuid: string } | null, pickup: { latitude: number, longitude: number }, dropoff: { addressLine1: string | null, addressLine2: string | null, city: string | null, phoneNumber: string | null, state: string | null, zip: string | null, latitude: number | null, longitude: number | null, arrivalTime: string | null, beforeTime: string | null } } | null, fulfillmentDetails: { pickupQrCode: string | null, pickupPin: string | null } | null, loyaltyTransaction: { rewardsUsed: number, pointsEarned: number, bonusPointsEarned: number } | null };

/**
 * pickup always has coordinates by type, whereas dropoff is present but each of its fields may be
 * null, latitude and longitude included. driver, courier and tracking can be null independently of
 * one another, so having a courier does not imply a driver position. All fee fields are non-null
 * numbers; a missing charge cannot show up as null.
 */
export type DeliveryFragment = { status: Types.DeliveryStatus, instructions: string | null, feeCents: number, feeDiscountCents: number, quotedFeeCents: number, baseDeliveryFeeCents: number, deliverySurchargeFeeCents: number, geographicalFeeCents: number, serviceFeeCents: number, smallCartFeeCents: number, tipCents: number, driver: { latitude: number, longitude: number } | null, courier: { name: string | null, phoneNumber: string | null } | null, tracking: { orderUuid: string, shareUuid: string } | null, pickup: { latitude: number, longitude: number }, dropoff: { addressLine1: string | null, addressLine2: string | null, city: string | null, phoneNumber: string | null, state: string | null, zip: string | null, latitude: number | null, longitude: number | null, arrivalTime: string | null, beforeTime: string | null } };

/**
 * Five levels deep: the entry itself plus four nested children arrays. The innermost item has no
 * children key, so a recursive walker must treat the key as optional and not only as a possibly
 * empty array. On the upper four levels children is a non-null array, so an entry without children
 * is expected to give an empty one.
 */
export type CartEntryFragment = { lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> };

/**
 * The fields of one line without its children, suited to code that handles a single entry at
 * whatever depth. A CartEntryFragment can be passed where this is expected, since it has all these
 * fields and more. vendorConfigs, offerVendorConfigs and productHierarchy are unknown and must be
 * narrowed before use. isDonation, isExtra and redeemable can be null, so !redeemable is true for
 * null as well as for false.
 */
export type CartLineFragment = { lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string };

/**
 * _id is an alias of lineId, and lineId is also selected under its own name, so a line with lineId
 * 'a1' comes back with both keys set to 'a1'. The second type argument is unknown because the
 * fragment declares no variables.
 */
export const CartLineFragmentDoc = lazyDocument<CartLineFragment, unknown>("fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}");
/**
 * The nesting is spelled out because GraphQL forbids a fragment from spreading itself, directly or
 * through another. Counting the CartLine spreads gives the depth: one for the entry and four
 * inside children, so five. Data on a sixth level is not requested, and the response gives no sign
 * that it was left out. Going deeper takes another children block here, in OrderFragmentDoc, and
 * in both result types.
 */
export const CartEntryFragmentDoc = lazyDocument<CartEntryFragment, unknown>("fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}");
/**
 * This selection is repeated word for word inside OrderFragmentDoc, so a field added only here
 * would not reach orders loaded through that document.
 */
export const DeliveryFragmentDoc = lazyDocument<DeliveryFragment, unknown>("fragment DeliveryFragment on Delivery{status instructions feeCents feeDiscountCents quotedFeeCents baseDeliveryFeeCents deliverySurchargeFeeCents geographicalFeeCents serviceFeeCents smallCartFeeCents tipCents driver{latitude longitude}courier{name phoneNumber}tracking{orderUuid shareUuid}pickup{latitude longitude}dropoff{addressLine1 addressLine2 city phoneNumber state zip latitude longitude arrivalTime beforeTime}}");
/**
 * Carries the definitions of every fragment it needs, including CartLine, which it reaches only
 * through CartEntryFragment. CartEntryFragment is spread twice, for cartEntries and
 * reorderCartEntries, yet defined once, because fragment names must be unique within a document.
 * For the same reason, joining this string with CartEntryFragmentDoc or DeliveryFragmentDoc in one
 * request would be invalid. Unlike the alias on a cart line, _id on the order is a field of its
 * own beside orxOrderId, so the two should not be assumed equal.
 */
export const OrderFragmentDoc = lazyDocument<OrderFragment, unknown>("fragment OrderFragment on Order{orxOrderId _id status createdAt updatedAt fireOrderIn orderNumberFormatted cart{cartEntries{...CartEntryFragment}reorderCartEntries{...CartEntryFragment}unavailableCartEntries{lineId name}discounts{name value}donations{name totalCents}fees{name totalCents}payment{cardType}posVendor serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeId subTotalCents taxCents ticketNumber totalCents}delivery{...DeliveryFragment}fulfillmentDetails{pickupQrCode pickupPin}loyaltyTransaction{rewardsUsed pointsEarned bonusPointsEarned}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment DeliveryFragment on Delivery{status instructions feeCents feeDiscountCents quotedFeeCents baseDeliveryFeeCents deliverySurchargeFeeCents geographicalFeeCents serviceFeeCents smallCartFeeCents tipCents driver{latitude longitude}courier{name phoneNumber}tracking{orderUuid shareUuid}pickup{latitude longitude}dropoff{addressLine1 addressLine2 city phoneNumber state zip latitude longitude arrivalTime beforeTime}}");
