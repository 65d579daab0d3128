/*
 * Types the GraphQL operations on orders and builds a document for each: recommending items,
 * pricing, committing and firing an order, and reading orders or their delivery. Inputs and unions
 * come first, then the variables and result types of each operation, then the documents, which
 * hand lazyDocument the two types and the query text. The text is a plain string, so the compiler
 * can't compare it with the types, and a field changed in one has to be changed in the other.
 * Pricing takes no order id and returns orxOrderId, which committing, firing and reading by id
 * then need.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Each field may be left out, undefined or null, so even an empty object type-checks. GraphQL
 * tells a field that is left out from one sent as null, and JSON drops undefined, so undefined
 * counts as left out while null reaches the server.
 */
export type AdyenInput = {
  accountIdentifier?: string | null | undefined;
  /**
   * Typed unknown, so the compiler takes a string, an object or anything else here and checks
   * nothing about its form.
   */
  encryptedPayload?: unknown;
  paymentToken?: string | null | undefined;
  paymentType?: AdyenPaymentType | null | undefined;
  savePaymentMethod?: boolean | null | undefined;
};

/**
 * A union of string literals and not an enum, so nothing of it exists at run time: it can't be
 * looped over, and a plain string has to be narrowed before it fits.
 */
export type AdyenPaymentType =
  | 'APPLE_PAY'
  | 'GOOGLE_PAY';

/**
 * Nothing is required here, whereas AppliedRewardInput insists on cartId, its own id and a count.
 * An offer that lacks its ids still compiles, so the caller has to make sure that it names
 * something.
 */
export type AppliedOfferInput = {
  cartId?: string | null | undefined;
  id?: string | number | null | undefined;
  sanityId?: string | null | undefined;
  /**
   * Filled in when the offer replaces something; the details sit in their own object, so an offer
   * without a swap just leaves this out.
   */
  swap?: OfferSwapInput | null | undefined;
  type?: OfferType | null | undefined;
};

/**
 * Ties a reward to a cart line through cartId and says how often it is used. PriceOrderInput takes
 * a list of these under rewardsApplied, next to the separate redeemReward flag, and the types
 * don't make the two agree.
 */
export type AppliedRewardInput = {
  cartId: string;
  rewardId: string | number;
  sanityId?: string | null | undefined;
  /**
   * Has no default, so a reward that is used once still has to send 1.
   */
  timesApplied: number;
};

/**
 * Names its parts locality, region and postalCode where the delivery and store addresses say city,
 * state and zip. The three types share country and have only optional fields, so a variable
 * holding one of the others can be assigned here without a compile error, and its city, state and
 * zip would go along under names this input doesn't have. Map the fields by hand.
 */
export type BillingAddressInput = {
  country?: string | null | undefined;
  locality?: string | null | undefined;
  postalCode?: string | null | undefined;
  region?: string | null | undefined;
  streetAddress?: string | null | undefined;
  unitNumber?: string | null | undefined;
};

/**
 * These are strings so that leading zeros survive: last digits of "0042" would turn into 42 as a
 * number, and a month of "04" into 4. CommitOrderInput has the same four names at its top level.
 */
export type CardMetadataInput = {
  ccBin?: string | null | undefined;
  ccExpiryMonth?: string | null | undefined;
  ccExpiryYear?: string | null | undefined;
  ccLast4?: string | null | undefined;
};

/**
 * A cart line that holds further lines of the same type, to any depth. The order queries can't
 * follow it without limit: they select an entry and four levels of children, so a sixth level
 * could be sent but would not be read back.
 */
export type CartEntryInput = {
  children?: Array<CartEntryInput> | null | undefined;
  image?: string | null | undefined;
  isDonation?: boolean | null | undefined;
  isExtra?: boolean | null | undefined;
  /**
   * Required, because it identifies the line within the cart. The queries select it twice, once
   * under its own name and once as _id.
   */
  lineId: string | number;
  /**
   * Optional when sent, although the results declare a line's name as a string that is never null.
   */
  name?: string | null | undefined;
  offerVendorConfigs?: unknown;
  /**
   * One string, unlike the vendor configs, so selections with a structure have to be turned into
   * text before they are sent.
   */
  pickerSelections?: string | null | undefined;
  /**
   * May be null both here and in the results, so code that adds up lines has to decide what a
   * missing price counts for; null times a quantity gives 0 in JavaScript without any error.
   */
  price?: number | null | undefined;
  productHierarchy?: unknown;
  /**
   * The type is a bare number, so 0, negatives and fractions compile too; any limit has to be kept
   * by the caller or the server.
   */
  quantity: number;
  /**
   * Required on a cart line, while offers and rewards may leave theirs out. A number is accepted
   * on the way in, but the results type it as a string.
   */
  sanityId: string | number;
  type: CartEntryType;
  url?: string | null | undefined;
  vendorConfigs?: unknown;
};

