/*
 * Defines the GraphQL operations that evaluate, list, redeem and activate offers and coupons, with
 * the TypeScript shapes of what goes in and comes back. Each operation pairs a variables type and
 * a result type with a document string, and the three meet only in a lazyDocument call. Nothing
 * here compares the string with the types, so a field added to one has to be added to the other by
 * the same change. Operation types take their enums and inputs from ./schema, while the input
 * types declared here refer to one another.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Every field may be null or left out, so an empty object satisfies this type and the compiler
 * will not report a forgotten cartId or type.
 */
export type AppliedOfferInput = {
  cartId?: string | null | undefined;
  id?: string | number | null | undefined;
  sanityId?: string | null | undefined;
  swap?: OfferSwapInput | null | undefined;
  type?: OfferType | null | undefined;
};

/**
 * Unlike AppliedOfferInput, this needs cartId, rewardId and timesApplied; only sanityId may be
 * left out.
 */
export type AppliedRewardInput = {
  cartId: string;
  rewardId: string | number;
  sanityId?: string | null | undefined;
  timesApplied: number;
};

/**
 * Recursive through children, with no depth limit in the type. Entries read back as
 * CartLineFragment carry _id and redeemable, which this input does not list. GraphQL rejects
 * unknown input fields, so both must be stripped before such an entry is sent back.
 */
export type CartEntryInput = {
  children?: Array<CartEntryInput> | null | undefined;
  image?: string | null | undefined;
  isDonation?: boolean | null | undefined;
  isExtra?: boolean | null | undefined;
  lineId: string | number;
  name?: string | null | undefined;
  offerVendorConfigs?: unknown;
  pickerSelections?: string | null | undefined;
  price?: number | null | undefined;
  productHierarchy?: unknown;
  quantity: number;
  sanityId: string | number;
  type: CartEntryType;
  url?: string | null | undefined;
  vendorConfigs?: unknown;
};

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

export type CartOfferState =
  | 'ACTIVE'
  | 'INACTIVE';

/**
 * Bare language codes without a region. The customerLocale field of PriceOrderInput is a plain
 * string and is not checked against this union.
 */
export type Locale =
  | 'de'
  | 'en'
  | 'fr'
  | 'it';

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
 * These values are lower case, unlike those of ServiceMode or OfferType, and string literals match
 * by exact case.
 */
export type Platform =
  | 'app'
  | 'kiosk'
  | 'web';

/**
 * Only cartEntries, serviceMode and storeId are mandatory, and an empty cartEntries array still
 * type-checks. The operations below take the ./schema type of the same name, so an edit here does
 * not change what they accept.
 */
export type PriceOrderInput = {
  appliedOffers?: Array<AppliedOfferInput> | null | undefined;
  brand?: string | null | undefined;
  cartEntries: Array<CartEntryInput>;
  cartVersion?: number | null | undefined;
  customerLocale?: string | null | undefined;
  customerName?: string | null | undefined;
  loyaltyBarcode?: string | null | undefined;
  paymentMethod?: string | null | undefined;
  platform?: Platform | null | undefined;
  posVendor?: string | null | undefined;
  redeemReward?: boolean | null | undefined;
  requestedAmountCents?: number | null | undefined;
  rewardsApplied?: Array<AppliedRewardInput> | null | undefined;
  serviceMode: ServiceMode;
  storeAddress?: StoreAddressInput | null | undefined;
  storeId: string;
  storePosId?: string | null | undefined;
  vatNumber?: string | null | undefined;
};

export type ServiceMode =
  | 'CATERING_DELIVERY'
  | 'CATERING_PICKUP'
  | 'CURBSIDE'
  | 'DELIVERY'
  | 'DRIVE_THRU'
  | 'EAT_IN'
  | 'TAKEOUT';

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
 * Two keys are aliases: _id repeats couponId, and cartEntry.cartId is the entry's lineId. For
 * couponId 'c1' the object holds both _id 'c1' and couponId 'c1'. evaluationFeedback may be null
 * and may also contain null items, whereas validationErrors may be null but its items may not.
 */
export type OfferFeedbackEntryFragment = { tokenId: string | null, couponId: string, offerDetails: string | null, offerState: Types.CartOfferState | null, rank: number | null, _id: string, cartEntry: { cartId: string } | null, offerVariables: Array<{ key: string, type: string, value: string | null }> | null, redemptionEligibility: { isRedeemable: boolean, isValid: boolean, evaluationFeedback: Array<{ code: string, condition: boolean, message: string | null, redeemableForSeconds: number | null, redeemableInSeconds: number | null, ruleSetType: string, sanityId: string | null } | null> | null, validationErrors: Array<{ code: string, message: string | null, ruleSetType: string | null }> | null } };

/**
 * redeemedOn is the one required variable, and it is a plain string whose format the compiler does
 * not check.
 */
