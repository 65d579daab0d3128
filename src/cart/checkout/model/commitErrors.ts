/*
 * Chooses what the guest reads when an order fails. The type of the error is asked first, then the
 * payment method, then the first error code from the servers, and a general message is left for
 * the rest. The dialog options work the other way round: texts that belong to a code win over the
 * message passed in.
 */
import type { ReactNode } from 'react';
import { OrderStatus } from '@/core/constants/ordering';
import {
  getAppleOrGooglePayError,
  getErrorDialogForGraphQLCode,
  isRefusal,
  messageIdMappingForDialogs,
  parseGraphQLErrorCodes,
  paymentErrorModalMaps,
} from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { OrderFailedError, OrderTooLateError, OrderUnknownError } from '../placement/orderFate';

export const ORDER_FAILURE_MESSAGE_KEY = 'orderFailureMessage';
export const CONTACT_US_ROUTE_KEY = 'contact-us';

export function getOrderFailureMessageKey(paymentMethodId: string, error?: unknown): MessageId {
  const dialog = paymentErrorModalMaps[parseGraphQLErrorCodes(error)[0]?.errorCode ?? ''];
  // A message for the wallet wins even if the error code has a dialog of its own.
  return (
    getAppleOrGooglePayError(paymentMethodId) ??
    (dialog ? messageIdMappingForDialogs[dialog].message : ORDER_FAILURE_MESSAGE_KEY)
  );
}

/** The servers have refused the order itself, and not the payment. What the guest sees may be out of date. */
export function isOrderRefusal(error: unknown) {
  const [coded] = parseGraphQLErrorCodes(error);
  // `isRefusal` has to come first, since `coded` is undefined for an error without codes. A code
  // that contains `PAYMENT` counts as a payment matter even if the map doesn't list it.
  return isRefusal(error) && !paymentErrorModalMaps[coded.errorCode] && !coded.errorCode.includes('PAYMENT');
}

/** The message about a failed commit. Three failures have their own, whatever the payment method. */
export function getCommitFailureMessageKey(paymentMethodId: string, error?: unknown): MessageId {
  if (error instanceof OrderUnknownError) return 'orderOutcomeUnknown';
  if (error instanceof OrderTooLateError)
    return error.hasReloaded ? 'orderTooLateAfterReload' : ORDER_FAILURE_MESSAGE_KEY;
  // A failed order with any other status falls through to the message for its payment method or
  // code.
  if (error instanceof OrderFailedError && error.status === OrderStatus.VALIDATION_ERROR) {
    return 'orderNotPossibleAtThatTime';
  }
  return getOrderFailureMessageKey(paymentMethodId, error);
}

export function getErrorDialogOptions({
  body,
  error,
  formatMessage,
  errorMsgId,
}: {
  body?: ReactNode;
  error: unknown;
  formatMessage: (message: { id: MessageId }) => string;
  errorMsgId: MessageId;
}) {
  const [coded] = parseGraphQLErrorCodes(error);
  const dialog = coded && getErrorDialogForGraphQLCode(coded, formatMessage);
  return {
    body: body ?? dialog?.body,
    error,
    message: dialog?.message ?? formatMessage({ id: errorMsgId }),
    title: dialog?.title ?? formatMessage({ id: 'uhoh' }),
  };
}
