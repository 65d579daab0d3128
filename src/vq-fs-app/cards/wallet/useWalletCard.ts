/*
 * Supplies both wallet hooks with the activated credit card and two ways to report an outcome.
 * Success gives a toast, a log line and an analytics event; failure gives an error log and a
 * toast.
 */
import { useActivatedCard } from '../../accounts/cardSelectors';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { useToast } from '../../components/controls/useToast';
import { useSubAccountTypeContext } from '../../contexts/subAccountTypeContext';
import { getCopy } from '../../copy/copy';

/** The card that goes into either wallet, and how the outcome is told. */
export function useWalletCard() {
  const card = useActivatedCard(AccountType.credit);
  const { subAccountType } = useSubAccountTypeContext();
  const { loggerEvent, loggerLog, loggerError } = useLogger();
  const toast = useToast();

  function reportAdded(message: string, logLine: string) {
    toast.success({ message });
    loggerLog(logLine);
    // The legacy tag depends on the sub-account type: secured cards have their own, and every
    // other type gets the plain credit tag.
    loggerEvent('element_clicked', {
      legacyEventTagName:
        subAccountType === SubAccountType.Secured
          ? EventAnalyticsTagNames.SecuredCreditAddToEWalletComplete
          : EventAnalyticsTagNames.CreditAddToEWalletComplete,
      element: 'button',
      element_action: 'submit',
    });
  }

  // The detail goes to the log alone; the holder reads the same general message whatever went
  // wrong.
  function reportFailure(logLine: string) {
    loggerError(logLine);
    toast.caution({ message: getCopy().phoneWallet.genericFailure });
  }

  return { card, reportAdded, reportFailure };
}
