/*
 * Fetches a user's orders, as a resumable list or singly by id, and describes the shape of what
 * comes back. Both queries spread the same PastOrder fragment, which spreads ReorderEntry, which
 * in turn spreads ReorderLine, so a list item and a single order have the same fields. Fragment
 * text is copied into every document that depends on it, and its fields are written out again in
 * each result type. A change to a fragment therefore has to be made in all those strings and types
 * together, or the declared shape stops matching the data.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Tags entries in cartEntries, in reorderCartEntries and at each nested children level. The result
 * types below refer to Types.CartEntryType from the schema import, not to this local union, so
 * keep the two in step when a value is added or removed.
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
 * Read from delivery.status. The delivery object itself is nullable while its status is not, so
 * test delivery first; there is no status value here that stands for an order without a delivery.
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
 * Serves in both directions: as the orderStatuses filter sent with the list query and as the
 * status of each order returned. A new value therefore affects callers that build filters as well
 * as code that switches over a returned status.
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
 * Like the order status, this is both a filter value and a returned one, where it sits on the cart
 * rather than on the order itself. Delivery and pickup each have a separate catering value, so a
 * test for 'DELIVERY' alone doesn't match 'CATERING_DELIVERY'.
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
 * Every variable may be left out, so an empty object is a valid argument for the list query.
 */
export type GetUserOrdersQueryVariables = Exact<{
  /**
   * Declared as Int in the query text, so it must be a whole number even though TypeScript accepts
   * any number: 10 passes, 10.5 is rejected when GraphQL coerces the variables.
   */
  limit?: number | null | undefined;
  /**
   * A single value is allowed because GraphQL coerces it to a list of one: 'PRICE_ERROR' is
   * equivalent to ['PRICE_ERROR']. The list may be null, but its elements may not, as the query
   * declares [OrxOrderStatus!].
   */
  orderStatuses?: Array<Types.OrxOrderStatus> | Types.OrxOrderStatus | null | undefined;
  serviceModes?: Array<Types.ServiceMode> | Types.ServiceMode | null | undefined;
  shouldFilterByRegion?: boolean | null | undefined;
  /**
   * Has the same type as userOrders.resumeAfter in the result, so the value from one response can
   * be passed straight into the next request. Leave it out for the first request.
   */
  resumeAfter?: string | null | undefined;
}>;


/**
 * The userOrders object and its orders array are non-null, so a user without orders is represented
 * by an empty array rather than by null. Only resumeAfter can be null at this level. The array
 * items have the PastOrder shape, written out in full instead of referring to PastOrderFragment.
 */
export type GetUserOrdersQuery = { userOrders: { count: number, resumeAfter: string | null, orders: Array<{ orxOrderId: string, status: Types.OrxOrderStatus, createdAt: string, updatedAt: string, fireOrderIn: number | null, orderNumberFormatted: string | null, cart: { posVendor: string | null, serviceMode: Types.ServiceMode, storeId: string, ticketNumber: string | null, totalCents: number, cartEntries: Array<{ lineId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, isDonation: boolean | null }>, reorderCartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null }> }> }> }> }>, storeAddress: { addressLine1: string, addressLine2: string | null, city: string, state: string, zip: string } }, delivery: { status: Types.DeliveryStatus } | null }> } };

export type GetUserOrderQueryVariables = Exact<{
  /**
   * GraphQL's ID type accepts a string or an integer as input, hence the union. Results give the
   * same identifier as a string in orxOrderId, so convert before comparing: 42 === '42' is false.
   */
  id: string | number;
}>;


/**
 * Unlike userOrders in the list query, order can be null even when the request succeeds, so check
 * it before reading the cart. When present it has the same fields as one item of the list.
 */
export type GetUserOrderQuery = { order: { orxOrderId: string, status: Types.OrxOrderStatus, createdAt: string, updatedAt: string, fireOrderIn: number | null, orderNumberFormatted: string | null, cart: { posVendor: string | null, serviceMode: Types.ServiceMode, storeId: string, ticketNumber: string | null, totalCents: number, cartEntries: Array<{ lineId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, isDonation: boolean | null }>, reorderCartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null }> }> }> }> }>, storeAddress: { addressLine1: string, addressLine2: string | null, city: string, state: string, zip: string } }, delivery: { status: Types.DeliveryStatus } | null } | null };

/**
 * The cart holds two views of its lines with different fields. cartEntries is flat and carries
 * price but no sanityId, while reorderCartEntries carries sanityId, vendor configs and nested
 * children but no price. They share lineId, type, name, quantity and isDonation. The total is in
 * cents, so a totalCents of 1299 means 12.99 in a currency with two decimals. Timestamps arrive as
 * strings and need parsing before date arithmetic.
 */
export type PastOrderFragment = { orxOrderId: string, status: Types.OrxOrderStatus, createdAt: string, updatedAt: string, fireOrderIn: number | null, orderNumberFormatted: string | null, cart: { posVendor: string | null, serviceMode: Types.ServiceMode, storeId: string, ticketNumber: string | null, totalCents: number, cartEntries: Array<{ lineId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, isDonation: boolean | null }>, reorderCartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null }> }> }> }> }>, storeAddress: { addressLine1: string, addressLine2: string | null, city: string, state: string, zip: string } }, delivery: { status: Types.DeliveryStatus } | null };

