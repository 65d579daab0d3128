import { useState } from 'react';
import { useIntl } from 'react-intl';
import { getThreeDSError } from '@/payments/model/threeDS';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { getCommitFailureMessageKey } from '../model/commitErrors';
import { useHandleCommitError } from './useHandleCommitError';

/** The dialog of a screen on which an order is placed. `setCommitError` without an error begins the next try. */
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

  /** `orderAgain` is for a guest who does want a second order right after the first. */
  function setCommitError(error?: unknown, orderAgain?: () => void) {
    setFailure({ error, orderAgain });
    // The app hosts neither step of three-domain secure, so nothing else would end the guest's wait.
    if (getThreeDSError(error))
      openErrorDialog({ error, message: formatMessage({ id: 'orderNeedsIssuerCheck' }) });
  }
  return { ErrorDialog, openErrorDialog, setCommitError };
}
