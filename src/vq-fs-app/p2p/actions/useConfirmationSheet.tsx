/*
 * Opens a sheet that asks for a yes to an action on a transfer, and sends the action when the
 * primary button is pressed. The press starts the work through the sheet's progress display, which
 * ends in `onSuccess` or `onFailure`. A transfer that turns out to be closed already is reported
 * just like one closed here, so both outcomes take it off the caller's hands.
 */
import { HStack } from '@/vq-design-system/src';
import { statusOf } from '../../api/answers';
import { NO_LONGER_OPEN, type Transfer } from '../../api/table/banking/p2p';
import { useSendOnce } from '../../api/useSendOnce';
import { CTAButton } from '../../components/controls/CTAButton';
import { useToast } from '../../components/controls/useToast';
import { getCopy, interpolate } from '../../copy/copy';
import { formatAmount } from '../../format/cents';
import { useSheet } from '../../sheets/sheetContext';
import { handleAction } from '../model/transfers/rowActions';
import type { RequestType, RowAction } from '../model/transfers/transferKinds';
import { createToastMessage, getActionTexts } from '../model/transfers/transferTexts';
import { failureToastOf, useSheetProgress } from '../sheets/useSheetProgress';
import { useBalanceRefresh } from '../useBalanceRefresh';
import { reportClosedTransfer } from '../useClosedTransfers';
import { SheetBody } from './SheetBody';

/**
 * Passed to the success toast alone.
 */
const TOAST_DELAY_MS = 500;

interface FooterProps {
  hideSecondary: boolean;
  /**
   * Falls back to "Yes" when left out, which is the case for every action but a payment.
   */
  primaryText?: string;
  onPrimaryPress: () => void;
  onSecondaryPress: () => void;
}

const Footer = ({ hideSecondary, primaryText, onPrimaryPress, onSecondaryPress }: FooterProps) => (
  <HStack space="4">
    {!hideSecondary && (
      <CTAButton flex={1} variant="secondary" label={getCopy().Global.Button.No} onPress={onSecondaryPress} />
    )}
    <CTAButton flex={1} label={primaryText ?? getCopy().Global.Button.Yes} onPress={onPrimaryPress} />
  </HStack>
);

/**
 * Asks the guest to confirm an action on a pending transfer, and carries it out. `onClosed` is called when the
 * transfer isn't pending any more.
 */
export function useConfirmationSheet(requestType: RequestType) {
  const { openSheet, closeSheet } = useSheet();
  const toast = useToast();
  const showProgress = useSheetProgress();
  const sendOnce = useSendOnce();
  const refreshBalance = useBalanceRefresh();

  // The hook is bound to one kind of transfer, while the transfer itself comes with each call, so
  // one hook can serve many rows.
  function open(
    action: RowAction,
    transfer: Transfer,
    name: string,
    onClosed: (transactionId: string) => void,
  ) {
    const { transactionId, amount, undiscoverable } = transfer;
    const amountText = formatAmount(amount.valueCents, { writeSign: false });
    // A payment has no "No" button, and its primary button names the amount. The sheet can still
    // be left by the X in its header.
    const isPayment = action === 'confirm';

    // Takes its request ID from `sendOnce`, and hands it on with the action.
    const send = (requestId: string) => handleAction(action, transactionId, requestType, requestId);
    // Tells both the caller that opened the sheet and the shared record of closed transfers.
    const report = () => {
      onClosed(transactionId);
      reportClosedTransfer(transactionId);
    };
    const carryOut = () =>
      showProgress({
        // The key joins action and transfer, so accepting and declining the same transfer count as
        // different sends. The balance is refreshed after a failure too, since an error doesn't
        // prove that no money moved.
        work: () => sendOnce([action, transactionId], send).finally(refreshBalance),
        onSuccess() {
          report();
          const message = createToastMessage(action, amountText, name, requestType);
          toast.success({ message, delay: TOAST_DELAY_MS });
        },
        onFailure(error) {
          // Other failures leave the transfer unreported: it may still be pending, and the guest
          // needs its buttons to try again.
          if (statusOf(error) !== NO_LONGER_OPEN) return toast.caution(failureToastOf(error));
          report();
          toast.caution({ message: getCopy().p2pActions.noLongerOpen });
        },
      });

    openSheet({
      sheetProps: { headerProps: { title: getActionTexts(action, requestType).title, closeOnX: true } },
      sheetContent: {
        bodyContent: (
          <SheetBody
            action={action}
            requestType={requestType}
            name={name}
            cents={amount.valueCents}
            undiscoverable={undiscoverable}
          />
        ),
        footerContent: (
          <Footer
            hideSecondary={isPayment}
            primaryText={
              isPayment
                ? interpolate(getCopy().p2pConfirmation.buttons.Send, { amount: amountText })
                : undefined
            }
            onPrimaryPress={carryOut}
            onSecondaryPress={closeSheet}
          />
        ),
      },
    });
  }

  return { open };
}
