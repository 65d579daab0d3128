import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { GraphQLErrorCodes, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { Cognito } from '@/core/session/session';
import { getThreeDSError } from '@/payments/model/threeDS';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import {
  getCommitFailureMessageKey,
  getErrorDialogOptions,
  ORDER_FAILURE_MESSAGE_KEY,
} from '../model/commitErrors';
import { wasStoppedBySignOut } from '../placement/orderFate';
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

const toSignIn: WayBack = {
  labelId: 'signIn',
  open: () =>
    navigationRef.navigate(routes.signUp, { activeRouteIsSignIn: true }, { merge: true, pop: true }),
};

/** As when the session has ended elsewhere. The sign-in is about to take the screen's place then. */
const isSignedOut = () => !Cognito.lastSession;

const isQuestion = (error: unknown) =>
  parseGraphQLErrorCodes(error)[0]?.errorCode === GraphQLErrorCodes.COMMIT_ORDER_COOLING_PERIOD;

/**
 * The error dialog of a screen that places orders. A guest who has left the screen is told wherever they are. Call
 * `setCommitError` without an error when a new try begins.
 */
export function useCommitFailure(paymentMethodId: string, wayBack = toCart) {
  const { formatMessage } = useIntl();
  const { isFocused } = useNavigation();
  const { tellAnywhere, isMoneyOnKelmCard } = useOrderPlacement();
  const [failure, setFailure] = useState<{ error?: unknown; orderAgain?: () => void }>({});
  const commitError = failure.error;
  const [ErrorDialog, openOwnDialog, dismissErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Commit Order Failure',
  });
  useHandleCommitError({
    commitError,
    openErrorDialog: (shown) => openOwnDialog(addBalance(shown)),
    dismissErrorDialog,
    errorMsgId: getCommitFailureMessageKey(paymentMethodId, commitError),
    onCoolingPeriodConfirm: () => failure.orderAgain?.(),
  });

  /** The card may have been reloaded for this order. */
  function addBalance({ body, message, ...shown }: ErrorToShow): ErrorToShow {
    if (!isMoneyOnKelmCard()) return { ...shown, body, message };
    const note = `\n\n${formatMessage({ id: 'moneyOnKelmCard' })}`;
    const bodyWithNote = typeof body === 'string' ? body + note : body && [body, note];
    return { ...shown, message: message && message + note, body: bodyWithNote };
  }

  const hasLeft = () => !isFocused() || isSignedOut();

  function openErrorDialog(notice: ErrorToShow) {
    const shown = addBalance(notice);
    if (!hasLeft()) return openOwnDialog(shown);
    const { labelId, open } = isSignedOut() ? toSignIn : wayBack;
    tellAnywhere({ ...shown, dismissText: formatMessage({ id: labelId }), onConfirm: open });
  }

  /**
   * `orderAgain` places the order although the last one was a moment ago, for a guest who confirms that they want
   * both.
   */
  function setCommitError(error?: unknown, orderAgain?: () => void) {
    const notPlaced = {
      error,
      title: formatMessage({ id: 'uhoh' }),
      message: formatMessage({ id: ORDER_FAILURE_MESSAGE_KEY }),
    };
    if (getThreeDSError(error)) {
      // The app can't show the issuer's check (three-domain secure), so the guest is told to pay in another way.
      openErrorDialog({ error, message: formatMessage({ id: 'orderNeedsIssuerCheck' }) });
    } else if (wasStoppedBySignOut(error)) {
      openErrorDialog(notPlaced);
    } else if (isQuestion(error) && hasLeft()) {
      // It can only be answered where the order is placed, and comes again there at the next press.
      openErrorDialog(notPlaced);
    } else if (error && hasLeft()) {
      const errorMsgId = getCommitFailureMessageKey(paymentMethodId, error);
      openErrorDialog(getErrorDialogOptions({ error, formatMessage, errorMsgId }));
    } else {
      setFailure({ error, orderAgain });
    }
  }
  return { ErrorDialog, openErrorDialog, setCommitError };
}
