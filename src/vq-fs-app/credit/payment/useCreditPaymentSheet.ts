import { type ReactNode, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useReadAccounts } from '../../accounts/useReadAccounts';
import { logFsFailure } from '../../analytics/logFsFailure';
import { postDepositToCredit } from '../../api/banking/creditTransactions';
import { OutcomeUnknownError } from '../../api/sendOnce';
import { AccountType, type MonetaryValue } from '../../api/table/banking/accounts';
import { useSendOnce } from '../../api/useSendOnce';
import { useToast } from '../../components/controls/useToast';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';

export function useCreditPaymentSheet() {
  const { openSheet, setSheetFooter, setSheetProps, closeSheet, _ref } = useSheet();
  const navigation = useFsNavigation();
  const toast = useToast();
  const copy = getCopy().creditPayment;
  const sendOnce = useSendOnce();
  const { refreshAccount } = useReadAccounts();
  const [isPayBtnLoading, setIsPayBtnLoading] = useState(false);
  const [isInDoubt, setIsInDoubt] = useState(false);
  // A second press can come before the first has been drawn.
  const isPaying = useRef(false);

  const openCreditPaymentSheet = (bodyContent: ReactNode, title: string, footerContent: ReactNode) => {
    Keyboard.dismiss();
    openSheet({
      sheetContent: { bodyContent, footerContent },
      sheetProps: { headerProps: { title, closeOnX: true } },
      sheetContainerProps: { closeOnOverlayClick: false },
    });
  };

  async function onPayPress(fromAccountId: string, creditAccountId: string, amount: MonetaryValue) {
    if (isPaying.current) return;
    isPaying.current = true;
    setIsPayBtnLoading(true);
    const send = (requestId: string) =>
      postDepositToCredit(fromAccountId, creditAccountId, amount, requestId);
    const readAccounts = () =>
      Promise.all([
        refreshAccount(AccountType.credit, creditAccountId),
        refreshAccount(AccountType.deposit, fromAccountId),
      ]);
    let isRepeat = false;
    const noteRepeat = () => {
      isRepeat = true;
    };
    await sendOnce([fromAccountId, creditAccountId, amount], send, noteRepeat).then(
      async () => {
        await readAccounts();
        // If an equal payment was in doubt, this one has replaced it. A guest who wanted to pay twice must know that.
        toast.success(
          isRepeat
            ? { message: `${copy.received} ${copy.countedOnce}`, duration: 8000 }
            : { message: copy.received },
        );
        closeSheet();
      },
      (error: unknown) => {
        logFsFailure('The card payment failed')(error);
        // If the outcome is unknown the sheet stays open and says so, because another press finds it out.
        const isUnknown = error instanceof OutcomeUnknownError;
        setIsInDoubt(isUnknown);
        if (isUnknown) readAccounts();
        else closeSheet();
        if (!isUnknown) toast.caution({ message: copy.notReceived });
        else if (!navigation.isFocused()) toast.caution({ message: copy.unknown, duration: 8000 });
      },
    );
    isPaying.current = false;
    setIsPayBtnLoading(false);
  }

  return {
    openCreditPaymentSheet,
    setSheetFooter,
    setSheetProps,
    closeSheet,
    isPayBtnLoading,
    setIsPayBtnLoading,
    /** Nobody knows whether the payment was made. It can be sent again, but not changed. */
    isInDoubt,
    onPayPress,
    _ref,
  };
}
