/*
 * Defines the operations that read a user's payment setup, add, choose or delete stored methods,
 * and merge or reload prepaid balances. Input types feed the variable types, and each document
 * ties those variables and a result type to its GraphQL text. Adding a method can take several
 * calls: the add mutation returns either a stored method or a transaction to continue, and the
 * resume mutation takes that transaction's id and can answer in the same three ways. No selection
 * asks for __typename, so callers tell union members apart by the properties they carry.
 */
import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type AddPaymentMethodInput = {
  /**
   * Required here, though optional when reloading a prepaid balance. Since all of its own fields
   * are optional, an empty object still satisfies the type.
   */
  billingAddress: MethodBillingAddressInput;
  currency: string;
  /** JSON text: one object, its key the payment processor. */
  paymentMethods: string;
};

/**
 * Appears only on scheme methods, as brand; the prepaid and PayPal shapes have no such property.
 */
export type CardBrand =
  | 'AMEX'
  | 'DINERS_CLUB'
  | 'DISCOVER'
  | 'JCB'
  | 'MC'
  | 'VISA';

/**
 * Reaches callers through paymentConfig.frontendIntegration, which may be null, so a switch over
 * these values needs a branch for that too.
 */
export type FrontendIntegration =
  | 'CHASE_ORBITAL'
  | 'FIRSTDATA'
  | 'WORLDPAY';

/**
 * Names only the source card; the destination isn't part of the request. Keeping the number as a
 * string preserves leading zeros, so '0042' doesn't turn into 42.
 */
export type MergePrepaidInput = {
  sourceCardNumber: string;
};

/**
 * Leaving a field undefined and setting it to null are different requests: JSON serialisation
 * drops undefined keys, while null is sent and GraphQL treats it as an explicit value.
 */
export type MethodBillingAddressInput = {
  administrativeArea?: string | null | undefined;
  locality?: string | null | undefined;
  postalCode?: string | null | undefined;
  regionCode?: string | null | undefined;
  streetNumber?: string | null | undefined;
};

/**
 * In the result types, each shape declares its type field as this entire union, so checking type
 * === 'PREPAID' doesn't let TypeScript narrow to the prepaid shape.
 */
export type PaymentMethodType =
  | 'APPLE_PAY'
  | 'GOOGLE_PAY'
  | 'PAYPAL'
  | 'PREPAID'
  | 'SCHEME';

export type Platform =
  | 'app'
  | 'kiosk'
  | 'web';

/**
 * Identifies the prepaid method to top up by id and describes the funding payment separately, as
 * text in paymentMethod.
 */
export type ReloadPrepaidInput = {
  /** In cents. */
  amount: number;
  billingAddress?: MethodBillingAddressInput | null | undefined;
  currency: string;
  /**
   * Takes the id of a stored method. Results supply ids as strings, which can be passed on
   * unchanged; numbers are accepted because the GraphQL type is ID.
   */
  destinationPaymentMethodId: string | number;
  /** JSON text, as the risk data. */
  paymentMethod: string;
  platform?: Platform | null | undefined;
  riskData?: string | null | undefined;
};

export type ResumeAddPaymentMethodInput = {
  /** What the card issuer answered to a challenge. */
  challengeResponse?: string | null | undefined;
  /**
   * Both follow-up shapes returned by the add mutation carry this id, so keep it from the response
   * until the resume call is made.
   */
  transactionId: string | number;
};

/**
 * Shared by the default and delete mutations, so a field added here changes the input of both.
 */
export type StoredPaymentMethodInput = {
  storedPaymentMethodId: string | number;
};

/**
 * An index signature of never means no variables are accepted: an empty object type-checks, but {
 * locale: 'en' } fails because a string isn't assignable to never.
 */
export type PaymentConfigQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Either wallet object can be null independently of allowedPaymentMethods, so check it before
 * reading a merchant id. When present, it holds separate ids for scheme and prepaid payments.
 */
export type PaymentConfigQuery = { paymentConfig: { allowedPaymentMethods: Array<Types.PaymentMethodType>, frontendIntegration: Types.FrontendIntegration | null, applePay: { schemeMerchantId: string, prepaidMerchantId: string } | null, googlePay: { schemeMerchantId: string, prepaidMerchantId: string } | null } };

