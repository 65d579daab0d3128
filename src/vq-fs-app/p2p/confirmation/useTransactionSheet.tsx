/*
 * Opens a confirmation sheet for a payload and, once its button is pressed, sends that payload
 * while a progress display runs. The result decides what follows: success goes to the caller's
 * callback, and failure is sorted into known and unknown outcomes. A ref blocks a second sheet
 * during sending, and `isInDoubt` tells the composer that the last outcome is unknown.
 */
import { use, useRef, useState } from 'react';
import { OutcomeUnknownError } from '../../api/sendOnce';
import { useSendOnce } from '../../api/useSendOnce';
import { CTAButton } from '../../components/controls/CTAButton';
import { useToast } from '../../components/controls/useToast';
import { NavigationContext } from '../../contexts/navigationContext';
import { getCopy, interpolate } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';
import {
  getTransactionPayloadAndEndpoint,
  type TransactionPayload,
} from '../model/composer/transactionPayload';
import { centsText, typedCents } from '../model/composer/typedAmount';
import { failureToastOf, useSheetProgress } from '../sheets/useSheetProgress';
import { useBalanceRefresh } from '../useBalanceRefresh';
import { RequestConfirmation, SendConfirmation } from './confirmations';
import { SplitTransactionConfirmation } from './SplitTransactionConfirmation';

/**
 * The switch narrows the payload so that each body gets the props it needs. The split body gets
 * none, because it reads the transaction store itself.
 */
function sheetComponents(payload: TransactionPayload) {
  const header = getCopy().p2pConfirmation.titles[payload.transferType];
  switch (payload.transferType) {
    case 'Send':
      return { header, body: <SendConfirmation {...payload} /> };
    case 'Request':
      return { header, body: <RequestConfirmation {...payload} /> };
    case 'Split':
      return { header, body: <SplitTransactionConfirmation /> };
  }
}

interface SheetFooterButtonProps {
  transactionPayload: TransactionPayload;
  onPress: () => void;
}

/**
 * A split has no single amount, so undefined is passed to its label.
 */
function SheetFooterButton({ transactionPayload: payload, onPress }: SheetFooterButtonProps) {
  const amount = payload.transferType === 'Split' ? undefined : centsText(typedCents(payload.amount));
  const label = interpolate(getCopy().p2pConfirmation.buttons[payload.transferType], { amount });
  return <CTAButton label={label} onPress={onPress} />;
}

/**
 * Shows what is about to happen, and sends it. There is no payload while the composer is incomplete. While
 * `isInDoubt`, nobody knows whether it was sent, and only the same may be sent again.
 */
export function useTransactionSheet(
  transactionPayload: TransactionPayload | undefined,
  onSuccess: (sent: TransactionPayload, wasRepeat: boolean) => void,
) {
  const navigation = useFsNavigation();
  const { openSheet } = useSheet();
  const { setShouldRefreshPreviousScreen } = use(NavigationContext);
  const toast = useToast();
  const showProgress = useSheetProgress();
  const sendOnce = useSendOnce();
  const refreshBalance = useBalanceRefresh();
  // A ref rather than state, because openTransactionSheet must see the change at once, even when
  // called from a closure made before the next render.
  const isSending = useRef(false);
  const [isInDoubt, setIsInDoubt] = useState(false);

  function submit(transaction: TransactionPayload) {
    const { payload, endpoint } = getTransactionPayloadAndEndpoint(transaction);
    // Belongs to this one submission. sendOnce may set it through noteRepeat while it works, and
    // onSuccess reads it afterwards.
    let wasRepeat = false;
    const noteRepeat = () => {
      wasRepeat = true;
    };
    showProgress({
      work() {
        isSending.current = true;
        // The cleanup is part of the returned promise, so sending counts as over before that
        // promise settles. It runs after a failure too: an unknown outcome may still have moved
        // money, so the balance is read again either way.
        return sendOnce(payload, endpoint, noteRepeat).finally(() => {
          isSending.current = false;
          refreshBalance();
        });
      },
      onSuccess() {
        setIsInDoubt(false);
        // Hands back the transaction captured when the button was pressed, not whatever the
        // composer holds by now.
        onSuccess(transaction, wasRepeat);
        setShouldRefreshPreviousScreen(true);
      },
      onFailure(error) {
        const isUnknown = error instanceof OutcomeUnknownError;
        // Set on every failure, not only on unknown ones, so a retry that fails with a known
        // outcome ends the doubt left by the attempt before it.
        setIsInDoubt(isUnknown);
        // The composer says it too, for as long as it holds.
        if (!isUnknown || !navigation.isFocused()) toast.caution(failureToastOf(error));
      },
    });
  }

  function openTransactionSheet() {
    // Opening the sheet again would replace the progress of the payment that is being sent.
    if (!transactionPayload || isSending.current) return;
    // Header, body and button are all made from the payload of this moment. A sent or requested
    // amount is therefore the one shown in the sheet, even if the composer renders again while it
    // is open.
    const { header, body } = sheetComponents(transactionPayload);
    openSheet({
      // The body has no controls, and keys must still be able to scroll it.
      sheetProps: { headerProps: { title: header, closeOnX: true }, bodyProps: { tabIndex: 0 } },
      sheetContent: {
        bodyContent: body,
        footerContent: (
          <SheetFooterButton
            transactionPayload={transactionPayload}
            onPress={() => submit(transactionPayload)}
          />
        ),
      },
    });
  }

  return { openTransactionSheet, isInDoubt };
}