/**
 * Says what a line is, at every level of the tree, both in what is sent and in what is read back.
 * The values are in mixed case, unlike the upper-case unions around them, and matching is exact:
 * 'Item' fits and 'ITEM' doesn't. OfferItem and OfferCombo are values of their own, so a test for
 * 'Item' alone passes them by.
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
 * The delivery half of a commit, sent beside CommitOrderInput as its own variable. It differs from
 * PriceDeliveryInput in that the drop-off may be missing and there is no quoteId, so the two
 * objects can't simply be swapped.
 */
export type CommitDeliveryInput = {
  dropoff?: DeliveryWaypointInput | null | undefined;
  instructions?: string | null | undefined;
  pushNotification?: boolean | null | undefined;
  /** Keep the drop-off among the guest's addresses. */
  shouldSave?: boolean | null | undefined;
  /**
   * A whole amount in cents: a tip of 3.50 is sent as 350. Pricing takes a tip as well, and
   * nothing in the types keeps the two equal, so a tip changed between the calls has to be passed
   * on here.
   */
  tipCents?: number | null | undefined;
};

/**
 * Turns an order that has been priced into a committed one. Only orxOrderId is required. Payment
 * details fit in two places, the flat fields here and the nested payment object, and several names
 * occur in both, such as billingAddress, fullName, applePayDetails and googlePayDetails. The
 * compiler allows both to be filled with different values, so a caller should settle on one.
 */
export type CommitOrderInput = {
  applePayDetails?: unknown;
  billingAddress?: BillingAddressInput | null | undefined;
  ccBin?: string | null | undefined;
  ccExpiryMonth?: string | null | undefined;
  ccExpiryYear?: string | null | undefined;
  ccLast4?: string | null | undefined;
  chaseProfileId?: string | null | undefined;
  creditType?: string | null | undefined;
  fdAccessToken?: string | null | undefined;
  /** A stored account, or the id of a phone wallet. */
  fdAccountId?: string | null | undefined;
  /** These stand for a card that was typed once. */
  fdNonce?: string | null | undefined;
  /**
   * The name gives no unit. FireOrder sends its delay as timeInSeconds and reads a field of this
   * same name back, where it can be null.
   */
  fireOrderIn?: number | null | undefined;
  fullName?: string | null | undefined;
  googlePayDetails?: unknown;
  /**
   * Despite its name this isn't the cart: it can carry the service mode and nothing else.
   */
  order?: CommittedCartInput | null | undefined;
  /**
   * The id that PriceOrder returned, and the one thing that links this call to the cart priced
   * before. Without an earlier pricing call there is no value to put here.
   */
  orxOrderId: string | number;
  /**
   * Groups the payment details by processor, as opposed to the flat fields of this input. It is
   * optional, so a commit with no payment at all still compiles.
   */
  payment?: OrderPaymentInput | null | undefined;
  /** Don't refuse it for following an earlier order too soon. */
  skipCoolingPeriod?: boolean | null | undefined;
  storeEmail?: string | null | undefined;
  threeDSDetails?: ThreeDsDetailsInput | null | undefined;
};

/**
 * The entries and totals aren't sent again on commit; they belong to the order that orxOrderId
 * points to. A cart changed after pricing therefore isn't carried by this call and has to be
 * priced again.
 */
export type CommittedCartInput = {
  serviceMode?: ServiceMode | null | undefined;
};

/**
 * Where the delivery stands, as distinct from OrxOrderStatus, which describes the order. Both come
 * back in one reply, as order.delivery.status and order.status, and the values starting with
 * ORDER_ here still belong to the delivery. The list is alphabetical, so a position in it says
 * nothing about progress: DRIVER_AT_CUSTOMER stands before DRIVER_AT_STORE. Code that shows steps
 * needs an order of its own.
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
 * The drop-off for both pricing and committing. Every part is optional, so requiring a dropoff, as
 * PriceDeliveryInput does, still lets an empty object through, and a usable address has to be
 * checked before the call.
 */
export type DeliveryWaypointInput = {
  addressLine1?: string | null | undefined;
  addressLine2?: string | null | undefined;
  city?: string | null | undefined;
  country?: string | null | undefined;
  /**
   * Latitude and longitude are independent, so one can be sent without the other. Zero is a real
   * coordinate: test for null or undefined, because a truthiness test would discard a point on the
   * equator.
   */
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  phoneNumber?: string | null | undefined;
  /**
   * The street and its number have fields of their own here beside addressLine1, and the types
   * don't keep the two forms in step.
   */
  route?: string | null | undefined;
  state?: string | null | undefined;
  streetNumber?: string | null | undefined;
  zip?: string | null | undefined;
};

/**
 * Labels the entries of cart.discounts, each of which has a value. Find an entry by its name and
 * not by its index, since the result type promises neither an order nor that each label is
 * present.
 */
export type DiscountType =
  | 'ALL_DISCOUNTS'
  | 'COMBO_AND_OFFER_DISCOUNTS'
  | 'REWARDS_DISCOUNTS';