export type StoredPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Narrow with a property found in just one shape: 'billingAgreementId' in method for PayPal,
 * 'balance' for prepaid and 'brand' for scheme cards. last4 can't separate the latter two because
 * both have it. The expiry fields are strings, so convert them to numbers before comparing dates.
 */
export type StoredPaymentMethodsQuery = { storedPaymentMethods: Array<
    | { id: string, type: Types.PaymentMethodType, billingAgreementId: string }
    | { id: string, balance: number, currency: string, last4: string, shuffledCardNumber: string, type: Types.PaymentMethodType }
    | { id: string, brand: Types.CardBrand, expiryYear: string, expiryMonth: string, last4: string, panToken: string | null, type: Types.PaymentMethodType }
  > };

export type PaymentPreferencesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The preferences object is always present but each field in it can be null, so autoReload has
 * three states, and a null threshold must not be mistaken for 0.
 */
export type PaymentPreferencesQuery = { paymentPreferences: { storedPaymentMethodId: string | null, scanAndPayStoredPaymentMethodId: string | null, reloadAmount: number | null, autoReload: boolean | null, autoReloadThreshold: number | null } };

export type UserPaymentInformationQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Combines the shapes of PaymentConfigQuery and PaymentPreferencesQuery, letting one request
 * supply both.
 */
export type UserPaymentInformationQuery = { paymentConfig: { allowedPaymentMethods: Array<Types.PaymentMethodType>, frontendIntegration: Types.FrontendIntegration | null, applePay: { schemeMerchantId: string, prepaidMerchantId: string } | null, googlePay: { schemeMerchantId: string, prepaidMerchantId: string } | null }, paymentPreferences: { storedPaymentMethodId: string | null, scanAndPayStoredPaymentMethodId: string | null, reloadAmount: number | null, autoReload: boolean | null, autoReloadThreshold: number | null } };

export type AddPaymentMethodMutationVariables = Exact<{
  input: Types.AddPaymentMethodInput;
}>;


/**
 * Check for 'storedPaymentMethod' first, which means the add succeeded, then 'acsUrl' for a
 * challenge or 'iFrameContent' for the frictionless step. transactionId doesn't distinguish the
 * last two, since both have it. Even on success the stored method may be an empty object, because
 * the fragment selects fields only from scheme methods, so check for id before using it.
 */
export type AddPaymentMethodMutation = { addPaymentMethod:
    | { storedPaymentMethod:
        | { id: string, type: Types.PaymentMethodType, brand: Types.CardBrand, expiryYear: string, expiryMonth: string, last4: string, panToken: string | null }
        | Record<PropertyKey, never>
       }
    | { acsUrl: string, challengeRequestToken: string, transactionId: string }
    | { transactionId: string, iFrameContent: string }
   };

export type ResumeAddPaymentMethodMutationVariables = Exact<{
  input: Types.ResumeAddPaymentMethodInput;
}>;


/**
 * Has the same three outcomes as the add mutation, so one handler can process both responses. A
 * resumed transaction may again return a challenge or frictionless step, so don't assume that
 * resuming once finishes the job.
 */
export type ResumeAddPaymentMethodMutation = { resumeAddPaymentMethod:
    | { storedPaymentMethod:
        | { id: string, type: Types.PaymentMethodType, brand: Types.CardBrand, expiryYear: string, expiryMonth: string, last4: string, panToken: string | null }
        | Record<PropertyKey, never>
       }
    | { acsUrl: string, challengeRequestToken: string, transactionId: string }
    | { transactionId: string, iFrameContent: string }
   };

export type UpdateDefaultPaymentMethodMutationVariables = Exact<{
  input: Types.StoredPaymentMethodInput;
}>;


/**
 * The id can be null, so a response without errors doesn't by itself prove that a default is set.
 */
export type UpdateDefaultPaymentMethodMutation = { updateDefaultPaymentMethod: { defaultPaymentMethodId: string | null } };

export type DeletePaymentMethodMutationVariables = Exact<{
  input: Types.StoredPaymentMethodInput;
}>;


