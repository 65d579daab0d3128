/*
 * Pairs the GraphQL queries for a store's menu and for its PLU prices with the types of their
 * variables and answers. The type arguments of `lazyDocument` tie each text to its types, so a
 * caller's variables and its use of the answer are checked at compile time. Nothing compares text
 * and type at run time: a field added to one must be added to the other, or the type promises data
 * that was not asked for.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type Channel =
  | 'KIOSK'
  | 'MOBILE'
  | 'WEB';

export type PosDataServiceMode =
  | 'DELIVERY'
  | 'PICKUP';

/**
 * The optional members mirror the query's text, where `$serviceMode` alone lacks the `!`.
 * `storeId` takes a number too, as GraphQL's `ID` accepts both forms.
 */
export type StoreMenuQueryVariables = Exact<{
  region: string;
  channel: Types.Channel;
  storeId: string | number;
  serviceMode?: Types.PosDataServiceMode | null | undefined;
}>;


/**
 * Absence has two levels: `price` itself may be null, and so may `price.default` within a price
 * that exists. Check both before calculating with it, and `overrides` before looping over it.
 */
export type StoreMenuQuery = { storeMenu: Array<{ id: string, isAvailable: boolean, price: { default: number | null, max: number | null, min: number | null, overrides: Array<{ key: string, price: number }> | null } | null, calories: { default: number | null, min: number | null, max: number | null } | null }> };

export type StoreMenuWithConnectorHoursQueryVariables = Exact<{
  region: string;
  channel: Types.Channel;
  storeId: string | number;
  serviceMode?: Types.PosDataServiceMode | null | undefined;
}>;


/**
 * The same entries as in `StoreMenuQuery`, each with `hours`, which may be null. Both ends are
 * plain strings, so the type promises nothing about their format.
 */
export type StoreMenuWithConnectorHoursQuery = { storeMenuWithConnectorHours: Array<{ id: string, isAvailable: boolean, price: { default: number | null, max: number | null, min: number | null, overrides: Array<{ key: string, price: number }> | null } | null, calories: { default: number | null, min: number | null, max: number | null } | null, hours: { start: string, end: string } | null }> };

export type PlusDataQueryVariables = Exact<{
  storeId: string | number;
  serviceMode?: Types.PosDataServiceMode | null | undefined;
}>;


/**
 * Unlike in the menu queries, `price` is a plain number here and can't be null.
 */
export type PlusDataQuery = { plus: Array<{ plu: string, price: number }> };

export type PricingAndAvailabilityFragment = { id: string, isAvailable: boolean, price: { default: number | null, max: number | null, min: number | null, overrides: Array<{ key: string, price: number }> | null } | null };

export type CaloriesFragment = { calories: { default: number | null, min: number | null, max: number | null } | null };

export type PricingAndAvailabilityWithHoursFragment = { id: string, isAvailable: boolean, price: { default: number | null, max: number | null, min: number | null, overrides: Array<{ key: string, price: number }> | null } | null };

export type CaloriesWithHoursFragment = { calories: { default: number | null, min: number | null, max: number | null } | null };

export type HoursFragment = { hours: { start: string, end: string } | null };

/**
 * The fragment documents hold no operation and so can't be sent by themselves. The queries below
 * repeat these texts in full, so a changed field has to be changed in both places.
 */
export const PricingAndAvailabilityFragmentDoc = lazyDocument<PricingAndAvailabilityFragment, unknown>("fragment PricingAndAvailability on Entity{id isAvailable price{default max min overrides{key price}}}");
export const CaloriesFragmentDoc = lazyDocument<CaloriesFragment, unknown>("fragment Calories on Entity{calories{default min max}}");
export const PricingAndAvailabilityWithHoursFragmentDoc = lazyDocument<PricingAndAvailabilityWithHoursFragment, unknown>("fragment PricingAndAvailabilityWithHours on MenuEntityWithHours{id isAvailable price{default max min overrides{key price}}}");
export const CaloriesWithHoursFragmentDoc = lazyDocument<CaloriesWithHoursFragment, unknown>("fragment CaloriesWithHours on MenuEntityWithHours{calories{default min max}}");
export const HoursFragmentDoc = lazyDocument<HoursFragment, unknown>("fragment Hours on MenuEntityWithHours{hours{start end}}");
export const StoreMenuDocument = lazyDocument<StoreMenuQuery, StoreMenuQueryVariables>("query storeMenu($region:String!$channel:Channel!$storeId:ID!$serviceMode:PosDataServiceMode)@gateway@useCache{storeMenu(region:$region channel:$channel storeId:$storeId serviceMode:$serviceMode){...PricingAndAvailability ...Calories}}fragment PricingAndAvailability on Entity{id isAvailable price{default max min overrides{key price}}}fragment Calories on Entity{calories{default min max}}");
/**
 * The entries are `MenuEntityWithHours` here, hence a set of fragments of its own beside those on
 * `Entity`.
 */
export const StoreMenuWithConnectorHoursDocument = lazyDocument<StoreMenuWithConnectorHoursQuery, StoreMenuWithConnectorHoursQueryVariables>("query storeMenuWithConnectorHours($region:String!$channel:Channel!$storeId:ID!$serviceMode:PosDataServiceMode)@gateway@useCache{storeMenuWithConnectorHours(region:$region channel:$channel storeId:$storeId serviceMode:$serviceMode){...PricingAndAvailabilityWithHours ...CaloriesWithHours ...Hours}}fragment PricingAndAvailabilityWithHours on MenuEntityWithHours{id isAvailable price{default max min overrides{key price}}}fragment CaloriesWithHours on MenuEntityWithHours{calories{default min max}}fragment Hours on MenuEntityWithHours{hours{start end}}");
export const PlusDataDocument = lazyDocument<PlusDataQuery, PlusDataQueryVariables>("query PlusData($storeId:ID!$serviceMode:PosDataServiceMode)@gateway{plus(storeId:$storeId serviceMode:$serviceMode){plu price}}");
