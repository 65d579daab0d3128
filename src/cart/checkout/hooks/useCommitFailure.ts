import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { ErrorToShow } from '@/core/errors/errorModal';
import type { MessageId } from '@/core/locale/messageId';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { getThreeDSError } from '@/payments/model/threeDS';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { getCommitFailureMessageKey, getErrorDialogOptions } from '../model/commitErrors';
import { useOrderPlacement } from '../placementContext';
import { useHandleCommitError } from './useHandleCommitError';

/** Where a guest who has left the screen can try again. */
interface WayBack {
  labelId: MessageId;
  open: () => void;
}

const toCart: WayBack = {
  labelId: 'backToCart',
  open: () => navigationRef.navigate(routes.cart, undefined, { pop: true }),
};

/**
 * The error dialog of a screen that places orders. A guest who has left the screen is told wherever they are. Call
 * `setCommitError` without an error when a new try begins.
 */
export function useCommitFailure(paymentMethodId: string, wayBack = toCart) {
  const { formatMessage } = useIntl();
  const { isFocused } = useNavigation();
  const { tellAnywhere } = useOrderPlacement();
  const [failure, setFailure] = useState<{ error?: unknown; orderAgain?: () => void }>({});
  const commitError = failure.error;
  const [ErrorDialog, openOwnDialog, dismissErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Commit Order Failure',
  });
  useHandleCommitError({
    commitError,
    openErrorDialog: openOwnDialog,
    dismissErrorDialog,
    errorMsgId: getCommitFailureMessageKey(paymentMethodId, commitError),
    onCoolingPeriodConfirm: () => failure.orderAgain?.(),
  });

  function openErrorDialog(shown: ErrorToShow) {
    if (isFocused()) return openOwnDialog(shown);
    tellAnywhere({ ...shown, dismissText: formatMessage({ id: wayBack.labelId }), onConfirm: wayBack.open });
  }

  /**
   * `orderAgain` places the order although the last one was a moment ago, for a guest who confirms that they want
   * both.
   */
  function setCommitError(error?: unknown, orderAgain?: () => void) {
    if (getThreeDSError(error)) {
      // The app can't show the issuer's check (three-domain secure), so the guest is told to pay in another way.
      openErrorDialog({ error, message: formatMessage({ id: 'orderNeedsIssuerCheck' }) });
    } else if (error && !isFocused()) {
      const errorMsgId = getCommitFailureMessageKey(paymentMethodId, error);
      openErrorDialog(getErrorDialogOptions({ error, formatMessage, errorMsgId }));
    } else {
      setFailure({ error, orderAgain });
    }
  }
  return { ErrorDialog, openErrorDialog, setCommitError };
}