/**
 * Holds the same fdAccessToken and fdNonce that CommitOrderInput has at its top level, but the
 * account goes under accountIdentifier here and under fdAccountId there.
 */
export type FirstDataInput = {
  accountIdentifier?: string | null | undefined;
  fdAccessToken?: string | null | undefined;
  fdNonce?: string | null | undefined;
};

/**
 * The two sides and the kind of swap are plain strings, so the compiler can't catch from and to
 * being exchanged or a swapType that is misspelled.
 */
export type OfferSwapInput = {
  cartId?: string | null | undefined;
  from?: string | null | undefined;
  swapType?: string | null | undefined;
  to?: string | null | undefined;
};

export type OfferType =
  | 'GLOBAL'
  | 'PERSONALIZED';

/**
 * A subset of AdyenInput, without paymentToken and paymentType. Because TypeScript compares
 * shapes, an AdyenInput held in a variable is accepted here as well, so the compiler won't notice
 * a payload placed under the wrong processor.
 */
export type OrbitalInput = {
  accountIdentifier?: string | null | undefined;
  encryptedPayload?: unknown;
  savePaymentMethod?: boolean | null | undefined;
};

/** One of the inputs by processor, or cash. */
export type OrderPaymentInput = {
  /**
   * The choice between processors isn't enforced by the type: an object with two of them filled
   * compiles, and so does one with none. Code that builds it should clear the others when the
   * guest changes the way of paying.
   */
  adyenInput?: AdyenInput | null | undefined;
  applePayDetails?: unknown;
  billingAddress?: BillingAddressInput | null | undefined;
  /**
   * Cash has no input object of its own, just this flag, so looking for a filled processor input
   * isn't enough to tell whether a payment was chosen.
   */
  cashPayment?: boolean | null | undefined;
  /**
   * Nests the four card fields that CommitOrderInput also has directly.
   */
  ccMetadata?: CardMetadataInput | null | undefined;
  firstDataInput?: FirstDataInput | null | undefined;
  fullName?: string | null | undefined;
  googlePayDetails?: unknown;
  orbitalInput?: OrbitalInput | null | undefined;
  vrPaymentInput?: VrPaymentInput | null | undefined;
};

/**
 * Most values join a stage to its outcome. PRICE, PAYMENT, INSERT, UPDATE and REFUND each have
 * REQUESTED, SUCCESSFUL and ERROR, so PAYMENT_REQUESTED is still under way and PAYMENT_SUCCESSFUL
 * has ended. PAYMENT_REQUIRED, the catering values and VALIDATION_ERROR fall outside that pattern.
 * The mutations return a status too, so a call that resolves can still carry PRICE_ERROR or
 * PAYMENT_ERROR: check the value and not just that the request went through.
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
 * Lower case, unlike the service modes and statuses, and compared exactly.
 */
export type Platform =
  | 'app'
  | 'kiosk'
  | 'web';

/**
 * The delivery half of pricing. Its drop-off is required, where the one for committing isn't.
 */
export type PriceDeliveryInput = {
  dropoff: DeliveryWaypointInput;
  instructions?: string | null | undefined;
  /**
   * Exists for pricing alone; CommitDeliveryInput has no such field, so the quote isn't sent again
   * on commit.
   */
  quoteId?: string | null | undefined;
  tipCents?: number | null | undefined;
};

/**
 * Describes the whole cart for pricing. Only cartEntries, serviceMode and storeId are required;
 * offers, rewards and customer details may be left out. There is no order id among the fields, and
 * the reply is where orxOrderId first appears.
 */
export type PriceOrderInput = {
  appliedOffers?: Array<AppliedOfferInput> | null | undefined;
  brand?: string | null | undefined;
  /**
   * Required, but an empty array satisfies the type, so an empty cart has to be stopped before the
   * call if it shouldn't be priced.
   */
  cartEntries: Array<CartEntryInput>;
  cartVersion?: number | null | undefined;
  customerLocale?: string | null | undefined;
  customerName?: string | null | undefined;
  loyaltyBarcode?: string | null | undefined;
  paymentMethod?: string | null | undefined;
  platform?: Platform | null | undefined;
  posVendor?: string | null | undefined;
  redeemReward?: boolean | null | undefined;
  /**
   * In cents, like the other amounts with that ending: 12.00 is sent as 1200.
   */
  requestedAmountCents?: number | null | undefined;
  rewardsApplied?: Array<AppliedRewardInput> | null | undefined;
  /**
   * Not tied to the delivery variable of the mutation. DELIVERY without a drop-off compiles, and
   * so does TAKEOUT with one, so the caller has to keep the two in step.
   */
  serviceMode: ServiceMode;
  storeAddress?: StoreAddressInput | null | undefined;
  /**
   * Takes a string only, unlike the ids that also accept a number, so a numeric store id has to be
   * converted first. storePosId is a separate, optional field and doesn't replace it.
   */
  storeId: string;
  storePosId?: string | null | undefined;
  vatNumber?: string | null | undefined;
};

