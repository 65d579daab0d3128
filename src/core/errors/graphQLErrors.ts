/*
 * Reads the errors that GraphQL servers report and turns them into codes, dialog texts and log
 * entries. A failure of unknown shape first becomes a list of `CodedError`, from the Apollo error
 * or else from an `originalError` list. A code then leads through `paymentErrorModalMaps` to a
 * dialog name, and through `messageIdMappingForDialogs` to the message ids that are formatted.
 * Codes without a mapping yield no dialog, which leaves the text to the caller.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { FormatMessage, MessageId } from '../locale/messageId';
import { CardTypes } from './cardTypes';

/** The codes that the main API and the gateway give a failure. */
export const GraphQLErrorCodes = {
  APPLE_PASS_ERROR: 'APPLE_PASS_ERROR',
  AUTH_EMAIL_NOT_REGISTERED: 'AUTH_EMAIL_NOT_REGISTERED',
  AUTH_EMAIL_ALREADY_EXIST: 'AUTH_EMAIL_ALREADY_EXIST',
  BAD_USER_INPUT: 'BAD_USER_INPUT',
  CHASE_PAYMENTS_ERROR: 'CHASE_PAYMENTS_ERROR',
  COMMIT_ORDER_COOLING_PERIOD: 'COMMIT_ORDER_COOLING_PERIOD',
  GOOGLE_PASS_ERROR: 'GOOGLE_PASS_ERROR',
  LEGACY_USER_IMPORT_FAILED: 'LEGACY_USER_IMPORT_FAILED',
  LOYALTY_ERROR: 'LOYALTY_ERROR',
  LOYALTY_CARD_ALREADY_LINKED_ERROR: 'LOYALTY_CARD_ALREADY_LINKED_ERROR',
  MAX_CREDIT_CARDS: 'MAX_CREDIT_CARDS',
  MAX_GIFT_CARDS: 'MAX_GIFT_CARDS',
  MISSING_PHONE_NUMBER: 'MISSING_PHONE_NUMBER',
  PAYMENTS_AVS_ERROR: 'PAYMENTS_AVS_ERROR',
  PAYMENTS_CUSTOMER_CREATION_ERROR: 'PAYMENTS_CUSTOMER_CREATION_ERROR',
  PAYMENTS_DECLINED_ERROR: 'PAYMENTS_DECLINED_ERROR',
  PAYMENTS_DETAILS_ERROR: 'PAYMENTS_DETAILS_ERROR',
  PAYMENTS_ERROR: 'PAYMENTS_ERROR',
  PAYMENT_NOT_SUPPORTED: 'PAYMENT_NOT_SUPPORTED',
  PREPAID_METHOD_NOT_SUPPORTED_BY_STORE: 'PREPAID_METHOD_NOT_SUPPORTED_BY_STORE',
  RESOURCE_NOT_FOUND: 'RESOURCE_NOT_FOUND',
  GRAPHQL_VALIDATION_FAILED: 'GRAPHQL_VALIDATION_FAILED',
  SIGNUP_VALIDATION_ERROR: 'SIGNUP_VALIDATION_ERROR',
  TOO_MANY_REQUESTS: 'TOO_MANY_REQUESTS',
  VOUCHER_ERROR: 'VOUCHER_ERROR',
  VOUCHER_NOT_FOUND: 'VOUCHER_NOT_FOUND',
  VOUCHER_USED: 'VOUCHER_USED',
  ZERO_BOUNCE_VALIDATION_FAILED: 'ZERO_BOUNCE_VALIDATION_FAILED',
  CREATE_OTP_FAILED: 'CREATE_OTP_FAILED',
} as const;
/**
 * Key and value are the same text in every entry, so this union of keys fits the values too. Keep
 * new entries that way: `isRefusal` looks a code up among the keys, while other code compares with
 * the values.
 */
export type GraphQLErrorCodes = keyof typeof GraphQLErrorCodes;

interface DialogMessageIds {
  title: MessageId;
  body: MessageId;
  message: MessageId;
}

/**
 * Both fields are needed although they share an id: `ErrorModalView` prefers `body` for display,
 * while the error modal logs `message`.
 */
const sameBodyAndMessage = (title: MessageId, body: MessageId): DialogMessageIds => ({
  title,
  body,
  message: body,
});

export const messageIdMappingForDialogs = {
  paymentNotSupported: sameBodyAndMessage('paymentNotSupportedHeading', 'paymentNotSupported'),
  paymentDeclined: sameBodyAndMessage('paymentDeclinedHeading', 'paymentDeclined'),
  paymentDetailsError: sameBodyAndMessage('paymentDetailsErrorHeading', 'paymentDetailsError'),
  validationError: sameBodyAndMessage('validationErrorHeading', 'validationError'),
  duplicateSupportFormSubmission: sameBodyAndMessage(
    'duplicateSupportFormSubmission',
    'duplicateSupportFormSubmission',
  ),
  coolingPeriodError: sameBodyAndMessage('errorDialogCooldownTitle', 'errorDialogCooldownMessage'),
  giftCardUnavailableAtLocation: sameBodyAndMessage(
    'giftCardUnavailableAtLocationErrorHeading',
    'giftCardUnavailableAtLocationError',
  ),
};

