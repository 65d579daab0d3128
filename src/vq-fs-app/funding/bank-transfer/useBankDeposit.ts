/*
 * Sends a deposit from a linked bank account and keeps its outcome for the screen. The request
 * goes through sendOnce, which supplies the request id, and the answer or the error then sets the
 * outcome. Toasts cover what the screen cannot show, and the balance is read again after a
 * success.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useEverydayAccount } from '../../accounts/accountSelectors';
import { useReadAccounts } from '../../accounts/useReadAccounts';
import { logFsFailure } from '../../analytics/logFsFailure';
import { statusOf } from '../../api/answers';
import { postBankDeposit } from '../../api/banking/funding';
import { OutcomeUnknownError } from '../../api/sendOnce';
import { type BankDeposit, DEPOSIT_DECLINED } from '../../api/table/banking/funding';
import { useSendOnce } from '../../api/useSendOnce';
import { useToast } from '../../components/controls/useToast';
import { getCopy, getLanguage } from '../../copy/copy';
import { formatBalance } from '../../format/money';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { depositNews, type MadeDeposit } from '../model/depositNews';

/** The screen shows the outcome. A guest who has left it is told by a toast, or they might send the money again. */
export function useBankDeposit() {
  const navigation = useFsNavigation();
  const account = useEverydayAccount();
  const toast = useToast();
  const sendOnce = useSendOnce();
  const { refreshAccount } = useReadAccounts();
  const [outcome, setOutcome] = useState<MadeDeposit | 'unknown'>();

  function report(error: unknown) {
    logFsFailure('Unable to deposit from the bank account')(error);
    const { addFunds, Global } = getCopy();
    const isUnknown = error instanceof OutcomeUnknownError;
    // Undefined unlocks the form, so a refused deposit can be changed; 'unknown' keeps it locked.
    setOutcome(isUnknown ? 'unknown' : undefined);
    const refusal = statusOf(error) === DEPOSIT_DECLINED ? addFunds.declined : Global.Error.toast;
    // A refusal has no place on the screen and gets a toast even in focus. An unknown outcome has
    // a banner there, so its toast is for a guest who has left.
    if (!isUnknown || !navigation.isFocused())
      toast.caution({ message: isUnknown ? addFunds.unknown : refusal });
  }

  const [send, isSending] = useBusyAction(async (deposit: BankDeposit) => {
    if (!account) return toast.caution({ message: getCopy().Global.Error.noAccount });
    // An object, so that the callback given to sendOnce can change it before the answer is merged
    // with it.
    const tries = { wasRepeat: false };
    const post = (requestId: string) => postBankDeposit(account.id, deposit, requestId);
    await sendOnce(deposit, post, () => {
      tries.wasRepeat = true;
    }).then((answer) => {
      const made = { ...answer, ...tries };
      setOutcome(made);
      if (!navigation.isFocused())
        toast.success({
          message: depositNews(made, formatBalance(deposit.amount, getLanguage())),
          duration: 6000,
        });
      // Not awaited: the outcome and the toast come first, and a slow balance read does not keep
      // the button busy.
      refreshAccount(account.type, account.id);
    }, report);
  });

  return { send, isSending, outcome };
}
