import { useActivatedCard } from '@/vq-fs-app/accounts/cardSelectors';
import { EventAnalyticsTagNames } from '@/vq-fs-app/analytics/eventAnalyticsTagNames';
import { useLogger } from '@/vq-fs-app/analytics/useLogger';
import { AccountType, SubAccountType } from '@/vq-fs-app/api/table/banking/accounts';
import { useToast } from '@/vq-fs-app/components/controls/useToast';
import { useSubAccountTypeContext } from '@/vq-fs-app/contexts/subAccountTypeContext';
import { getCopy } from '@/vq-fs-app/copy/copy';

/** The card that goes into either wallet, and how the outcome is told. */
export function useWalletCard() {
  const card = useActivatedCard(AccountType.credit);
  const { subAccountType } = useSubAccountTypeContext();
  const { loggerEvent, loggerLog, loggerError } = useLogger();
  const toast = useToast();

  function reportAdded(message: string, logLine: string) {
    toast.success({ message });
    loggerLog(logLine);
    loggerEvent('element_clicked', {
      legacyEventTagName:
        subAccountType === SubAccountType.Secured
          ? EventAnalyticsTagNames.SecuredCreditAddToEWalletComplete
          : EventAnalyticsTagNames.CreditAddToEWalletComplete,
      element: 'button',
      element_action: 'submit',
    });
  }

  function reportFailure(logLine: string) {
    loggerError(logLine);
    toast.caution({ message: getCopy().phoneWallet.genericFailure });
  }

  return { card, reportAdded, reportFailure };
}
