import { useState } from 'react';
import { useIntl } from 'react-intl';
import { getThreeDSError } from '@/payments/model/threeDS';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { getCommitFailureMessageKey } from '../model/commitErrors';
import { useHandleCommitError } from './useHandleCommitError';

/** The error dialog of a screen that places orders. Call `setCommitError` without an error when a new try begins. */
export function useCommitFailure(paymentMethodId: string) {
  const { formatMessage } = useIntl();
  const [failure, setFailure] = useState<{ error?: unknown; orderAgain?: () => void }>({});
  const commitError = failure.error;
  const [ErrorDialog, openErrorDialog, dismissErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Commit Order Failure',
  });
  useHandleCommitError({
    commitError,
    openErrorDialog,
    dismissErrorDialog,
    errorMsgId: getCommitFailureMessageKey(paymentMethodId, commitError),
    onCoolingPeriodConfirm: () => failure.orderAgain?.(),
  });

  /**
   * `orderAgain` places the order although the last one was a moment ago, for a guest who confirms that they want
   * both.
   */
  function setCommitError(error?: unknown, orderAgain?: () => void) {
    setFailure({ error, orderAgain });
    // The app can't show the issuer's check (three-domain secure), so the guest is told to pay in another way.
    if (getThreeDSError(error))
      openErrorDialog({ error, message: formatMessage({ id: 'orderNeedsIssuerCheck' }) });
  }
  return { ErrorDialog, openErrorDialog, setCommitError };
}
