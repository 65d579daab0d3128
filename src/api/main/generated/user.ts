/*
 * Holds the account operations: reading and changing the user's details, deleting the account, one
 * onboarding flag, a phone lookup and a shop URL. Each operation has a variables type, a result
 * type and a document string that lazyDocument ties together. The strings are self-contained, so
 * the text of UserDetailsFragment is repeated inside GetMe and UpdateMe and its fields are written
 * out again in their result types. A new profile field therefore has to appear in all of these
 * places, or data and types drift apart.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Appears as the type field at every level of the purchased items in GetMeQuery, so code walking
 * the tree can switch on it at whatever depth it has reached.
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
 * Same pair of strings as an entry of details.communicationPreferences in the results, so the
 * types allow a preference that was read to be edited and passed back.
 */
export type CommunicationPreferenceInput = {
  id: string;
  value: string;
};

/**
 * Both strings are required, as they are in details.favoriteStores. A store known only by its
 * number cannot be passed.
 */
export type FavoriteStoreInput = {
  storeId: string;
  storeNumber: string;
};

/**
 * Three-letter codes. A two-letter region such as 'CA' does not fit and has to be mapped to 'CAN'
 * first.
 */
export type IsoCountryCode =
  | 'CAN'
  | 'GBR'
  | 'USA';

export type PurchasedItemsInput = {
  /** The same item with other modifiers counts as another one. */
  shouldUniqueByModifiers?: boolean | null | undefined;
};

/**
 * Every field is optional, so an update can name just what changes. An undefined field vanishes
 * when the variables are turned into JSON, while null is sent as null, and GraphQL lets a server
 * tell the two apart: { name: undefined } sends no name, { name: null } sends an explicit null.
 * The results also contain email, emailVerified, phoneVerified and deliveryAddresses, which this
 * input does not accept.
 */
export type UpdateUserDetailsInput = {
  autoReloadEnabled?: boolean | null | undefined;
  autoReloadThreshold?: number | null | undefined;
  communicationPreferences?: Array<CommunicationPreferenceInput> | null | undefined;
  defaultAccountIdentifier?: string | null | undefined;
  defaultFdAccountId?: string | null | undefined;
  defaultPaymentAccountId?: string | null | undefined;
  defaultReloadAmt?: number | null | undefined;
  defaultScanAndPayAccountIdentifier?: string | null | undefined;
  dob?: string | null | undefined;
  favoriteStores?: Array<FavoriteStoreInput> | null | undefined;
  /**
   * Nullable here, yet never null in the details that come back.
   */
  isoCountryCode?: IsoCountryCode | null | undefined;
  loyaltyTier?: string | null | undefined;
  ltldFailedSkillsTestTimestamp?: string | null | undefined;
  ltldPassedSkillsTestTimestamp?: string | null | undefined;
  name?: string | null | undefined;
  phoneNumber?: string | null | undefined;
  promotionalEmails?: boolean | null | undefined;
  /**
   * The same flag has a mutation of its own, which requires a boolean and answers with one. Going
   * through updateMe returns the whole details object instead.
   */
  showVqLoyaltyOnboarding?: boolean | null | undefined;
  zipcode?: string | null | undefined;
};

/**
 * Both variables are declared without an exclamation mark in the query, so GetMe can be sent with
 * an empty variables object.
 */
export type GetMeQueryVariables = Exact<{
  customInput?: Types.PurchasedItemsInput | null | undefined;
  numUniquePurchasedItems?: number | null | undefined;
}>;


/**
 * The purchased items are a tree of fixed depth: an entry, then four nested levels of children.
 * The innermost type has no children property, because the query stops there. Children arrays are
 * never null, but deliveryAddresses, communicationPreferences and favoriteStores can be, so those
 * need a check before they are looped over. The config and hierarchy fields are unknown and must
 * be narrowed before use.
 */
