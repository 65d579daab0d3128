/*
 * Turns a commit error into a dialog. An effect watches `commitError` and gives a new one to
 * `handleCommitError`, which asks whether to order again during the cooling period and otherwise
 * shows the reason with a contact link. The hook holds no dialog itself: opening and closing go
 * through the caller's functions.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { useRoutes } from '@/content/useRoutes';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { GraphQLErrorCodes, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { getThreeDSError } from '@/payments/model/threeDS';
import LinkBase from '@/ui/links/LinkBase';
import { CONTACT_US_ROUTE_KEY, getErrorDialogOptions } from '../model/commitErrors';

interface CommitErrorHandling {
  /** A new error opens the dialog by itself, unless it asks for a step of three-domain secure. */
  commitError?: unknown;
  openErrorDialog: (error: ErrorToShow) => void;
  dismissErrorDialog: () => void;
  errorMsgId: MessageId;
  onCoolingPeriodConfirm: () => void;
  /**
   * Labels the confirming button of the cooling-period question only.
   */
  confirmationTextId?: MessageId;
}

export function useHandleCommitError({
  commitError,
  openErrorDialog,
  dismissErrorDialog,
  errorMsgId,
  onCoolingPeriodConfirm,
  confirmationTextId = 'placeOrder',
}: CommitErrorHandling) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { getLocalizedRouteForPath } = useRoutes();

  function askToOrderAgain(error: unknown) {
    const message = formatMessage({ id: 'errorDialogCooldownMessage' });
    openErrorDialog({
      error,
      title: formatMessage({ id: 'errorDialogCooldownTitle' }),
      body: message,
      message,
      dismissText: formatMessage({ id: 'recentOrders' }),
      confirmationText: formatMessage({ id: confirmationTextId }),
      // Dismissing is a way onward here: its button is labelled `recentOrders`, so the guest is
      // taken to the orders.
      onDismiss: () => {
        dismissErrorDialog();
        navigate(routes.orders);
      },
      onConfirm: () => {
        dismissErrorDialog();
        onCoolingPeriodConfirm();
      },
    });
  }

  function handleCommitError(error: unknown) {
    // Only the first code counts. An error without codes gets the general dialog.
    if (parseGraphQLErrorCodes(error)[0]?.errorCode === GraphQLErrorCodes.COMMIT_ORDER_COOLING_PERIOD) {
      return askToOrderAgain(error);
    }
    const link = (
      <LinkBase
        key="link"
        isInline
        isUnderlined
        onPress={dismissErrorDialog}
        to={outsidePath(getLocalizedRouteForPath(CONTACT_US_ROUTE_KEY))}
      >
        {`${formatMessage({ id: 'here' })}.`}
      </LinkBase>
    );
    // The reason gets a sentence around it, because elsewhere it is shown without the link.
    const body = formatMessage(
      { id: 'orderFailureContact' },
      { reason: formatMessage({ id: errorMsgId }), link },
    );
    openErrorDialog(getErrorDialogOptions({ body, error, formatMessage, errorMsgId }));
  }

  // Starts with the error present at mounting, so that one opens no dialog; only a later change
  // does.
  const knownError = useRef(commitError);
  // An effect event sees the latest texts and callbacks without being a dependency, so a render
  // with the same error doesn't run the effect again.
  const handleNewError = useEffectEvent(handleCommitError);
  useEffect(() => {
    // Errors are compared by identity. The ref is updated even when no dialog opens, so after A,
    // `undefined` and A again, the second A counts as new.
    const isNew = commitError !== knownError.current;
    knownError.current = commitError;
    if (isNew && commitError && !getThreeDSError(commitError)) handleNewError(commitError);
  }, [commitError]);

  return { handleCommitError };
}
