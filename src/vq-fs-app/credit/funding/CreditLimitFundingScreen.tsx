/*
 * Wraps CreditLimitForm for the application flow. It supplies the header, the intro and the button
 * label, while the form itself handles the amount, the bank account and the review. Leaving the
 * screen uses the CreditLimit variant of the exit confirmation, given to the header here.
 */
import { AccountType } from '../../api/table/banking/accounts';
import { Intro } from '../../components/content/Intro';
import { Header } from '../../components/onboarding/Header';
import { ExitConfirmationVariant } from '../../components/screen/exitConfirmationVariant';
import { getCopy } from '../../copy/copy';
import { CreditLimitForm } from '../limit/CreditLimitForm';

/** An applicant for the secured card chooses a limit, and the bank account that deposits it. */
export function CreditLimitFundingScreen() {
  const copy = getCopy().CreditLimitFunding;
  return (
    <CreditLimitForm
      header={
        <Header
          title={copy.headerTitle}
          accountType={AccountType.credit}
          hideBackButton
          showChatbotButton
          exitConfirmationVariant={ExitConfirmationVariant.CreditLimit}
        />
      }
      intro={<Intro title={copy.pageTitle}>{copy.pageSubtitle}</Intro>}
      cta={copy.cta}
    />
  );
}