export type GetMeQuery = { me: { cognitoId: string, vqLegacyCognitoId: string | null, details: { name: string | null, dob: string | null, phoneNumber: string | null, phoneVerified: boolean, email: string, emailVerified: boolean, promotionalEmails: boolean, isoCountryCode: Types.IsoCountryCode, zipcode: string | null, defaultAccountIdentifier: string | null, defaultFdAccountId: string | null, defaultPaymentAccountId: string | null, defaultScanAndPayAccountIdentifier: string | null, defaultReloadAmt: number | null, autoReloadEnabled: boolean | null, autoReloadThreshold: number | null, loyaltyTier: string | null, ltldPassedSkillsTestTimestamp: string | null, ltldFailedSkillsTestTimestamp: string | null, showVqLoyaltyOnboarding: boolean | null, deliveryAddresses: Array<{ addressLine1: string | null, addressLine2: string | null, city: string | null, country: string | null, latitude: number | null, longitude: number | null, phoneNumber: string | null, route: string | null, state: string | null, streetNumber: string | null, zip: string | null }> | null, communicationPreferences: Array<{ id: string, value: string }> | null, favoriteStores: Array<{ storeId: string, storeNumber: string }> | null }, uniquePurchasedItems: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }> } };

/**
 * The variable is called input although the field's argument is called details; the document maps
 * one to the other with details:$input. Callers pass { input: ... }.
 */
export type UpdateMeMutationVariables = Exact<{
  input: Types.UpdateUserDetailsInput;
}>;


/**
 * Returns the same details fields as GetMe, so a caller can show the saved profile without asking
 * again. The IDs and purchased items beside details in GetMe are not selected here.
 */
export type UpdateMeMutation = { updateMe: { details: { name: string | null, dob: string | null, phoneNumber: string | null, phoneVerified: boolean, email: string, emailVerified: boolean, promotionalEmails: boolean, isoCountryCode: Types.IsoCountryCode, zipcode: string | null, defaultAccountIdentifier: string | null, defaultFdAccountId: string | null, defaultPaymentAccountId: string | null, defaultScanAndPayAccountIdentifier: string | null, defaultReloadAmt: number | null, autoReloadEnabled: boolean | null, autoReloadThreshold: number | null, loyaltyTier: string | null, ltldPassedSkillsTestTimestamp: string | null, ltldFailedSkillsTestTimestamp: string | null, showVqLoyaltyOnboarding: boolean | null, deliveryAddresses: Array<{ addressLine1: string | null, addressLine2: string | null, city: string | null, country: string | null, latitude: number | null, longitude: number | null, phoneNumber: string | null, route: string | null, state: string | null, streetNumber: string | null, zip: string | null }> | null, communicationPreferences: Array<{ id: string, value: string }> | null, favoriteStores: Array<{ storeId: string, storeNumber: string }> | null } } };

/**
 * An index signature of never allows an empty object but rejects a variable of any name, since no
 * ordinary value is assignable to never.
 */
export type DeleteMeMutationVariables = Exact<{ [key: string]: never; }>;


export type DeleteMeMutation = { deleteMe: boolean };

/**
 * A plain boolean without null, matching Boolean! in the document. The flag as read from the
 * details can be null, so it needs a default before it is passed here.
 */
export type SetShowVqLoyaltyOnboardingMutationVariables = Exact<{
  showVqLoyaltyOnboarding: boolean;
}>;


export type SetShowVqLoyaltyOnboardingMutation = { setShowVqLoyaltyOnboarding: boolean };

export type UserPhoneFromBrazeQueryVariables = Exact<{
  brazeId: string | number;
}>;


/**
 * Null can occur at two depths: the lookup itself or the phone inside it. Reading
 * userPhoneFromBraze?.phone covers both, and the caller then treats undefined and null alike.
 */
export type UserPhoneFromBrazeQuery = { userPhoneFromBraze: { phone: string | null } | null };

export type GetKelmShopUrlQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The key is url because the document renames the field kelmShopUrl with an alias. Reading
 * data.kelmShopUrl would not compile.
 */
export type GetKelmShopUrlQuery = { url: string };

