/*
 * Republishes generated schema enums, each as a run-time value and a type of one name, so a single
 * import serves both lookups and annotations. This works because TypeScript keeps values and types
 * in separate namespaces. The value is what enumTable makes of the generated one; the type is
 * passed on as it is, so a member added to the schema reaches the type without an edit here.
 */
import { enumTable } from '../enums/enumTable';
import * as Schema from './generated/schema';

/**
 * This half survives to run time and is what code reads members from.
 */
export const AdyenPaymentType = enumTable(Schema.AdyenPaymentType);
/**
 * This half exists only for the compiler; without it the name couldn't be used as a type.
 */
export type AdyenPaymentType = Schema.AdyenPaymentType;

export const CartEntryType = enumTable(Schema.CartEntryType);
export type CartEntryType = Schema.CartEntryType;

export const CartOfferState = enumTable(Schema.CartOfferState);
export type CartOfferState = Schema.CartOfferState;

export const CartPaymentCardType = enumTable(Schema.CartPaymentCardType);
export type CartPaymentCardType = Schema.CartPaymentCardType;

export const CountryCode = enumTable(Schema.CountryCode);
export type CountryCode = Schema.CountryCode;

export const DeliveryStatus = enumTable(Schema.DeliveryStatus);
export type DeliveryStatus = Schema.DeliveryStatus;

export const DeliveryStoreStatus = enumTable(Schema.DeliveryStoreStatus);
export type DeliveryStoreStatus = Schema.DeliveryStoreStatus;

export const OfferType = enumTable(Schema.OfferType);
export type OfferType = Schema.OfferType;

export const OperationalStatus = enumTable(Schema.OperationalStatus);
export type OperationalStatus = Schema.OperationalStatus;

export const OrxOrderStatus = enumTable(Schema.OrxOrderStatus);
export type OrxOrderStatus = Schema.OrxOrderStatus;

export const PaymentProcessor = enumTable(Schema.PaymentProcessor);
export type PaymentProcessor = Schema.PaymentProcessor;

export const Platform = enumTable(Schema.Platform);
export type Platform = Schema.Platform;

export const RecommendationType = enumTable(Schema.RecommendationType);
export type RecommendationType = Schema.RecommendationType;

export const RefundIneligibilityReason = enumTable(Schema.RefundIneligibilityReason);
export type RefundIneligibilityReason = Schema.RefundIneligibilityReason;

export const ServiceMode = enumTable(Schema.ServiceMode);
export type ServiceMode = Schema.ServiceMode;