/**
 * A slimmer line for asking for recommendations. It nests like CartEntryInput, but the key is
 * sublevelItems and not children, and the product is id and not sanityId. Cart lines therefore
 * have to be mapped level by level; one passed as it is lacks the required id and doesn't compile.
 */
export type ProductDetailInput = {
  id: string | number;
  quantity: number;
  sublevelItems?: Array<ProductDetailInput> | null | undefined;
};

export type RecommendationType =
  | 'CART'
  | 'MENU';

/**
 * Delivery and pickup have catering values of their own, so a test for 'DELIVERY' alone misses
 * 'CATERING_DELIVERY'. The same union types what is sent for pricing and the cart's serviceMode
 * that is read back.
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
 * Each field here also exists in DeliveryWaypointInput, which adds coordinates, route and
 * streetNumber. All of them are optional in both, so the two are interchangeable to the compiler,
 * and mixing up the store's and the guest's address raises no error.
 */
export type StoreAddressInput = {
  addressLine1?: string | null | undefined;
  addressLine2?: string | null | undefined;
  city?: string | null | undefined;
  country?: string | null | undefined;
  phoneNumber?: string | null | undefined;
  state?: string | null | undefined;
  zip?: string | null | undefined;
};

/**
 * Accompanies a commit when a card payment goes through 3-D Secure. The type names write Ds while
 * the fields write DS, as in threeDSDetails and threeDSOptions, and the fields have to keep that
 * spelling to match the schema.
 */
export type ThreeDsDetailsInput = {
  saleId?: string | null | undefined;
  threeDSOptions?: ThreeDsOptionsInput | null | undefined;
};

/**
 * Either part can be missing as far as the type goes, so a commit that follows a challenge has to
 * make sure that the response and its transactionId travel together.
 */
export type ThreeDsOptionsInput = {
  challengeResponse?: string | null | undefined;
  transactionId?: string | null | undefined;
};

/**
 * Two names here are easily confused: storePaymentMethod is a flag, and storedPaymentMethodId is
 * the string id of a method. The flag's counterpart in the Adyen and Orbital inputs is called
 * savePaymentMethod.
 */
export type VrPaymentInput = {
  merchantAccount?: string | null | undefined;
  pspReference?: string | null | undefined;
  storePaymentMethod?: boolean | null | undefined;
  storedPaymentMethodId?: string | null | undefined;
};

/**
 * The input and enum types are taken from the schema module through Types, not from the
 * declarations above, so editing those alone leaves this operation's variables as they were.
 */
export type ListRecommendationItemsQueryVariables = Exact<{
  /**
   * A single item is allowed in place of an array because GraphQL turns a lone value into a list
   * of one. The document declares [ProductDetailInput]!, so the list itself is required while its
   * elements may be null.
   */
  productDetails: Array<Types.ProductDetailInput | null | undefined> | Types.ProductDetailInput;
  serviceMode: Types.ServiceMode;
  storeId: string;
  type: Types.RecommendationType;
}>;


/**
 * Each result holds nothing but an id, so names, prices and images have to be looked up elsewhere.
 * When nothing is recommended the type leaves room for an empty array, not for null.
 */
export type ListRecommendationItemsQuery = { listRecommendationItems: { recommender: string, recommendationToken: string, results: Array<{ id: string }> } };

/**
 * The cart and the delivery are separate variables. Only input is required, matching the
 * exclamation mark it has in the document, so an order without delivery can leave the second one
 * out.
 */
export type PriceOrderMutationVariables = Exact<{
  input: Types.PriceOrderInput;
  delivery?: Types.PriceDeliveryInput | null | undefined;
}>;


/**
 * Carries the id and the status but no totals. To show the priced amounts, take orxOrderId from
 * here and read the cart through GetOrder.
 */
export type PriceOrderMutation = { priceOrder: { orxOrderId: string, status: Types.OrxOrderStatus } };

/**
 * Shaped like the pricing variables, but with commit types inside. The pricing input lacks
 * orxOrderId, so passing it here by mistake doesn't compile.
 */
export type CommitOrderMutationVariables = Exact<{
  input: Types.CommitOrderInput;
  delivery?: Types.CommitDeliveryInput | null | undefined;
}>;


/**
 * Has the same two fields as the pricing reply, so the field name, commitOrder or priceOrder, is
 * what sets the replies apart.
 */
export type CommitOrderMutation = { commitOrder: { orxOrderId: string, status: Types.OrxOrderStatus } };

/**
 * Both are required. The document declares timeInSeconds as Int!, so 90 is valid, whereas 1.5
 * passes the compiler as a number and is then refused by GraphQL. Round a computed delay before
 * sending it.
 */
export type FireOrderMutationVariables = Exact<{
  orxOrderId: string | number;
  timeInSeconds: number;
}>;


/**
 * Adds fireOrderIn to the usual id and status; it can be null even when the call succeeds, so
 * don't do arithmetic on it unchecked.
 */
