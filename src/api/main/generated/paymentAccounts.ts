/*
 * Holds the payment-account GraphQL operations as text, together with the TypeScript shapes of
 * their variables and results. An operation is made of a variables type, a result type and a
 * document constant, which joins the two types to the text through the type parameters of
 * lazyDocument. The compiler doesn't compare the text with those types, so a change to a selection
 * has to be repeated in the result type. The operations take their inputs and enums from ./schema,
 * not from the declarations of the same names here.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Just cardType and fullName are required. The type accepts an input with no card data, or with
 * several kinds at once, so the caller has to choose one way of passing the card.
 */
export type AddCreditAccountInput = {
  /** The account that the new card replaces. */
  accountToDelete?: string | null | undefined;
  adyenCard?: AdyenCardInput | null | undefined;
  billingAddress?: BillingAddressInput | null | undefined;
  cardType: string;
  ccBin?: string | null | undefined;
  ccLast4?: string | null | undefined;
  expiryMonth?: string | null | undefined;
  expiryYear?: string | null | undefined;
  fdAccessToken?: string | null | undefined;
  /** The card itself comes as the vault's nonce with its token, or as Orbital or Adyen encrypted it. */
  fdNonce?: string | null | undefined;
  fullName: string;
  orbitalCard?: OrbitalCardInput | null | undefined;
  threeDSChallengeTokenResponse?: string | null | undefined;
};

/**
 * The three possible sources of payment are all optional, and the two wallet payloads are unknown,
 * so the compiler checks neither their shape nor their presence. A fundValue of 2500 means 25.00.
 */
export type AddGiftAccountInput = {
  applePayDetails?: unknown;
  fdAccountId?: string | null | undefined;
  /** In cents. */
  fundValue: number;
  googlePayDetails?: unknown;
};

export type AdyenCardInput = {
  encryptedCardNumber: string;
  encryptedExpiryMonth?: string | null | undefined;
  encryptedExpiryYear?: string | null | undefined;
  encryptedSecurityCode?: string | null | undefined;
};

export type BillingAddressInput = {
  country?: string | null | undefined;
  locality?: string | null | undefined;
  postalCode?: string | null | undefined;
  region?: string | null | undefined;
  streetAddress?: string | null | undefined;
  unitNumber?: string | null | undefined;
};

/**
 * Both identifiers are optional, so an empty object compiles too.
 */
export type DeleteAccountInput = {
  accountIdentifier?: string | null | undefined;
  fdAccountId?: string | null | undefined;
};

/**
 * Three-letter ISO 3166-1 codes: 'USA' compiles and 'US' doesn't. The countryCode of
 * PrepaidsReloadInput is a plain string and gets no such check.
 */
export type IsoCountryCode =
  | 'CAN'
  | 'GBR'
  | 'USA';

/**
 * Unlike AdyenCardInput, which requires just the card number, this one needs all its fields. Note
 * that phase is a number while the rest are strings.
 */
export type OrbitalCardInput = {
  cryptCard: string;
  cryptCvv: string;
  integrityCheck: string;
  keyId: string;
  mode: string;
  phase: number;
  subscriberId: string;
};

export type PaymentProcessor =
  | 'ADYEN'
  | 'CHASE'
  | 'FIRSTDATA'
  | 'ORBITAL'
  | 'VRPAYMENT'
  | 'WORLDPAY';

/**
 * The source is named by its card number and the destination by its account id, so the two values
 * aren't interchangeable although both are strings.
 */
export type PrepaidsMergeInput = {
  /** Empty for a guest without a KelmCard: the source becomes theirs. */
  destinationFdAccountId: string;
  sourceCardNumber: string;
  sourcePin?: string | null | undefined;
};

/**
 * Two account ids meet here: fdAccountId pays and prepaidFdAccountId receives the money. Both
 * accept a string, so swapping them still compiles.
 */
export type PrepaidsReloadInput = {
  applePayDetails?: unknown;
  countryCode?: string | null | undefined;
  /** The account that pays. */
  fdAccountId?: string | null | undefined;
  /** In cents. */
  fundValue: number;
  googlePayDetails?: unknown;
  prepaidFdAccountId: string;
};

/**
 * An index signature of never means that no variable can be passed: any property with a value is a
 * type error.
 */
export type GetEncryptionDetailsMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * The expiry is a duration, not a point in time, so a caller that keeps the key must also note
 * when the answer arrived. With 3600, the key lapses an hour after it was issued.
 */
export type GetEncryptionDetailsMutation = { encryptionDetails: { fdPublicKey: string, fdAccessToken: string, fdPublicKeyExpiresInSeconds: number, fdApiKey: string, algorithm: string, fdCustomerId: string | null } };

export type AddCreditAccountMutationVariables = Exact<{
  input: Types.AddCreditAccountInput;
}>;


/**
 * Both credit and the billingAddress inside it can be null and need separate checks. Of the three
 * identifiers, accountIdentifier is the one that is never null.
 */
export type AddCreditAccountMutation = { addCreditAccount: { accountIdentifier: string, fdAccountId: string | null, chaseProfileId: string | null, credit: { alias: string, cardType: string, expiryMonth: string, expiryYear: string, panToken: string | null, billingAddress: { locality: string | null, postalCode: string | null, region: string | null, streetAddress: string | null, unitNumber: string | null } | null } | null } };

export type DeleteAccountMutationVariables = Exact<{
  input: Types.DeleteAccountInput;
}>;


/**
 * The answer is a bare boolean without an id, so the caller has to remember which account it asked
 * to delete.
 */
export type DeleteAccountMutation = { deleteAccount: boolean };