export type EvaluateAllUserOffersQueryVariables = Exact<{
  locale?: Types.Locale | null | undefined;
  platform?: Types.Platform | null | undefined;
  redeemedOn: string;
  serviceMode?: Types.ServiceMode | null | undefined;
  storeId?: string | null | undefined;
}>;


/**
 * Null can occur at three depths before an entry is reached: evaluateAllUserOffers, its
 * offersFeedback array, and a single array item. Past those checks, redemptionEligibility is typed
 * as present.
 */
export type EvaluateAllUserOffersQuery = { evaluateAllUserOffers: { offersFeedback: Array<{ tokenId: string | null, couponId: string, offerDetails: string | null, offerState: Types.CartOfferState | null, rank: number | null, _id: string, cartEntry: { cartId: string } | null, offerVariables: Array<{ key: string, type: string, value: string | null }> | null, redemptionEligibility: { isRedeemable: boolean, isValid: boolean, evaluationFeedback: Array<{ code: string, condition: boolean, message: string | null, redeemableForSeconds: number | null, redeemableInSeconds: number | null, ruleSetType: string, sanityId: string | null } | null> | null, validationErrors: Array<{ code: string, message: string | null, ruleSetType: string | null }> | null } } | null> | null } | null };

/**
 * couponIds accepts a lone id as well as an array because GraphQL coerces a single value given for
 * a list: 'c1' is read as ['c1']. The variable is [ID!]!, so null and arrays holding null are
 * invalid, while an empty array passes the type. cart and orxOrderId are both optional, and the
 * type does not demand either.
 */
export type EvaluateUserOffersQueryVariables = Exact<{
  cart?: Types.PriceOrderInput | null | undefined;
  couponIds: Array<string | number> | string | number;
  orxOrderId?: string | number | null | undefined;
  redeemedOn: string;
}>;


/**
 * Entries have the same shape as in EvaluateAllUserOffersQuery, so code written against
 * OfferFeedbackEntryFragment handles both; only the outer key differs.
 */
export type EvaluateUserOffersQuery = { evaluateUserOffers: { offersFeedback: Array<{ tokenId: string | null, couponId: string, offerDetails: string | null, offerState: Types.CartOfferState | null, rank: number | null, _id: string, cartEntry: { cartId: string } | null, offerVariables: Array<{ key: string, type: string, value: string | null }> | null, redemptionEligibility: { isRedeemable: boolean, isValid: boolean, evaluationFeedback: Array<{ code: string, condition: boolean, message: string | null, redeemableForSeconds: number | null, redeemableInSeconds: number | null, ruleSetType: string, sanityId: string | null } | null> | null, validationErrors: Array<{ code: string, message: string | null, ruleSetType: string | null }> | null } } | null> | null } | null };

export type RedeemOfferMutationVariables = Exact<{
  couponId: string | number;
}>;


/**
 * The data sits under redeemCoupon, the schema field, and not under the operation name. redeemedOn
 * is nullable, so a returned object does not guarantee a value there.
 */
export type RedeemOfferMutation = { redeemCoupon: { couponId: string, redeemedOn: string | null } };

/**
 * An index signature of never leaves no key that can hold a value, so the operation takes no
 * variables. Despite its name, there is nowhere to pass a user id.
 */
export type ListOffersByUserIdQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * A token carries both couponId and tokenId. RedeemOffer takes the first and ActivateLoyaltyOffer
 * the second; both are strings here, so the compiler cannot catch a mix-up.
 */
export type ListOffersByUserIdQuery = { listUserCouponTokens: { count: number, tokens: Array<{ couponId: string, createdAt: string, expiresOn: string | null, tokenId: string }> } };

export type ListCouponsQueryVariables = Exact<{
  expiresAfter?: string | null | undefined;
  expiresBefore?: string | null | undefined;
  includeRedeemed?: boolean | null | undefined;
  limit?: number | null | undefined;
  resumeAfter?: string | null | undefined;
  sortAscending?: boolean | null | undefined;
}>;


/**
 * resumeAfter has a type that the variable of the same name accepts, so it can be handed to a
 * following request unchanged, null included.
 */
export type ListCouponsQuery = { listCoupons: { count: number, resumeAfter: string | null, coupons: Array<{ couponId: string, createdAt: string, expiresOn: string | null, redeemedOn: string | null, updatedAt: string, userId: string }> } };

export type IsOfferRedeemableQueryVariables = Exact<{
  couponId: string | number;
  cart?: Types.PriceOrderInput | null | undefined;
  orxOrderId?: string | number | null | undefined;
  redeemedOn: string;
  ruleSet?: string | null | undefined;
}>;


/**
 * Feedback items here lack redeemableForSeconds, redeemableInSeconds and sanityId, so they do not
 * fit code typed for the items in OfferFeedbackEntryFragment.
 */
export type IsOfferRedeemableQuery = { isCouponRedeemable: { isRedeemable: boolean, evaluationFeedback: Array<{ code: string, condition: boolean, message: string | null, ruleSetType: string } | null> | null } };