/**
 * A completed request can still report success as false, so test the flag before removing the
 * method from a displayed list.
 */
export type DeletePaymentMethodMutation = { deletePaymentMethod: { success: boolean } };

export type MergePrepaidMutationVariables = Exact<{
  input: Types.MergePrepaidInput;
}>;


/**
 * Returns the balance without an id or currency; the caller must already know which method it
 * belongs to.
 */
export type MergePrepaidMutation = { mergePrepaid: { prepaidDetails: { balance: number } } };

export type ReloadPrepaidMutationVariables = Exact<{
  input: Types.ReloadPrepaidInput;
}>;


/**
 * Same result shape as the merge, so both can share the code that shows the balance.
 */
export type ReloadPrepaidMutation = { reloadPrepaid: { prepaidDetails: { balance: number } } };

export type PaymentConfigFragment = { allowedPaymentMethods: Array<Types.PaymentMethodType>, frontendIntegration: Types.FrontendIntegration | null, applePay: { schemeMerchantId: string, prepaidMerchantId: string } | null, googlePay: { schemeMerchantId: string, prepaidMerchantId: string } | null };

/**
 * Has the same fields as SchemeStoredPaymentMethodResponseFragment, but that one is used for add
 * and resume responses and this one for the stored list. A field added to only one leaves a newly
 * added card and a listed card with different data.
 */
export type SchemeStoredPaymentMethodsFragment = { id: string, brand: Types.CardBrand, expiryYear: string, expiryMonth: string, last4: string, panToken: string | null, type: Types.PaymentMethodType };

export type PrepaidStoredPaymentMethodsFragment = { id: string, balance: number, currency: string, last4: string, shuffledCardNumber: string, type: Types.PaymentMethodType };

/**
 * Carries neither last4 nor an expiry, so a list that displays those needs a separate branch for
 * this shape.
 */
export type PayPalFastStoredPaymentMethodsFragment = { id: string, type: Types.PaymentMethodType, billingAgreementId: string };

export type PaymentPreferencesFragment = { storedPaymentMethodId: string | null, scanAndPayStoredPaymentMethodId: string | null, reloadAmount: number | null, autoReload: boolean | null, autoReloadThreshold: number | null };

export type SchemeStoredPaymentMethodResponseFragment = { id: string, type: Types.PaymentMethodType, brand: Types.CardBrand, expiryYear: string, expiryMonth: string, last4: string, panToken: string | null };

/**
 * The empty record covers a stored method of a type that the nested scheme fragment doesn't match;
 * GraphQL then returns an object without any selected fields.
 */
export type AddPaymentMethodSuccessFragment = { storedPaymentMethod:
    | { id: string, type: Types.PaymentMethodType, brand: Types.CardBrand, expiryYear: string, expiryMonth: string, last4: string, panToken: string | null }
    | Record<PropertyKey, never>
   };

/**
 * Holds content for an iframe instead of the URL and token found in the challenge shape.
 */
export type ThreeDsFrictionlessResponseFragment = { transactionId: string, iFrameContent: string };

/**
 * The only one of the three outcomes with acsUrl and challengeRequestToken, which makes either
 * property suitable for detecting a challenge.
 */
export type ThreeDsChallengeResponseFragment = { acsUrl: string, challengeRequestToken: string, transactionId: string };

/**
 * Repeated inside the paymentConfig and UserPaymentInformation queries, so a changed field has to
 * be updated in all three strings.
 */
