/*
 * Holds the typed GraphQL operations that list, create, update and delete a user's saved
 * favorites. Each document string is paired through lazyDocument with a result type and a
 * variables type, and the hooks are built from those documents. Types and strings must change
 * together, since TypeScript can't check the text inside a string against the types beside it. The
 * list, create and update operations share one selection, so a favorite has the same shape
 * whichever of them returned it. The types vanish at run time; only the document constants remain.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * One line of a favorite as it is sent. Only lineId, quantity, sanityId and type are required; in
 * GraphQL an omitted field and an explicit null are different inputs, though this type takes both.
 */
export type CartEntryInput = {
  /**
   * Recursive without a limit, while the selections below read back the entry and four levels of
   * children. A sixth level could be sent but would be missing from the reply.
   */
  children?: Array<CartEntryInput> | null | undefined;
  image?: string | null | undefined;
  isDonation?: boolean | null | undefined;
  isExtra?: boolean | null | undefined;
  /**
   * A GraphQL ID takes a string or a number going in and comes back as a string, so 7 sent is '7'
   * received. Compare ids as strings.
   */
  lineId: string | number;
  name?: string | null | undefined;
  /**
   * No shape is promised here: code that reads the value must narrow it first. The same goes for
   * productHierarchy and vendorConfigs.
   */
  offerVendorConfigs?: unknown;
  pickerSelections?: string | null | undefined;
  /**
   * Optional and nullable, so zero and no price are different cases; test for null rather than for
   * truth.
   */
  price?: number | null | undefined;
  productHierarchy?: unknown;
  /**
   * A plain number to TypeScript, which doesn't rule out zero, negatives or fractions.
   */
  quantity: number;
  sanityId: string | number;
  /**
   * Refers to the union below, while the result types use the one from the schema module.
   */
  type: CartEntryType;
  url?: string | null | undefined;
  vendorConfigs?: unknown;
};

/**
 * Only a type, with nothing left of it at run time; the CartEntryType exported by the enums module
 * serves where a value is needed.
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
 * Used whole for both create and update: name and entries are required each time, so a rename must
 * send the entries too.
 */
export type FavoriteInput = {
  /**
   * May be empty as far as the type goes, but can't be left out or null.
   */
  entries: Array<CartEntryInput>;
  name: string;
  /**
   * Optional here and nullable in the results, where the key is still present.
   */
  ref?: string | null | undefined;
};

/**
 * An object type whose keys may hold nothing, which makes passing a variable to this query a type
 * error.
 */
export type GetUserFavoritesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Each favorite's entries are typed to a fixed depth: the entry itself, then four nested children
 * lists. The innermost line has no children property, so a recursive walk must accept its absence.
 * _id repeats lineId under a second name, and redeemable occurs in replies but not in
 * CartEntryInput.
 */
export type GetUserFavoritesQuery = { userFavorites: Array<{ favoriteId: string, name: string, ref: string | null, entries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }> }> };

/**
 * Carries no favoriteId; the new one is read from the result.
 */
export type CreateFavoriteMutationVariables = Exact<{
  input: Types.FavoriteInput;
}>;


/**
 * Returns the one new favorite, not the list, so a list fetched earlier doesn't contain it through
 * this result alone.
 */
export type CreateFavoriteMutation = { createFavorite: { favoriteId: string, name: string, ref: string | null, entries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }> } };

/**
 * The id stands beside the input, not in it, so the same FavoriteInput can serve a create and an
 * update.
 */
export type UpdateFavoriteMutationVariables = Exact<{
  favoriteId: string | number;
  input: Types.FavoriteInput;
}>;


/**
 * Gives back the full favorite after the change, with the same fields as a list element.
 */
export type UpdateFavoriteMutation = { updateFavorite: { favoriteId: string, name: string, ref: string | null, entries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }> } };

export type DeleteFavoriteMutationVariables = Exact<{
  favoriteId: string | number;
}>;


/**
 * A bare string with no favorite fields, so a caller that holds a list must drop the item by the
 * id it sent.
 */
export type DeleteFavoriteMutation = { deleteFavorite: string };

/**
 * Same shape as one element of userFavorites, for code that handles a single favorite without
 * naming an operation.
 */
export type FavoriteFragment = { favoriteId: string, name: string, ref: string | null, entries: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string, children: Array<{ lineId: string, sanityId: string, type: Types.CartEntryType, name: string, quantity: number, price: number | null, image: string | null, url: string | null, pickerSelections: string | null, vendorConfigs: unknown, offerVendorConfigs: unknown, productHierarchy: unknown, isDonation: boolean | null, isExtra: boolean | null, redeemable: boolean | null, _id: string }> }> }> }> }> };

/**
 * The entry fragment spells out its nesting because GraphQL forbids fragments that spread
 * themselves. Entry, children, grandchildren and two levels more make five in all. To read a
 * deeper level, add it to this fragment in each document that carries it and to the types.
 */
export const FavoriteFragmentDoc = lazyDocument<FavoriteFragment, unknown>("fragment FavoriteFragment on Favorite{favoriteId name ref entries{...CartEntryFragment}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}");
/**
 * The string carries the text of every fragment it spreads, so it is complete by itself. Editing
 * FavoriteFragmentDoc doesn't change this copy.
 */
export const GetUserFavoritesDocument = lazyDocument<GetUserFavoritesQuery, GetUserFavoritesQueryVariables>("query GetUserFavorites@authRequired{userFavorites{...FavoriteFragment}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment FavoriteFragment on Favorite{favoriteId name ref entries{...CartEntryFragment}}");
/**
 * The required $input makes a call without it fail validation, before any field is run.
 */
export const CreateFavoriteDocument = lazyDocument<CreateFavoriteMutation, CreateFavoriteMutationVariables>("mutation CreateFavorite($input:FavoriteInput!)@authRequired{createFavorite(input:$input){...FavoriteFragment}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment FavoriteFragment on Favorite{favoriteId name ref entries{...CartEntryFragment}}");
/**
 * Both variables are required. GraphQL treats commas as optional blanks, which is why $favoriteId
 * and $input stand side by side without one.
 */
export const UpdateFavoriteDocument = lazyDocument<UpdateFavoriteMutation, UpdateFavoriteMutationVariables>("mutation UpdateFavorite($favoriteId:ID!$input:FavoriteInput!)@authRequired{updateFavorite(favoriteId:$favoriteId input:$input){...FavoriteFragment}}fragment CartLine on CartEntries{_id:lineId lineId sanityId type name quantity price image url pickerSelections vendorConfigs offerVendorConfigs productHierarchy isDonation isExtra redeemable}fragment CartEntryFragment on CartEntries{...CartLine children{...CartLine children{...CartLine children{...CartLine children{...CartLine}}}}}fragment FavoriteFragment on Favorite{favoriteId name ref entries{...CartEntryFragment}}");
/**
 * No selection set follows deleteFavorite, as a scalar can't have one.
 */
export const DeleteFavoriteDocument = lazyDocument<DeleteFavoriteMutation, DeleteFavoriteMutationVariables>("mutation DeleteFavorite($favoriteId:ID!)@authRequired{deleteFavorite(favoriteId:$favoriteId)}");