/**
 * Keyed by plain strings, so that any code from a server can be looked up; `Partial` makes the
 * caller deal with a code that has no dialog. Two codes may share one, as PAYMENTS_ERROR and
 * PAYMENTS_DECLINED_ERROR do.
 */
export const paymentErrorModalMaps: Partial<Record<string, keyof typeof messageIdMappingForDialogs>> = {
  PAYMENT_NOT_SUPPORTED: 'paymentNotSupported',
  PAYMENTS_DECLINED_ERROR: 'paymentDeclined',
  PAYMENTS_ERROR: 'paymentDeclined',
  PAYMENTS_DETAILS_ERROR: 'paymentDetailsError',
  GRAPHQL_VALIDATION_FAILED: 'validationError',
  TOO_MANY_REQUESTS: 'duplicateSupportFormSubmission',
  COMMIT_ORDER_COOLING_PERIOD: 'coolingPeriodError',
  PREPAID_METHOD_NOT_SUPPORTED_BY_STORE: 'giftCardUnavailableAtLocation',
};

/**
 * Nothing in it is certain to be there, and the code is `unknown`, so readers have to check or
 * convert it.
 */
export interface ServerError {
  message?: string;
  extensions?: { code?: unknown; [field: string]: unknown };
}

/**
 * Made by `toCodedErrors`: the code is a non-empty string, and the message is '' when the server
 * sent none.
 */
export interface CodedError {
  errorCode: string;
  message: string;
}

/**
 * Takes the two functions first and gives back a function for lists. `convert` sees only the
 * values that passed `test`, and the order is kept.
 */
export const filterMap =
  <Value, Result>(test: (value: Value) => boolean, convert: (value: Value) => Result) =>
  (list: readonly Value[]) =>
    list.filter(test).map(convert);

/** The errors that the servers reported, when the GraphQL client failed because of them. */
export const getServerErrors = (failure: unknown): readonly ServerError[] | undefined =>
  CombinedGraphQLErrors.is(failure) ? failure.errors : undefined;

/**
 * Null and undefined become an empty object, because destructuring them would throw. An
 * `originalError` that isn't an array, such as a single Error, gives an empty list.
 */
function getOriginalErrors(failure: unknown): readonly ServerError[] {
  const { originalError } = (failure ?? {}) as { originalError?: unknown };
  return Array.isArray(originalError) ? originalError : [];
}

/**
 * Errors with a missing or empty code are dropped. For example, `{ message: 'broken' }`
 * disappears, while a code of 42 would come out as '42'.
 */
const toCodedErrors = filterMap(
  (error: ServerError) => Boolean(error.extensions?.code),
  ({ extensions, message = '' }): CodedError => ({ errorCode: String(extensions?.code), message }),
);

/**
 * `originalError` is looked at only when the failure isn't a `CombinedGraphQLErrors`. One that
 * holds nothing but uncoded errors gives an empty list and doesn't fall through to it.
 */
export const parseGraphQLErrorCodes = (failure: unknown) =>
  toCodedErrors(getServerErrors(failure) ?? getOriginalErrors(failure));

/** True if the servers have answered and refused. After any other failure they may have carried out the request. */
export const isRefusal = (failure: unknown) =>
  parseGraphQLErrorCodes(failure).some(({ errorCode }) => Object.hasOwn(GraphQLErrorCodes, errorCode));

/**
 * Takes the raw list, which may be missing, and answers false for null or undefined. The
 * comparison is strict, with no conversion to a string.
 */
export const graphQLErrorsIncludeExtensionCode = (
  errors: readonly ServerError[] | null | undefined,
  code: GraphQLErrorCodes,
) => (errors ?? []).some(({ extensions }) => extensions?.code === code);

/** The texts of the dialog for a code; nothing for a code without one. */
export function getErrorDialogForGraphQLCode(
  { errorCode, message }: CodedError,
  formatMessage: FormatMessage,
) {
  const dialog = paymentErrorModalMaps[errorCode];
  if (!dialog) return undefined;
  const ids = messageIdMappingForDialogs[dialog];
  const title = formatMessage({ id: ids.title });
  // Only a validation failure shows the server's own words: 'Bad zip' becomes body and message
  // under the translated title. With an empty message it goes on to the general text below.
  if (errorCode === GraphQLErrorCodes.GRAPHQL_VALIDATION_FAILED && message) {
    return { title, body: message, message };
  }
  return { title, body: formatMessage({ id: ids.body }), message: formatMessage({ id: ids.message }) };
}

/** The id of the message about a payment that a phone's wallet failed to make. */
export function getAppleOrGooglePayError(cardType: string, fallback?: MessageId): MessageId | undefined {
  // `cardType` is any string; one that is neither wallet gives `fallback`, which may be undefined.
  if (cardType === CardTypes.APPLE_PAY) return 'orderFailureMessageForApplePay';
  if (cardType === CardTypes.GOOGLE_PAY) return 'orderFailureMessageForGooglePay';
  return fallback;
}

/** The errors under their codes and places, as the log wants them. */
export const createGqlErrorMap = (errors: readonly ServerError[]) =>
  Object.fromEntries(
    errors.map((error, index) => [`${error.extensions?.code || 'GQL_ERROR'}_${index}`, error]),
  );
