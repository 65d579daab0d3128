/*
 * Pairs the GraphQL text of the promotion operations with the types of their variables and
 * results, and hands both to `lazyDocument` as typed documents. The operation types take their
 * enums and inputs from `Types`, the schema module, and not from the types of the same names
 * declared here. The compiler can't read the query text, so a field that is added to a selection
 * has to be added to its result type as well, and the reverse.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type LoyaltyCartDiscountInput = {
  type: LoyaltyCartDiscountType;
  /**
   * Means nothing without `type`: 10 is ten per cent with PERCENTAGE and a sum of money with
   * AMOUNT.
   */
  value: number;
};

export type LoyaltyCartDiscountType =
  | 'AMOUNT'
  | 'PERCENTAGE';

export type LoyaltyInRestaurantIncentiveInput = {
  description?: string | null | undefined;
  discount?: LoyaltyCartDiscountInput | null | undefined;
  id: string | number;
  incentiveVendorConfigs?: Array<unknown> | null | undefined;
  name?: string | null | undefined;
  offerCode?: string | null | undefined;
  type: LoyaltyInRestaurantIncentiveType;
};

export type LoyaltyInRestaurantIncentiveType =
  | 'LEGACY_OFFER'
  | 'OFFER'
  | 'REWARD';

export type LoyaltyInRestaurantOrderLineItem = {
  incentive: LoyaltyInRestaurantIncentiveInput;
  /**
   * Admits a number too, unlike the schema module's type of this name. The mutation's variables
   * use that one, so a numeric id has to become text before it is sent.
   */
  productId: string | number;
  quantity: number;
  referenceId: string | number;
  vendorConfigs?: unknown;
};

export type LoyaltyOstType =
  /** The guest's lasting loyalty identifier. */
  | 'LOYALTY_ID'
  /** A one-time short code. */
  | 'OTP';

export type OrderSelectionStatus =
  | 'CLAIMED'
  | 'UNCLAIMED';

export type ProductDetailInput = {
  id: string | number;
  quantity: number;
  sublevelItems?: Array<ProductDetailInput> | null | undefined;
};

export type PromoCodeReason =
  | 'EXPIRED_CODE'
  | 'INVALID_CODE'
  | 'REDEEMED_CODE';

export type RecommendationType =
  | 'CART'
  | 'MENU';

export type ServiceMode =
  | 'CATERING_DELIVERY'
  | 'CATERING_PICKUP'
  | 'CURBSIDE'
  | 'DELIVERY'
  | 'DRIVE_THRU'
  | 'EAT_IN'
  | 'TAKEOUT';

export type OrderSelectionByTypeQueryVariables = Exact<{
  key: string;
  ostType: Types.LoyaltyOstType;
}>;


/**
 * `_id` holds the loyalty id, because the query renames `loyaltyId` to it; the result has no
 * `loyaltyId` of its own.
 */
export type OrderSelectionByTypeQuery = { loyaltyOrderSelectionByType: { status: Types.OrderSelectionStatus, expiry: string, _id: string } };

export type CreateOrderSelectionByTypeMutationVariables = Exact<{
  ostType: Types.LoyaltyOstType;
  /**
   * One item may be passed without a list, because GraphQL coerces a single input value to a list
   * of one: item A arrives as [A].
   */
  inRestaurantOrder: Array<Types.LoyaltyInRestaurantOrderLineItem> | Types.LoyaltyInRestaurantOrderLineItem;
  loyaltyId: string;
  restaurantId?: string | null | undefined;
}>;


export type CreateOrderSelectionByTypeMutation = { loyaltyCreateOrderSelectionByType: { expirationTime: string, key: string } };

export type PromotionValidatePromoCodeMutationVariables = Exact<{
  code: string;
  cognitoId: string;
  /**
   * Lets one call do the work of two. After a call with true, look at `isRedeemed` before sending
   * the redeem mutation for the same code.
   */
  shouldRedeem?: boolean | null | undefined;
  offers: Array<string> | string;
}>;


export type PromotionValidatePromoCodeMutation = { validatePromoCode: { code: string, reason: Types.PromoCodeReason | null, message: string | null, isValid: boolean, isRedeemed: boolean, offerId: string | null } };

export type PromotionRedeemPromoCodeMutationVariables = Exact<{
  code: string;
  cognitoId: string;
}>;


/**
 * Has no `isValid`, unlike the validation's result, so `isRedeemed` alone tells whether the code
 * took effect.
 */
export type PromotionRedeemPromoCodeMutation = { redeemPromoCode: { code: string, reason: Types.PromoCodeReason | null, message: string | null, isRedeemed: boolean, offerId: string | null } };

export type UpsellRecommendationsQueryVariables = Exact<{
  limit?: number | null | undefined;
  products: Array<Types.ProductDetailInput> | Types.ProductDetailInput;
  serviceMode?: Types.ServiceMode | null | undefined;
  storeId: string;
  type: Types.RecommendationType;
}>;


export type UpsellRecommendationsQuery = { upsellRecommendations: { recommendationToken: string, recommender: string, results: Array<{ id: string }> } };


export const OrderSelectionByTypeDocument = lazyDocument<OrderSelectionByTypeQuery, OrderSelectionByTypeQueryVariables>("query orderSelectionByType($key:String!$ostType:LoyaltyOstType!)@gateway{loyaltyOrderSelectionByType(key:$key ostType:$ostType){_id:loyaltyId status expiry}}");
/**
 * The ids are declared as LoyaltyID because a variable's type has to match the argument it feeds.
 * Declaring them as String would fail validation, though TypeScript sees plain strings in both
 * cases.
 */
export const CreateOrderSelectionByTypeDocument = lazyDocument<CreateOrderSelectionByTypeMutation, CreateOrderSelectionByTypeMutationVariables>("mutation CreateOrderSelectionByType($ostType:LoyaltyOstType!$inRestaurantOrder:[LoyaltyInRestaurantOrderLineItem!]!$loyaltyId:LoyaltyID!$restaurantId:LoyaltyID)@gateway{loyaltyCreateOrderSelectionByType(ostType:$ostType inRestaurantOrder:$inRestaurantOrder loyaltyId:$loyaltyId restaurantId:$restaurantId){expirationTime key}}");
export const PromotionValidatePromoCodeDocument = lazyDocument<PromotionValidatePromoCodeMutation, PromotionValidatePromoCodeMutationVariables>("mutation PromotionValidatePromoCode($code:String!$cognitoId:String!$shouldRedeem:Boolean$offers:[String!]!)@gateway{validatePromoCode(code:$code cognitoId:$cognitoId shouldRedeem:$shouldRedeem offers:$offers){code reason message isValid isRedeemed offerId}}");
export const PromotionRedeemPromoCodeDocument = lazyDocument<PromotionRedeemPromoCodeMutation, PromotionRedeemPromoCodeMutationVariables>("mutation PromotionRedeemPromoCode($code:String!$cognitoId:String!)@gateway{redeemPromoCode(code:$code cognitoId:$cognitoId){code reason message isRedeemed offerId}}");
export const UpsellRecommendationsDocument = lazyDocument<UpsellRecommendationsQuery, UpsellRecommendationsQueryVariables>("query UpsellRecommendations($limit:Int$products:[ProductDetailInput!]!$serviceMode:ServiceMode$storeId:String!$type:RecommendationType!)@gateway{upsellRecommendations(limit:$limit products:$products serviceMode:$serviceMode storeId:$storeId type:$type){recommendationToken recommender results{id}}}");