export type FireOrderMutation = { fireOrder: { orxOrderId: string, status: Types.OrxOrderStatus, fireOrderIn: number | null } };

/**
 * The id may be sent as a number, but GraphQL returns ids as strings. Sending 42 brings back "42",
 * and comparing the two with === is false, so convert before matching.
 */
export type GetOrderQueryVariables = Exact<{
  orxOrderId: string | number;
}>;


/**
 * The order itself can be null, and so can delivery, fulfillmentDetails, loyaltyTransaction and
 * cart.payment, each of which needs a check, while cart is there whenever the order is. In both
 * cartEntries and reorderCartEntries the type spells out an entry and four levels of children.
 * Lines on the fifth level have no children property at all, so a recursive walk must accept its
 * absence. The totals and fees are in cents.
 */
export type GetOrderQuery = { order: { orxOrderId: string, _id: string, status: Types.OrxOrderStatus, createdAt: string, updatedAt: string, fireOrderIn: number | null, orderNumberFormatted: string | null, cart: { posVendor: string | null, serviceMode: Types.ServiceMode, storeId: string, subTotalCents: number, taxCents: number, ticketNumber: string | null, totalCents: number, cartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, reorderCartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, unavailableCartEntries: Array<{ lineId: string, name: string }>, discounts: Array<{ name: Types.DiscountType, value: number }>, donations: Array<{ name: string, totalCents: number }>, fees: Array<{ name: string, totalCents: number }>, payment: { cardType: string | null } | null, storeAddress: { addressLine1: string, addressLine2: string | null, city: string, state: string, zip: string } }, delivery: { status: Types.DeliveryStatus, instructions: string | null, feeCents: number, feeDiscountCents: number, quotedFeeCents: number, baseDeliveryFeeCents: number, deliverySurchargeFeeCents: number, geographicalFeeCents: number, serviceFeeCents: number, smallCartFeeCents: number, tipCents: number, driver: { latitude: number, longitude: number } | null, courier: { name: string | null, phoneNumber: string | null } | null, tracking: { orderUuid: string, shareUuid: string } | null, pickup: { latitude: number, longitude: number }, dropoff: { addressLine1: string | null, addressLine2: string | null, city: string | null, phoneNumber: string | null, state: string | null, zip: string | null, latitude: number | null, longitude: number | null, arrivalTime: string | null, beforeTime: string | null } } | null, fulfillmentDetails: { pickupQrCode: string | null, pickupPin: string | null } | null, loyaltyTransaction: { rewardsUsed: number, pointsEarned: number, bonusPointsEarned: number } | null } | null };

export type DeliveryStatusQueryVariables = Exact<{
  orxOrderId: string | number;
}>;


/**
 * Has the same delivery shape as GetOrder, but leaves out the cart and the rest of the order. Two
 * nulls have to be told apart: order is null when no order comes back, and delivery is null when
 * the order has none.
 */
export type DeliveryStatusQuery = { order: { orxOrderId: string, status: Types.OrxOrderStatus, delivery: { status: Types.DeliveryStatus, instructions: string | null, feeCents: number, feeDiscountCents: number, quotedFeeCents: number, baseDeliveryFeeCents: number, deliverySurchargeFeeCents: number, geographicalFeeCents: number, serviceFeeCents: number, smallCartFeeCents: number, tipCents: number, driver: { latitude: number, longitude: number } | null, courier: { name: string | null, phoneNumber: string | null } | null, tracking: { orderUuid: string, shareUuid: string } | null, pickup: { latitude: number, longitude: number }, dropoff: { addressLine1: string | null, addressLine2: string | null, city: string | null, phoneNumber: string | null, state: string | null, zip: string | null, latitude: number | null, longitude: number | null, arrivalTime: string | null, beforeTime: string | null } } | null } | null };

/**
 * Identifies the order by a token and not by orxOrderId, and accepts strings only.
 */
export type GetStoreOrderQueryVariables = Exact<{
  storeOrderJwt: string;
}>;


/**
 * Holds the same order shape as GetOrder, but under cateringOrder and not order. Code that serves
 * both has to pick the right key first and can then treat the value alike.
 */
