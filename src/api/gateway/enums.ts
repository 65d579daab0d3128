/*
 * Gives each schema enumeration the gateway code uses a lookup table and a type under one name.
 * TypeScript keeps values and types apart, so a single import serves both `CardBrand.MC` and a
 * parameter of type `CardBrand`. The schemas are imported as values, because `enumTable` reads
 * their members at run time.
 */
import { enumTable } from '../enums/enumTable';
import * as MainSchema from '../main/generated/schema';
import * as Schema from './generated/schema';

/**
 * The keys come from the values, not from the schema's member names: a value `OfferDiscount` would
 * be found under `OFFERDISCOUNT`. Two values that differ just in case would share a key, and the
 * later would win.
 */
export const CardBrand = enumTable(Schema.CardBrand);
export type CardBrand = Schema.CardBrand;

/**
 * Taken from the main API's schema, unlike most of its neighbours.
 */
export const CartPaymentCardType = enumTable(MainSchema.CartPaymentCardType);
export type CartPaymentCardType = MainSchema.CartPaymentCardType;

/**
 * Also from the main schema.
 */
export const CountryCode = enumTable(MainSchema.CountryCode);
export type CountryCode = MainSchema.CountryCode;

export const LoyaltyBenefitType = enumTable(Schema.LoyaltyBenefitType);
export type LoyaltyBenefitType = Schema.LoyaltyBenefitType;

export const LoyaltyCartDiscountType = enumTable(Schema.LoyaltyCartDiscountType);
export type LoyaltyCartDiscountType = Schema.LoyaltyCartDiscountType;

export const LoyaltyInRestaurantIncentiveType = enumTable(Schema.LoyaltyInRestaurantIncentiveType);
export type LoyaltyInRestaurantIncentiveType = Schema.LoyaltyInRestaurantIncentiveType;

export const LoyaltyOfferType = enumTable(Schema.LoyaltyOfferType);
export type LoyaltyOfferType = Schema.LoyaltyOfferType;

export const LoyaltyOstType = enumTable(Schema.LoyaltyOstType);
export type LoyaltyOstType = Schema.LoyaltyOstType;

export const LoyaltyRewardType = enumTable(Schema.LoyaltyRewardType);
export type LoyaltyRewardType = Schema.LoyaltyRewardType;

export const LoyaltySecondaryIdentifierType = enumTable(Schema.LoyaltySecondaryIdentifierType);
export type LoyaltySecondaryIdentifierType = Schema.LoyaltySecondaryIdentifierType;

export const LoyaltyServiceMode = enumTable(Schema.LoyaltyServiceMode);
export type LoyaltyServiceMode = Schema.LoyaltyServiceMode;

export const OfferRedemptionType = enumTable(Schema.OfferRedemptionType);
export type OfferRedemptionType = Schema.OfferRedemptionType;

export const OrderSelectionStatus = enumTable(Schema.OrderSelectionStatus);
export type OrderSelectionStatus = Schema.OrderSelectionStatus;

export const OrxOrderStatus = enumTable(Schema.OrxOrderStatus);
export type OrxOrderStatus = Schema.OrxOrderStatus;

export const PaymentMethodType = enumTable(Schema.PaymentMethodType);
export type PaymentMethodType = Schema.PaymentMethodType;

/**
 * Built from the gateway's schema, so it is a separate table from the `Platform` in
 * `../main/enums`.
 */
export const Platform = enumTable(Schema.Platform);
export type Platform = Schema.Platform;

export const PosDataServiceMode = enumTable(Schema.PosDataServiceMode);
export type PosDataServiceMode = Schema.PosDataServiceMode;

export const PromotionType = enumTable(Schema.PromotionType);
export type PromotionType = Schema.PromotionType;

export const RecommendationType = enumTable(Schema.RecommendationType);
export type RecommendationType = Schema.RecommendationType;

export const ServiceMode = enumTable(Schema.ServiceMode);
export type ServiceMode = Schema.ServiceMode;