export type ActivateLoyaltyOfferMutationVariables = Exact<{
  tokenId: string;
}>;


/**
 * Three outcomes are possible: true, false and null. A plain truthiness test treats null like
 * false.
 */
export type ActivateLoyaltyOfferMutation = { activateLoyaltyOffer: boolean | null };

/**
 * The same fragment text is repeated in both evaluate documents, because GraphQL needs a fragment
 * to be defined in the document that spreads it. Changing the selection therefore means changing
 * three strings and three result types in step.
 */
export const OfferFeedbackEntryFragmentDoc = lazyDocument<OfferFeedbackEntryFragment, unknown>("fragment OfferFeedbackEntryFragment on CouponUserOffersFeedbackEntry{cartEntry{cartId:lineId}_id:couponId tokenId couponId offerDetails offerState offerVariables{key type value}rank redemptionEligibility{isRedeemable isValid evaluationFeedback{code condition message redeemableForSeconds redeemableInSeconds ruleSetType sanityId}validationErrors{code message ruleSetType}}}");
export const EvaluateAllUserOffersDocument = lazyDocument<EvaluateAllUserOffersQuery, EvaluateAllUserOffersQueryVariables>("query EvaluateAllUserOffers($locale:Locale$platform:Platform$redeemedOn:String!$serviceMode:ServiceMode$storeId:String){evaluateAllUserOffers(locale:$locale platform:$platform redeemedOn:$redeemedOn serviceMode:$serviceMode storeId:$storeId){offersFeedback{...OfferFeedbackEntryFragment}}}fragment OfferFeedbackEntryFragment on CouponUserOffersFeedbackEntry{cartEntry{cartId:lineId}_id:couponId tokenId couponId offerDetails offerState offerVariables{key type value}rank redemptionEligibility{isRedeemable isValid evaluationFeedback{code condition message redeemableForSeconds redeemableInSeconds ruleSetType sanityId}validationErrors{code message ruleSetType}}}");
export const EvaluateUserOffersDocument = lazyDocument<EvaluateUserOffersQuery, EvaluateUserOffersQueryVariables>("query EvaluateUserOffers($cart:PriceOrderInput$couponIds:[ID!]!$orxOrderId:ID$redeemedOn:String!){evaluateUserOffers(cart:$cart couponIds:$couponIds orxOrderId:$orxOrderId redeemedOn:$redeemedOn){offersFeedback{...OfferFeedbackEntryFragment}}}fragment OfferFeedbackEntryFragment on CouponUserOffersFeedbackEntry{cartEntry{cartId:lineId}_id:couponId tokenId couponId offerDetails offerState offerVariables{key type value}rank redemptionEligibility{isRedeemable isValid evaluationFeedback{code condition message redeemableForSeconds redeemableInSeconds ruleSetType sanityId}validationErrors{code message ruleSetType}}}");
export const RedeemOfferDocument = lazyDocument<RedeemOfferMutation, RedeemOfferMutationVariables>("mutation redeemOffer($couponId:ID!)@authRequired@gateway(flag:\"enable-gateway-redeemCoupon\"){redeemCoupon(couponId:$couponId){couponId redeemedOn}}");
export const ListOffersByUserIdDocument = lazyDocument<ListOffersByUserIdQuery, ListOffersByUserIdQueryVariables>("query listOffersByUserId@authRequired@gateway(flag:\"enable-gateway-listUserCouponTokens\"){listUserCouponTokens{count tokens{couponId createdAt expiresOn tokenId}}}");
export const ListCouponsDocument = lazyDocument<ListCouponsQuery, ListCouponsQueryVariables>("query listCoupons($expiresAfter:String$expiresBefore:String$includeRedeemed:Boolean$limit:Int$resumeAfter:String$sortAscending:Boolean){listCoupons(expiresAfter:$expiresAfter expiresBefore:$expiresBefore includeRedeemed:$includeRedeemed limit:$limit resumeAfter:$resumeAfter sortAscending:$sortAscending){count coupons{couponId createdAt expiresOn redeemedOn updatedAt userId}resumeAfter}}");
export const IsOfferRedeemableDocument = lazyDocument<IsOfferRedeemableQuery, IsOfferRedeemableQueryVariables>("query isOfferRedeemable($couponId:ID!$cart:PriceOrderInput$orxOrderId:ID$redeemedOn:String!$ruleSet:String){isCouponRedeemable(cart:$cart couponId:$couponId orxOrderId:$orxOrderId redeemedOn:$redeemedOn ruleSet:$ruleSet){isRedeemable evaluationFeedback{code condition message ruleSetType}}}");
/**
 * tokenId is declared String!, not ID! like the coupon ids, so a number is not an accepted value
 * here.
 */
export const ActivateLoyaltyOfferDocument = lazyDocument<ActivateLoyaltyOfferMutation, ActivateLoyaltyOfferMutationVariables>("mutation activateLoyaltyOffer($tokenId:String!)@authRequired{activateLoyaltyOffer(tokenId:$tokenId)}");
