/*
 * Chooses the words for a failed try by the class of its error. Obstacles have their texts in a
 * table here, payment errors bring their own message key, and the rest goes to `setCommitError`.
 * All three use the dialog of `useCommitFailure`.
 */
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { CommitError, PaymentError } from '@/payments/integration/model/paymentError';
import { type Obstacle, ObstacleError } from '../model/placeOrder';
import { useCommitFailure } from './useCommitFailure';

/**
 * The `Record` type makes a new `Obstacle` fail to compile until it has a title and a message
 * here.
 */
const OBSTACLE_TEXTS: Record<Obstacle, [title: MessageId, message: MessageId]> = {
  noOrdering: ['storeNoOrderingHeading', 'storeNoOrderingBody'],
  orderingUnavailable: ['checkoutUnavailableTitle', 'checkoutUnavailableMessage'],
  pricingFailed: ['uhoh', 'checkoutPricingFailed'],
  amountChanged: ['checkoutAmountChangedTitle', 'checkoutAmountChangedMessage'],
  balanceChanged: ['checkoutBalanceChangedTitle', 'checkoutBalanceChangedMessage'],
  offerGone: ['checkoutOfferGoneTitle', 'checkoutOfferGoneMessage'],
  noMethod: ['unableToPlaceOrder', 'invalidPaymentMethodError'],
};

/** The payment page's error dialog. It explains every error with which a try to order can end. */
export function useOrderFailure(paymentMethodId: string) {
  const { formatMessage } = useIntl();
  const { ErrorDialog, openErrorDialog, setCommitError } = useCommitFailure(paymentMethodId);

  function tellFailure(error: unknown, orderAgain?: () => void) {
    // The second branch keeps `CommitError` out because its text depends on the cause, and because
    // only the last branch passes `orderAgain` on.
    if (error instanceof ObstacleError) {
      const [title, message] = OBSTACLE_TEXTS[error.obstacle];
      openErrorDialog({ title: formatMessage({ id: title }), message: formatMessage({ id: message }) });
    } else if (error instanceof PaymentError && !(error instanceof CommitError)) {
      openErrorDialog({ error, message: formatMessage({ id: error.failureMessageKey }) });
    } else {
      setCommitError(error instanceof CommitError ? error.cause : error, orderAgain);
    }
  }
  // Setting no error also drops the `orderAgain` that was kept with the last one.
  return { ErrorDialog, clearFailure: () => setCommitError(undefined), tellFailure };
}
