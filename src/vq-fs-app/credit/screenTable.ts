/*
 * Lists the credit screens by route name and declares the parameters that some of these routes
 * take. The parameters exist only as types and are not checked here at run time. Each table entry
 * wraps its import in a function, so a screen's module can be loaded when it is wanted instead of
 * together with this table. The other imports, apart from lazyScreen, are types and vanish when
 * compiled.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { SubAccountType } from '../api/table/banking/accounts';
import type { StatementDocument } from '../api/table/banking/billing';
import type { ReplaceReason } from '../api/table/banking/cards';
import type { SecuredFundingAttemptStatus } from '../application/model/applicationEnums';
import type { Language } from '../copy/copy';
import type { FsScreenTable } from '../navigation/routes';
import type { CreditTabs } from './model/creditTabs';

/**
 * Adds to the existing FsParamsByRoute by declaration merging, so the path must resolve to the
 * same module as the routes import above. A route name written differently here and in the table
 * would leave the parameters attached to a route without a screen.
 */
declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    /**
     * The undefined in the union lets the route be opened without parameters. Routes declared
     * without it need theirs.
     */
    creditAccount:
      | { initializeWithTab?: CreditTabs; language?: Language; showPaymentEducation?: boolean }
      | undefined;
    creditTransactionDetails: { transactionId: string };
    creditStatements: { language?: Language } | undefined;
    creditViewStatement: { statementPdfResponse: StatementDocument; language?: Language };
    /**
     * Step three and the success page take the same reason, because each chooses its wording by
     * it.
     */
    creditReissueCardStep3: { replaceReason: ReplaceReason };
    creditReissueCardSuccess: { replaceReason: ReplaceReason };
    creditLimitFunding: { subAccountType?: SubAccountType } | undefined;
    /**
     * The status is required, while the sub-account type may be left out.
     */
    creditFundsPending: {
      creditApplicationFundingStatus: SecuredFundingAttemptStatus;
      subAccountType?: SubAccountType;
    };
  }
}

/**
 * The keys are the exact strings given to navigate, and some start with a capital, so a change of
 * case breaks the route. The second argument names the export to take from the module, which
 * matters most for the two increase screens that share one module. There is no second reissue step
 * in the table, since step one goes on to the ChangePIN route, which then leads to step three.
 */
export const creditScreens: FsScreenTable = {
  creditAccount: lazyScreen(() => import('./account/CreditAccountScreen'), 'CreditAccountScreen'),
  CreditCardOnTheWay: lazyScreen(
    () => import('./account/CreditCardOnTheWayScreen'),
    'CreditCardOnTheWayScreen',
  ),
  creditTransactionDetails: lazyScreen(
    () => import('./transaction-details/CreditTransactionDetailsScreen'),
    'CreditTransactionDetailsScreen',
  ),
  creditAccountSettings: lazyScreen(
    () => import('./settings/CreditAccountSettingsScreen'),
    'CreditAccountSettingsScreen',
  ),
  creditStatements: lazyScreen(() => import('./statements/CreditStatements'), 'CreditStatements'),
  creditViewStatement: lazyScreen(() => import('./statements/CreditViewStatement'), 'CreditViewStatement'),
  statementCreditFAQ: lazyScreen(
    () => import('./statement-credits/StatementCreditFAQScreen'),
    'StatementCreditFAQScreen',
  ),
  creditReissueCardStep1: lazyScreen(
    () => import('./reissue/CreditReissueCardStep1'),
    'CreditReissueCardStep1',
  ),
  creditReissueCardStep3: lazyScreen(
    () => import('./reissue/CreditReissueCardStep3'),
    'CreditReissueCardStep3',
  ),
  creditReissueCardSuccess: lazyScreen(
    () => import('./reissue/CreditReissueCardSuccess'),
    'CreditReissueCardSuccess',
  ),
  creditLimitFunding: lazyScreen(
    () => import('./funding/CreditLimitFundingScreen'),
    'CreditLimitFundingScreen',
  ),
  CreditCheckFailed: lazyScreen(() => import('./funding/CreditCheckFailedScreen'), 'CreditCheckFailedScreen'),
  creditFundsPending: lazyScreen(
    () => import('./funding/CreditFundsPendingScreen'),
    'CreditFundsPendingScreen',
  ),
  creditLimitIncreaseRequest: lazyScreen(
    () => import('./limit/CreditLimitIncreaseRequestScreen'),
    'CreditLimitIncreaseRequestScreen',
  ),
  CreditLimitIncreaseEducation: lazyScreen(
    () => import('./limit/increaseScreens'),
    'CreditLimitIncreaseEducationScreen',
  ),
  CreditLimitIncreasePending: lazyScreen(
    () => import('./limit/increaseScreens'),
    'CreditLimitIncreasePendingScreen',
  ),
};