export type GetStoreOrderQuery = { cateringOrder: { orxOrderId: string, _id: string, status: Types.OrxOrderStatus, createdAt: string, updatedAt: string, fireOrderIn: number | null, orderNumberFormatted: string | null, cart: { posVendor: string | null, serviceMode: Types.ServiceMode, storeId: string, subTotalCents: number, taxCents: number, ticketNumber: string | null, totalCents: number, cartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, reorderCartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, unavailableCartEntries: Array<{ lineId: string, name: string }>, discounts: Array<{ name: Types.DiscountType, value: number }>, donations: Array<{ name: string, totalCents: number }>, fees: Array<{ name: string, totalCents: number }>, payment: { cardType: string | null } | null, storeAddress: { addressLine1: string, addressLine2: string | null, city: string, state: string, zip: string } }, delivery: { status: Types.DeliveryStatus, instructions: string | null, feeCents: number, feeDiscountCents: number, quotedFeeCents: number, baseDeliveryFeeCents: number, deliverySurchargeFeeCents: number, geographicalFeeCents: number, serviceFeeCents: number, smallCartFeeCents: number, tipCents: number, driver: { latitude: number, longitude: number } | null, courier: { name: string | null, phoneNumber: string | null } | null, tracking: { orderUuid: string, shareUuid: string } | null, pickup: { latitude: number, longitude: number }, dropoff: { addressLine1: string | null, addressLine2: string | null, city: string | null, phoneNumber: string | null, state: string | null, zip: string | null, latitude: number | null, longitude: number | null, arrivalTime: string | null, beforeTime: string | null } } | null, fulfillmentDetails: { pickupQrCode: string | null, pickupPin: string | null } | null, loyaltyTransaction: { rewardsUsed: number, pointsEarned: number, bonusPointsEarned: number } | null } | null };

/**
 * Both may be left out. As with other GraphQL lists, one status can be given without an array:
 * 'PRICE_ERROR' is read as ['PRICE_ERROR'].
 */
export type GetUserOrdersQueryVariables = Exact<{
  limit?: number | null | undefined;
  orderStatuses?: Array<Types.OrxOrderStatus> | Types.OrxOrderStatus | null | undefined;
}>;


/**
 * Here userOrders and the orders in it are never null, unlike the single order of GetOrder, so a
 * guest without orders shows up as an empty array. The types don't tie count to the length of
 * orders, so use the array's own length when looping. Each element has the full order shape, with
 * both entry trees, which makes a large limit costly.
 */
export type GetUserOrdersQuery = { userOrders: { count: number, resumeAfter: string | null, orders: Array<{ orxOrderId: string, _id: string, status: Types.OrxOrderStatus, createdAt: string, updatedAt: string, fireOrderIn: number | null, orderNumberFormatted: string | null, cart: { posVendor: string | null, serviceMode: Types.ServiceMode, storeId: string, subTotalCents: number, taxCents: number, ticketNumber: string | null, totalCents: number, cartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, reorderCartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, unavailableCartEntries: Array<{ lineId: string, name: string }>, discounts: Array<{ name: Types.DiscountType, value: number }>, donations: Array<{ name: string, totalCents: number }>, fees: Array<{ name: string, totalCents: number }>, payment: { cardType: string | null } | null, storeAddress: { addressLine1: string, addressLine2: string | null, city: string, state: string, zip: string } }, delivery: { status: Types.DeliveryStatus, instructions: string | null, feeCents: number, feeDiscountCents: number, quotedFeeCents: number, baseDeliveryFeeCents: number, deliverySurchargeFeeCents: number, geographicalFeeCents: number, serviceFeeCents: number, smallCartFeeCents: number, tipCents: number, driver: { latitude: number, longitude: number } | null, courier: { name: string | null, phoneNumber: string | null } | null, tracking: { orderUuid: string, shareUuid: string } | null, pickup: { latitude: number, longitude: number }, dropoff: { addressLine1: string | null, addressLine2: string | null, city: string | null, phoneNumber: string | null, state: string | null, zip: string | null, latitude: number | null, longitude: number | null, arrivalTime: string | null, beforeTime: string | null } } | null, fulfillmentDetails: { pickupQrCode: string | null, pickupPin: string | null } | null, loyaltyTransaction: { rewardsUsed: number, pointsEarned: number, bonusPointsEarned: number } | null }> } };

/**
 * The variable is called id here and orxOrderId in GetOrder, though both reach the same argument.
 */
export type GetUserOrderQueryVariables = Exact<{
  id: string | number;
}>;


/**
 * Matches the GetOrder result field for field, so one function can render either.
 */
export type GetUserOrderQuery = { order: { orxOrderId: string, _id: string, status: Types.OrxOrderStatus, createdAt: string, updatedAt: string, fireOrderIn: number | null, orderNumberFormatted: string | null, cart: { posVendor: string | null, serviceMode: Types.ServiceMode, storeId: string, subTotalCents: number, taxCents: number, ticketNumber: string | null, totalCents: number, cartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, reorderCartEntries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }>, unavailableCartEntries: Array<{ lineId: string, name: string }>, discounts: Array<{ name: Types.DiscountType, value: number }>, donations: Array<{ name: string, totalCents: number }>, fees: Array<{ name: string, totalCents: number }>, payment: { cardType: string | null } | null, storeAddress: { addressLine1: string, addressLine2: string | null, city: string, state: string, zip: string } }, delivery: { status: Types.DeliveryStatus, instructions: string | null, feeCents: number, feeDiscountCents: number, quotedFeeCents: number, baseDeliveryFeeCents: number, deliverySurchargeFeeCents: number, geographicalFeeCents: number, serviceFeeCents: number, smallCartFeeCents: number, tipCents: number, driver: { latitude: number, longitude: number } | null, courier: { name: string | null, phoneNumber: string | null } | null, tracking: { orderUuid: string, shareUuid: string } | null, pickup: { latitude: number, longitude: number }, dropoff: { addressLine1: string | null, addressLine2: string | null, city: string | null, phoneNumber: string | null, state: string | null, zip: string | null, latitude: number | null, longitude: number | null, arrivalTime: string | null, beforeTime: string | null } } | null, fulfillmentDetails: { pickupQrCode: string | null, pickupPin: string | null } | null, loyaltyTransaction: { rewardsUsed: number, pointsEarned: number, bonusPointsEarned: number } | null } | null };