export type UserDetailsFragment = { name: string | null, dob: string | null, phoneNumber: string | null, phoneVerified: boolean, email: string, emailVerified: boolean, promotionalEmails: boolean, isoCountryCode: Types.IsoCountryCode, zipcode: string | null, defaultAccountIdentifier: string | null, defaultFdAccountId: string | null, defaultPaymentAccountId: string | null, defaultScanAndPayAccountIdentifier: string | null, defaultReloadAmt: number | null, autoReloadEnabled: boolean | null, autoReloadThreshold: number | null, loyaltyTier: string | null, ltldPassedSkillsTestTimestamp: string | null, ltldFailedSkillsTestTimestamp: string | null, showVqLoyaltyOnboarding: boolean | null, deliveryAddresses: Array<{ addressLine1: string | null, addressLine2: string | null, city: string | null, country: string | null, latitude: number | null, longitude: number | null, phoneNumber: string | null, route: string | null, state: string | null, streetNumber: string | null, zip: string | null }> | null, communicationPreferences: Array<{ id: string, value: string }> | null, favoriteStores: Array<{ storeId: string, storeNumber: string }> | null };

/**
 * Has the same fields as UserDetailsFragment, so TypeScript treats the two as interchangeable.
 * Only the name of the GraphQL fragment differs.
 */
export type DetailsFragment = { name: string | null, dob: string | null, phoneNumber: string | null, phoneVerified: boolean, email: string, emailVerified: boolean, promotionalEmails: boolean, isoCountryCode: Types.IsoCountryCode, zipcode: string | null, defaultAccountIdentifier: string | null, defaultFdAccountId: string | null, defaultPaymentAccountId: string | null, defaultScanAndPayAccountIdentifier: string | null, defaultReloadAmt: number | null, autoReloadEnabled: boolean | null, autoReloadThreshold: number | null, loyaltyTier: string | null, ltldPassedSkillsTestTimestamp: string | null, ltldFailedSkillsTestTimestamp: string | null, showVqLoyaltyOnboarding: boolean | null, deliveryAddresses: Array<{ addressLine1: string | null, addressLine2: string | null, city: string | null, country: string | null, latitude: number | null, longitude: number | null, phoneNumber: string | null, route: string | null, state: string | null, streetNumber: string | null, zip: string | null }> | null, communicationPreferences: Array<{ id: string, value: string }> | null, favoriteStores: Array<{ storeId: string, storeNumber: string }> | null };

/**
 * Each part can be null on its own, so a place may have a country but no city.
 */
export type UserGeoFragment = { city: string | null, state: string | null, country: string | null };

/**
 * The second type argument is unknown because a fragment declares no variables of its own. GetMe
 * and UpdateMe do not refer to this constant but contain their own copy of the text, so editing it
 * here leaves their requests as they were.
 */
export const UserDetailsFragmentDoc = lazyDocument<UserDetailsFragment, unknown>("fragment UserDetailsFragment on UserDetails{name dob phoneNumber phoneVerified email emailVerified promotionalEmails isoCountryCode zipcode defaultAccountIdentifier defaultFdAccountId defaultPaymentAccountId defaultScanAndPayAccountIdentifier defaultReloadAmt autoReloadEnabled autoReloadThreshold deliveryAddresses{addressLine1 addressLine2 city country latitude longitude phoneNumber route state streetNumber zip}communicationPreferences{id value}favoriteStores{storeId storeNumber}loyaltyTier ltldPassedSkillsTestTimestamp ltldFailedSkillsTestTimestamp showVqLoyaltyOnboarding}");
/**
 * Selects on the same GraphQL type as UserDetailsFragmentDoc and in the same field order. Both
 * names cannot be merged into one definition, since a spread finds its fragment by name.
 */
export const DetailsFragmentDoc = lazyDocument<DetailsFragment, unknown>("fragment DetailsFragment on UserDetails{name dob phoneNumber phoneVerified email emailVerified promotionalEmails isoCountryCode zipcode defaultAccountIdentifier defaultFdAccountId defaultPaymentAccountId defaultScanAndPayAccountIdentifier defaultReloadAmt autoReloadEnabled autoReloadThreshold deliveryAddresses{addressLine1 addressLine2 city country latitude longitude phoneNumber route state streetNumber zip}communicationPreferences{id value}favoriteStores{storeId storeNumber}loyaltyTier ltldPassedSkillsTestTimestamp ltldFailedSkillsTestTimestamp showVqLoyaltyOnboarding}");
export const UserGeoFragmentDoc = lazyDocument<UserGeoFragment, unknown>("fragment UserGeoFragment on UserGeo{city state country}");
/**
 * GraphQL requires each spread fragment to be defined in the same document, which is why three
 * fragments follow the query. CartEntryFragment spells out its nesting because a fragment may not
 * spread itself: the entry and four levels below it are fetched, and whatever lies under the
 * fourth is left out. The alias _id:lineId delivers the same value twice, as _id and as lineId.
 * Both query variables are handed on to uniquePurchasedItems only; the details do not depend on
 * them.
 */