/**
 * One entry with four levels of children below it, five levels in all. The innermost level has no
 * children field, so code that walks the tree recursively must accept its absence, and an entry
 * nested deeper than that is not fetched. Children arrays are non-null at the levels that have
 * them, so a line without children should be handled as an empty array.
 */
export type ReorderEntryFragment = { lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null }> }> }> }> };

/**
 * The fields repeated at each level of a reorder tree. Both config fields are typed unknown, so
 * they must be narrowed or validated before use. The two flags can be null as well as false; a
 * truthiness test treats both the same, but a comparison with false does not.
 */
export type ReorderLineFragment = { lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, isDonation: boolean | null, isExtra: boolean | null };

/**
 * The second type argument is unknown because a fragment declares no variables of its own. A
 * fragment also can't be executed alone; it needs an operation that spreads it. Adding a field
 * here means adding it to the five strings that contain ReorderLine and to 21 places in the types:
 * five levels in each of four nested types, plus ReorderLineFragment itself.
 */
export const ReorderLineFragmentDoc = lazyDocument<ReorderLineFragment, unknown>("fragment ReorderLine on CartEntries{lineId sanityId type name quantity image url pickerSelections vendorConfigs offerVendorConfigs isDonation isExtra}");
/**
 * The nesting is spelled out by hand because GraphQL forbids a fragment from spreading itself, so
 * unlimited depth can't be expressed. To fetch one more level, add another children selection in
 * each string holding ReorderEntry and extend the matching types. The ReorderLine definition is
 * appended because a spread must be defined within the same document.
 */
export const ReorderEntryFragmentDoc = lazyDocument<ReorderEntryFragment, unknown>("fragment ReorderEntry on CartEntries{...ReorderLine children{...ReorderLine children{...ReorderLine children{...ReorderLine children{...ReorderLine}}}}}fragment ReorderLine on CartEntries{lineId sanityId type name quantity image url pickerSelections vendorConfigs offerVendorConfigs isDonation isExtra}");
/**
 * Spreads only ReorderEntry directly, yet must also include ReorderLine, since ReorderEntry
 * depends on it. The order of definitions doesn't matter to GraphQL, which resolves fragments by
 * name.
 */
export const PastOrderFragmentDoc = lazyDocument<PastOrderFragment, unknown>("fragment PastOrder on Order{orxOrderId status createdAt updatedAt fireOrderIn orderNumberFormatted cart{cartEntries{lineId type name quantity price isDonation}reorderCartEntries{...ReorderEntry}posVendor serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeId ticketNumber totalCents}delivery{status}}fragment ReorderLine on CartEntries{lineId sanityId type name quantity image url pickerSelections vendorConfigs offerVendorConfigs isDonation isExtra}fragment ReorderEntry on CartEntries{...ReorderLine children{...ReorderLine children{...ReorderLine children{...ReorderLine children{...ReorderLine}}}}}");
/**
 * The missing commas and spaces are valid: GraphQL ignores commas, and a dollar sign starts a new
 * token, so Int$orderStatuses reads as a type followed by the next variable. The directives apply
 * to the whole operation, not to one field. TypeScript doesn't compare this string with the type
 * arguments, so edit both together.
 */
export const GetUserOrdersDocument = lazyDocument<GetUserOrdersQuery, GetUserOrdersQueryVariables>("query GetUserOrders($limit:Int$orderStatuses:[OrxOrderStatus!]$serviceModes:[ServiceMode!]$shouldFilterByRegion:Boolean$resumeAfter:String)@gateway@authRequired{userOrders(limit:$limit orderStatuses:$orderStatuses serviceModes:$serviceModes shouldFilterByRegion:$shouldFilterByRegion resumeAfter:$resumeAfter){count resumeAfter orders{...PastOrder}}}fragment ReorderLine on CartEntries{lineId sanityId type name quantity image url pickerSelections vendorConfigs offerVendorConfigs isDonation isExtra}fragment ReorderEntry on CartEntries{...ReorderLine children{...ReorderLine children{...ReorderLine children{...ReorderLine children{...ReorderLine}}}}}fragment PastOrder on Order{orxOrderId status createdAt updatedAt fireOrderIn orderNumberFormatted cart{cartEntries{lineId type name quantity price isDonation}reorderCartEntries{...ReorderEntry}posVendor serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeId ticketNumber totalCents}delivery{status}}");
/**
 * Here the variable is called id while the field argument is orxOrderId; callers supply id. The
 * fragment definitions must match those in the list query for the two results to stay
 * interchangeable.
 */
export const GetUserOrderDocument = lazyDocument<GetUserOrderQuery, GetUserOrderQueryVariables>("query GetUserOrder($id:ID!)@gateway@authRequired{order(orxOrderId:$id){...PastOrder}}fragment ReorderLine on CartEntries{lineId sanityId type name quantity image url pickerSelections vendorConfigs offerVendorConfigs isDonation isExtra}fragment ReorderEntry on CartEntries{...ReorderLine children{...ReorderLine children{...ReorderLine children{...ReorderLine children{...ReorderLine}}}}}fragment PastOrder on Order{orxOrderId status createdAt updatedAt fireOrderIn orderNumberFormatted cart{cartEntries{lineId type name quantity price isDonation}reorderCartEntries{...ReorderEntry}posVendor serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeId ticketNumber totalCents}delivery{status}}");
