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
import { getCopy } from '../../copy/copy';
import type { MadeDeposit } from '../model/depositNews';

export function useBankDeposit() {
  const account = useEverydayAccount();
  const toast = useToast();
  const sendOnce = useSendOnce();
  const { refreshAccount } = useReadAccounts();
  const [outcome, setOutcome] = useState<MadeDeposit | 'unknown'>();

  function report(error: unknown) {
    logFsFailure('Unable to deposit from the bank account')(error);
    const { addFunds, Global } = getCopy();
    if (error instanceof OutcomeUnknownError) return setOutcome('unknown');
    setOutcome(undefined);
    toast.caution({ message: statusOf(error) === DEPOSIT_DECLINED ? addFunds.declined : Global.Error.toast });
  }

  const [send, isSending] = useBusyAction(async (deposit: BankDeposit) => {
    if (!account) return toast.caution({ message: getCopy().Global.Error.noAccount });
    const tries = { wasRepeat: false };
    const post = (requestId: string) => postBankDeposit(account.id, deposit, requestId);
    await sendOnce(deposit, post, () => {
      tries.wasRepeat = true;
    }).then(async (made) => {
      await refreshAccount(account.type, account.id);
      setOutcome({ ...made, ...tries });
    }, report);
  });

  return { send, isSending, outcome };
}