/**
 * Carries a gateway directive with a flag name but no authRequired, in contrast to PriceOrder,
 * which has both. The quotes round the flag are escaped because the whole query is one
 * double-quoted string.
 */
export const ListRecommendationItemsDocument = lazyDocument<ListRecommendationItemsQuery, ListRecommendationItemsQueryVariables>("query ListRecommendationItems($productDetails:[ProductDetailInput]!$serviceMode:ServiceMode!$storeId:String!$type:RecommendationType!)@gateway(flag:\"enable-gateway-embercast\"){listRecommendationItems(productDetails:$productDetails serviceMode:$serviceMode storeId:$storeId type:$type){recommender recommendationToken results{id}}}");
/**
 * The variable types in the text have to agree with PriceOrderMutationVariables by hand: the
 * exclamation mark after PriceOrderInput makes input required in both, and its absence after
 * PriceDeliveryInput makes delivery optional in both.
 */
export const PriceOrderDocument = lazyDocument<PriceOrderMutation, PriceOrderMutationVariables>("mutation PriceOrder($input:PriceOrderInput!$delivery:PriceDeliveryInput)@authRequired@gateway(flag:\"enable-fulfillment-priceOrder\"){priceOrder(input:$input delivery:$delivery){orxOrderId status}}");
/**
 * Marked authRequired like pricing, but without the gateway directive, so the two mutations aren't
 * annotated alike.
 */
export const CommitOrderDocument = lazyDocument<CommitOrderMutation, CommitOrderMutationVariables>("mutation CommitOrder($input:CommitOrderInput!$delivery:CommitDeliveryInput)@authRequired{commitOrder(input:$input delivery:$delivery){orxOrderId status}}");
export const FireOrderDocument = lazyDocument<FireOrderMutation, FireOrderMutationVariables>("mutation FireOrder($orxOrderId:ID!$timeInSeconds:Int!)@authRequired{fireOrder(orxOrderId:$orxOrderId timeInSeconds:$timeInSeconds){orxOrderId status fireOrderIn}}");
/**
 * The text brings its own copy of each fragment it uses. OrderFragment is repeated in GetOrder,
 * GetStoreOrder, GetUserOrders and GetUserOrder, so a field added to it belongs in all four texts
 * and their result types. CartEntryFragment writes its nesting out because GraphQL forbids a
 * fragment that spreads itself; a deeper tree needs another children block. In CartLine, _id is an
 * alias of lineId, while the _id in OrderFragment is a field of the order.
 */
export const GetOrderDocument = lazyDocument<GetOrderQuery, GetOrderQueryVariables>("query GetOrder($orxOrderId:ID!)@authRequired{order(orxOrderId:$orxOrderId){...OrderFragment}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment DeliveryFragment on Delivery{status instructions feeCents feeDiscountCents quotedFeeCents baseDeliveryFeeCents deliverySurchargeFeeCents geographicalFeeCents serviceFeeCents smallCartFeeCents tipCents driver{latitude longitude}courier{name phoneNumber}tracking{orderUuid shareUuid}pickup{latitude longitude}dropoff{addressLine1 addressLine2 city phoneNumber state zip latitude longitude arrivalTime beforeTime}}fragment OrderFragment on Order{orxOrderId _id status createdAt updatedAt fireOrderIn orderNumberFormatted cart{cartEntries{...CartEntryFragment}reorderCartEntries{...CartEntryFragment}unavailableCartEntries{lineId name}discounts{name value}donations{name totalCents}fees{name totalCents}payment{cardType}posVendor serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeId subTotalCents taxCents ticketNumber totalCents}delivery{...DeliveryFragment}fulfillmentDetails{pickupQrCode pickupPin}loyaltyTransaction{rewardsUsed pointsEarned bonusPointsEarned}}");
/**
 * Includes DeliveryFragment alone, since GraphQL validation rejects fragments that are defined and
 * never spread. The fragment is also in the four full order documents, so a change to it concerns
 * five texts.
 */