export const PaymentConfigFragmentDoc = lazyDocument<PaymentConfigFragment, unknown>("fragment PaymentConfig on PaymentConfig{allowedPaymentMethods frontendIntegration applePay{schemeMerchantId prepaidMerchantId}googlePay{schemeMerchantId prepaidMerchantId}}");
export const SchemeStoredPaymentMethodsFragmentDoc = lazyDocument<SchemeStoredPaymentMethodsFragment, unknown>("fragment SchemeStoredPaymentMethods on SchemeStoredPaymentMethod{id brand expiryYear expiryMonth last4 panToken type}");
export const PrepaidStoredPaymentMethodsFragmentDoc = lazyDocument<PrepaidStoredPaymentMethodsFragment, unknown>("fragment PrepaidStoredPaymentMethods on PrepaidStoredPaymentMethod{id balance currency last4 shuffledCardNumber type}");
export const PayPalFastStoredPaymentMethodsFragmentDoc = lazyDocument<PayPalFastStoredPaymentMethodsFragment, unknown>("fragment PayPalFastStoredPaymentMethods on PayPalFastStoredPaymentMethod{id type billingAgreementId}");
export const PaymentPreferencesFragmentDoc = lazyDocument<PaymentPreferencesFragment, unknown>("fragment PaymentPreferences on PaymentPreferences{storedPaymentMethodId scanAndPayStoredPaymentMethodId reloadAmount autoReload autoReloadThreshold}");
export const SchemeStoredPaymentMethodResponseFragmentDoc = lazyDocument<SchemeStoredPaymentMethodResponseFragment, unknown>("fragment SchemeStoredPaymentMethodResponse on SchemeStoredPaymentMethod{id type brand expiryYear expiryMonth last4 panToken}");
/**
 * The nested fragment's definition is included because this one spreads it, and a document with an
 * undefined spread is invalid.
 */
export const AddPaymentMethodSuccessFragmentDoc = lazyDocument<AddPaymentMethodSuccessFragment, unknown>("fragment AddPaymentMethodSuccess on AddPaymentMethodSuccess{storedPaymentMethod{...SchemeStoredPaymentMethodResponse}}fragment SchemeStoredPaymentMethodResponse on SchemeStoredPaymentMethod{id type brand expiryYear expiryMonth last4 panToken}");
export const ThreeDsFrictionlessResponseFragmentDoc = lazyDocument<ThreeDsFrictionlessResponseFragment, unknown>("fragment ThreeDsFrictionlessResponse on ThreeDsFrictionless{transactionId iFrameContent}");
export const ThreeDsChallengeResponseFragmentDoc = lazyDocument<ThreeDsChallengeResponseFragment, unknown>("fragment ThreeDsChallengeResponse on ThreeDsChallenge{acsUrl challengeRequestToken transactionId}");
export const PaymentConfigDocument = lazyDocument<PaymentConfigQuery, PaymentConfigQueryVariables>("query paymentConfig@gateway{paymentConfig{...PaymentConfig}}fragment PaymentConfig on PaymentConfig{allowedPaymentMethods frontendIntegration applePay{schemeMerchantId prepaidMerchantId}googlePay{schemeMerchantId prepaidMerchantId}}");
/**
 * A type condition decides which of the three spreads applies to each item, so every item receives
 * the fields of its own type alone. Supporting another stored method type requires a new fragment
 * and spread here plus a new member in the result union.
 */
export const StoredPaymentMethodsDocument = lazyDocument<StoredPaymentMethodsQuery, StoredPaymentMethodsQueryVariables>("query storedPaymentMethods@gateway@authRequired{storedPaymentMethods{...SchemeStoredPaymentMethods ...PrepaidStoredPaymentMethods ...PayPalFastStoredPaymentMethods}}fragment SchemeStoredPaymentMethods on SchemeStoredPaymentMethod{id brand expiryYear expiryMonth last4 panToken type}fragment PrepaidStoredPaymentMethods on PrepaidStoredPaymentMethod{id balance currency last4 shuffledCardNumber type}fragment PayPalFastStoredPaymentMethods on PayPalFastStoredPaymentMethod{id type billingAgreementId}");
export const PaymentPreferencesDocument = lazyDocument<PaymentPreferencesQuery, PaymentPreferencesQueryVariables>("query paymentPreferences@gateway@authRequired{paymentPreferences{...PaymentPreferences}}fragment PaymentPreferences on PaymentPreferences{storedPaymentMethodId scanAndPayStoredPaymentMethodId reloadAmount autoReload autoReloadThreshold}");
/**
 * Contains both fragment definitions in full, so edits to PaymentConfig or PaymentPreferences must
 * be repeated here as well as in their individual queries.
 */