export type UserAccountsQueryVariables = Exact<{
  feCountryCode: Types.IsoCountryCode;
}>;


/**
 * No field names the kind of an account; it has to be read from which of credit, prepaid and
 * paypal is set. The paymentProcessor stands beside the list, so it applies to the whole answer
 * and not to a single account.
 */
export type UserAccountsQuery = { userAccounts: { count: number, paymentProcessor: Types.PaymentProcessor, accounts: Array<{ accountIdentifier: string, fdAccountId: string | null, chaseProfileId: string | null, paypal: boolean | null, credit: { alias: string, cardType: string, expiryYear: string, expiryMonth: string, panToken: string | null } | null, prepaid: { alias: string, currentBalance: number, cardNumber: string, expiryMonth: string | null, expiryYear: string | null, feFormattedCurrentBalance: string, shuffledCardNumber: string } | null }> } };

export type AddGiftAccountMutationVariables = Exact<{
  input: Types.AddGiftAccountInput;
}>;


/**
 * The prepaid part has the same shape as in UserAccountsQuery, but credit and paypal aren't
 * selected, so this result isn't a complete entry for that list.
 */
export type AddGiftAccountMutation = { addGiftAccount: { accountIdentifier: string, fdAccountId: string | null, chaseProfileId: string | null, prepaid: { alias: string, currentBalance: number, cardNumber: string, expiryMonth: string | null, expiryYear: string | null, feFormattedCurrentBalance: string, shuffledCardNumber: string } | null } };

export type GetPrepaidsBalanceMutationVariables = Exact<{
  cardNumber: string;
  feCountryCode: Types.IsoCountryCode;
}>;


/**
 * Carries no account id, unlike the merge and reload results.
 */
export type GetPrepaidsBalanceMutation = { prepaidsBalance: { currentBalance: number } };

export type PrepaidsMergeMutationVariables = Exact<{
  input: Types.PrepaidsMergeInput;
}>;


/**
 * The balance is always present, but fdAccountId may be null and must be checked before it is used
 * as an account id in a later call.
 */
export type PrepaidsMergeMutation = { prepaidsMerge: { currentBalance: number, fdAccountId: string | null } };

export type PrepaidsReloadMutationVariables = Exact<{
  input: Types.PrepaidsReloadInput;
}>;


export type PrepaidsReloadMutation = { prepaidsReload: { currentBalance: number, fdAccountId: string | null } };


export const GetEncryptionDetailsDocument = lazyDocument<GetEncryptionDetailsMutation, GetEncryptionDetailsMutationVariables>("mutation GetEncryptionDetails@gateway(flag:\"enable-gateway-payments\"){encryptionDetails{fdPublicKey fdAccessToken fdPublicKeyExpiresInSeconds fdApiKey algorithm fdCustomerId}}");
export const AddCreditAccountDocument = lazyDocument<AddCreditAccountMutation, AddCreditAccountMutationVariables>("mutation AddCreditAccount($input:AddCreditAccountInput!)@authRequired@gateway(flag:\"enable-gateway-payments\"){addCreditAccount(input:$input){accountIdentifier fdAccountId chaseProfileId credit{alias billingAddress{locality postalCode region streetAddress unitNumber}cardType expiryMonth expiryYear panToken}}}");
export const DeleteAccountDocument = lazyDocument<DeleteAccountMutation, DeleteAccountMutationVariables>("mutation DeleteAccount($input:DeleteAccountInput!)@authRequired@gateway(flag:\"enable-gateway-payments\"){deleteAccount(input:$input)}");
export const UserAccountsDocument = lazyDocument<UserAccountsQuery, UserAccountsQueryVariables>("query UserAccounts($feCountryCode:IsoCountryCode!)@authRequired@gateway(flag:\"enable-gateway-payments\"){userAccounts(feCountryCode:$feCountryCode){count accounts{accountIdentifier fdAccountId chaseProfileId credit{alias cardType expiryYear expiryMonth panToken}prepaid{alias currentBalance cardNumber expiryMonth expiryYear feFormattedCurrentBalance shuffledCardNumber}paypal}paymentProcessor}}");
export const AddGiftAccountDocument = lazyDocument<AddGiftAccountMutation, AddGiftAccountMutationVariables>("mutation AddGiftAccount($input:AddGiftAccountInput!)@authRequired{addGiftAccount(input:$input){accountIdentifier fdAccountId chaseProfileId prepaid{alias currentBalance cardNumber expiryMonth expiryYear feFormattedCurrentBalance shuffledCardNumber}}}");
export const GetPrepaidsBalanceDocument = lazyDocument<GetPrepaidsBalanceMutation, GetPrepaidsBalanceMutationVariables>("mutation GetPrepaidsBalance($cardNumber:String!$feCountryCode:IsoCountryCode!)@authRequired{prepaidsBalance(cardNumber:$cardNumber feCountryCode:$feCountryCode){currentBalance}}");
export const PrepaidsMergeDocument = lazyDocument<PrepaidsMergeMutation, PrepaidsMergeMutationVariables>("mutation PrepaidsMerge($input:PrepaidsMergeInput!)@authRequired{prepaidsMerge(input:$input){currentBalance fdAccountId}}");
/**
 * The whole input travels as one variable, so a new input field needs no change to this text,
 * whereas a new result field does.
 */
export const PrepaidsReloadDocument = lazyDocument<PrepaidsReloadMutation, PrepaidsReloadMutationVariables>("mutation PrepaidsReload($input:PrepaidsReloadInput!)@authRequired{prepaidsReload(input:$input){currentBalance fdAccountId}}");