export const DeliveryStatusDocument = lazyDocument<DeliveryStatusQuery, DeliveryStatusQueryVariables>("query DeliveryStatus($orxOrderId:ID!)@authRequired{order(orxOrderId:$orxOrderId){orxOrderId status delivery{...DeliveryFragment}}}fragment DeliveryFragment on Delivery{status instructions feeCents feeDiscountCents quotedFeeCents baseDeliveryFeeCents deliverySurchargeFeeCents geographicalFeeCents serviceFeeCents smallCartFeeCents tipCents driver{latitude longitude}courier{name phoneNumber}tracking{orderUuid shareUuid}pickup{latitude longitude}dropoff{addressLine1 addressLine2 city phoneNumber state zip latitude longitude arrivalTime beforeTime}}");
/**
 * The one order read without authRequired; what it sends to identify the order is the
 * storeOrderJwt variable.
 */
export const GetStoreOrderDocument = lazyDocument<GetStoreOrderQuery, GetStoreOrderQueryVariables>("query GetStoreOrder($storeOrderJwt:String!){cateringOrder(storeOrderJwt:$storeOrderJwt){...OrderFragment}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment DeliveryFragment on Delivery{status instructions feeCents feeDiscountCents quotedFeeCents baseDeliveryFeeCents deliverySurchargeFeeCents geographicalFeeCents serviceFeeCents smallCartFeeCents tipCents driver{latitude longitude}courier{name phoneNumber}tracking{orderUuid shareUuid}pickup{latitude longitude}dropoff{addressLine1 addressLine2 city phoneNumber state zip latitude longitude arrivalTime beforeTime}}fragment OrderFragment on Order{orxOrderId _id status createdAt updatedAt fireOrderIn orderNumberFormatted cart{cartEntries{...CartEntryFragment}reorderCartEntries{...CartEntryFragment}unavailableCartEntries{lineId name}discounts{name value}donations{name totalCents}fees{name totalCents}payment{cardType}posVendor serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeId subTotalCents taxCents ticketNumber totalCents}delivery{...DeliveryFragment}fulfillmentDetails{pickupQrCode pickupPin}loyaltyTransaction{rewardsUsed pointsEarned bonusPointsEarned}}");
/**
 * In [OrxOrderStatus!] the list may be null but its elements may not, so drop empty values from a
 * filter before sending it. OrderFragment is spread inside orders, beside count and resumeAfter.
 */
export const GetUserOrdersDocument = lazyDocument<GetUserOrdersQuery, GetUserOrdersQueryVariables>("query GetUserOrders($limit:Int$orderStatuses:[OrxOrderStatus!])@authRequired{userOrders(limit:$limit orderStatuses:$orderStatuses){count resumeAfter orders{...OrderFragment}}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment DeliveryFragment on Delivery{status instructions feeCents feeDiscountCents quotedFeeCents baseDeliveryFeeCents deliverySurchargeFeeCents geographicalFeeCents serviceFeeCents smallCartFeeCents tipCents driver{latitude longitude}courier{name phoneNumber}tracking{orderUuid shareUuid}pickup{latitude longitude}dropoff{addressLine1 addressLine2 city phoneNumber state zip latitude longitude arrivalTime beforeTime}}fragment OrderFragment on Order{orxOrderId _id status createdAt updatedAt fireOrderIn orderNumberFormatted cart{cartEntries{...CartEntryFragment}reorderCartEntries{...CartEntryFragment}unavailableCartEntries{lineId name}discounts{name value}donations{name totalCents}fees{name totalCents}payment{cardType}posVendor serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeId subTotalCents taxCents ticketNumber totalCents}delivery{...DeliveryFragment}fulfillmentDetails{pickupQrCode pickupPin}loyaltyTransaction{rewardsUsed pointsEarned bonusPointsEarned}}");
/**
 * Passes $id to the orxOrderId argument, so it asks for the same order field as GetOrder with the
 * same selection; only the operation and variable names differ. Keep both texts alike when the
 * order shape changes.
 */
export const GetUserOrderDocument = lazyDocument<GetUserOrderQuery, GetUserOrderQueryVariables>("query GetUserOrder($id:ID!)@authRequired{order(orxOrderId:$id){...OrderFragment}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment DeliveryFragment on Delivery{status instructions feeCents feeDiscountCents quotedFeeCents baseDeliveryFeeCents deliverySurchargeFeeCents geographicalFeeCents serviceFeeCents smallCartFeeCents tipCents driver{latitude longitude}courier{name phoneNumber}tracking{orderUuid shareUuid}pickup{latitude longitude}dropoff{addressLine1 addressLine2 city phoneNumber state zip latitude longitude arrivalTime beforeTime}}fragment OrderFragment on Order{orxOrderId _id status createdAt updatedAt fireOrderIn orderNumberFormatted cart{cartEntries{...CartEntryFragment}reorderCartEntries{...CartEntryFragment}unavailableCartEntries{lineId name}discounts{name value}donations{name totalCents}fees{name totalCents}payment{cardType}posVendor serviceMode storeAddress{addressLine1 addressLine2 city state zip}storeId subTotalCents taxCents ticketNumber totalCents}delivery{...DeliveryFragment}fulfillmentDetails{pickupQrCode pickupPin}loyaltyTransaction{rewardsUsed pointsEarned bonusPointsEarned}}");