export const UserPaymentInformationDocument = lazyDocument<UserPaymentInformationQuery, UserPaymentInformationQueryVariables>("query UserPaymentInformation@gateway@authRequired{paymentConfig{...PaymentConfig}paymentPreferences{...PaymentPreferences}}fragment PaymentConfig on PaymentConfig{allowedPaymentMethods frontendIntegration applePay{schemeMerchantId prepaidMerchantId}googlePay{schemeMerchantId prepaidMerchantId}}fragment PaymentPreferences on PaymentPreferences{storedPaymentMethodId scanAndPayStoredPaymentMethodId reloadAmount autoReload autoReloadThreshold}");
/**
 * Spreads one fragment per outcome, and only the one matching the returned type contributes
 * fields. SchemeStoredPaymentMethodResponse is needed too, through the success fragment.
 */
export const AddPaymentMethodDocument = lazyDocument<AddPaymentMethodMutation, AddPaymentMethodMutationVariables>("mutation addPaymentMethod($input:AddPaymentMethodInput!)@gateway@authRequired{addPaymentMethod(input:$input){...AddPaymentMethodSuccess ...ThreeDsFrictionlessResponse ...ThreeDsChallengeResponse}}fragment SchemeStoredPaymentMethodResponse on SchemeStoredPaymentMethod{id type brand expiryYear expiryMonth last4 panToken}fragment AddPaymentMethodSuccess on AddPaymentMethodSuccess{storedPaymentMethod{...SchemeStoredPaymentMethodResponse}}fragment ThreeDsFrictionlessResponse on ThreeDsFrictionless{transactionId iFrameContent}fragment ThreeDsChallengeResponse on ThreeDsChallenge{acsUrl challengeRequestToken transactionId}");
/**
 * Selects exactly what the add mutation selects. Keep the two selections equal, or a handler
 * shared between them will find fields missing after a resume.
 */
export const ResumeAddPaymentMethodDocument = lazyDocument<ResumeAddPaymentMethodMutation, ResumeAddPaymentMethodMutationVariables>("mutation resumeAddPaymentMethod($input:ResumeAddPaymentMethodInput!)@gateway@authRequired{resumeAddPaymentMethod(input:$input){...AddPaymentMethodSuccess ...ThreeDsFrictionlessResponse ...ThreeDsChallengeResponse}}fragment SchemeStoredPaymentMethodResponse on SchemeStoredPaymentMethod{id type brand expiryYear expiryMonth last4 panToken}fragment AddPaymentMethodSuccess on AddPaymentMethodSuccess{storedPaymentMethod{...SchemeStoredPaymentMethodResponse}}fragment ThreeDsFrictionlessResponse on ThreeDsFrictionless{transactionId iFrameContent}fragment ThreeDsChallengeResponse on ThreeDsChallenge{acsUrl challengeRequestToken transactionId}");
/**
 * Returns only the default id, so other preferences, such as the reload settings, need the
 * preferences query to be refreshed.
 */
export const UpdateDefaultPaymentMethodDocument = lazyDocument<UpdateDefaultPaymentMethodMutation, UpdateDefaultPaymentMethodMutationVariables>("mutation UpdateDefaultPaymentMethod($input:StoredPaymentMethodInput!)@gateway@authRequired{updateDefaultPaymentMethod(input:$input){defaultPaymentMethodId}}");
export const DeletePaymentMethodDocument = lazyDocument<DeletePaymentMethodMutation, DeletePaymentMethodMutationVariables>("mutation DeletePaymentMethod($input:StoredPaymentMethodInput!)@gateway@authRequired{deletePaymentMethod(input:$input){success}}");
export const MergePrepaidDocument = lazyDocument<MergePrepaidMutation, MergePrepaidMutationVariables>("mutation MergePrepaid($input:MergePrepaidInput!)@gateway@authRequired{mergePrepaid(input:$input){prepaidDetails{balance}}}");
/**
 * The variable is non-null, and GraphQL validates the fields inside it too, so leaving out amount
 * or currency is rejected before the mutation runs.
 */
export const ReloadPrepaidDocument = lazyDocument<ReloadPrepaidMutation, ReloadPrepaidMutationVariables>("mutation ReloadPrepaid($input:ReloadPrepaidInput!)@gateway@authRequired{reloadPrepaid(input:$input){prepaidDetails{balance}}}");