export const GetMeDocument = lazyDocument<GetMeQuery, GetMeQueryVariables>("query GetMe($customInput:PurchasedItemsInput$numUniquePurchasedItems:Int)@authRequired{me{cognitoId vqLegacyCognitoId details{...UserDetailsFragment}uniquePurchasedItems(customInput:$customInput numUniquePurchasedItems:$numUniquePurchasedItems){...CartEntryFragment}}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment UserDetailsFragment on UserDetails{name dob phoneNumber phoneVerified email emailVerified promotionalEmails isoCountryCode zipcode defaultAccountIdentifier defaultFdAccountId defaultPaymentAccountId defaultScanAndPayAccountIdentifier defaultReloadAmt autoReloadEnabled autoReloadThreshold deliveryAddresses{addressLine1 addressLine2 city country latitude longitude phoneNumber route state streetNumber zip}communicationPreferences{id value}favoriteStores{storeId storeNumber}loyaltyTier ltldPassedSkillsTestTimestamp ltldFailedSkillsTestTimestamp showVqLoyaltyOnboarding}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}");
/**
 * The flag name sits inside a GraphQL string within a TypeScript string, so its quotes are
 * escaped. UserDetailsFragment is defined after the mutation because the selection spreads it.
 * Removing the definition would make the document invalid.
 */
export const UpdateMeDocument = lazyDocument<UpdateMeMutation, UpdateMeMutationVariables>("mutation UpdateMe($input:UpdateUserDetailsInput!)@authRequired@gateway(flag:\"enable-gateway-updateMe\"){updateMe(details:$input){details{...UserDetailsFragment}}}fragment UserDetailsFragment on UserDetails{name dob phoneNumber phoneVerified email emailVerified promotionalEmails isoCountryCode zipcode defaultAccountIdentifier defaultFdAccountId defaultPaymentAccountId defaultScanAndPayAccountIdentifier defaultReloadAmt autoReloadEnabled autoReloadThreshold deliveryAddresses{addressLine1 addressLine2 city country latitude longitude phoneNumber route state streetNumber zip}communicationPreferences{id value}favoriteStores{storeId storeNumber}loyaltyTier ltldPassedSkillsTestTimestamp ltldFailedSkillsTestTimestamp showVqLoyaltyOnboarding}");
export const DeleteMeDocument = lazyDocument<DeleteMeMutation, DeleteMeMutationVariables>("mutation DeleteMe@authRequired@gateway(flag:\"enable-gateway-deleteMe\"){deleteMe}");
/**
 * Declares the variable as Boolean!, so a null is refused before the mutation runs instead of
 * clearing the flag.
 */
export const SetShowVqLoyaltyOnboardingDocument = lazyDocument<SetShowVqLoyaltyOnboardingMutation, SetShowVqLoyaltyOnboardingMutationVariables>("mutation SetShowVqLoyaltyOnboarding($showVqLoyaltyOnboarding:Boolean!)@authRequired@gateway(flag:\"enable-gateway-setShowVqLoyaltyOnboarding\"){setShowVqLoyaltyOnboarding(showVqLoyaltyOnboarding:$showVqLoyaltyOnboarding)}");
export const UserPhoneFromBrazeDocument = lazyDocument<UserPhoneFromBrazeQuery, UserPhoneFromBrazeQueryVariables>("query UserPhoneFromBraze($brazeId:ID!)@authRequired{userPhoneFromBraze(brazeId:$brazeId){phone}}");
export const GetKelmShopUrlDocument = lazyDocument<GetKelmShopUrlQuery, GetKelmShopUrlQueryVariables>("query GetKelmShopUrl{url:kelmShopUrl}");
