import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { SubAccountType } from '../api/table/accounts';
import type { StatementDocument } from '../api/table/billing';
import type { ReplaceReason } from '../api/table/cards';
import type { SecuredFundingAttemptStatus } from '../application/model/applicationEnums';
import type { Language } from '../copy/copy';
import type { FsScreenTable } from '../navigation/routes';
import type { CreditTabs } from './model/creditTabs';

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    creditAccount:
      | { initializeWithTab?: CreditTabs; language?: Language; showPaymentEducation?: boolean }
      | undefined;
    creditTransactionDetails: { transactionId: string };
    creditStatements: { language?: Language } | undefined;
    creditViewStatement: { statementPdfResponse: StatementDocument; language?: Language };
    creditReissueCardStep3: { replaceReason: ReplaceReason };
    creditReissueCardSuccess: { replaceReason: ReplaceReason };
    creditLimitFunding: { subAccountType?: SubAccountType } | undefined;
    creditFundsPending: {
      creditApplicationFundingStatus: SecuredFundingAttemptStatus;
      subAccountType?: SubAccountType;
    };
  }
}

export const creditScreens: FsScreenTable = {
  creditTransactionDetails: lazyScreen(
    () => import('./transaction-details/CreditTransactionDetailsScreen'),
    'CreditTransactionDetailsScreen',
  ),
  creditStatements: lazyScreen(() => import('./statements/CreditStatements'), 'CreditStatements'),
  creditViewStatement: lazyScreen(() => import('./statements/CreditViewStatement'), 'CreditViewStatement'),
  statementCreditFAQ: lazyScreen(
    () => import('./statement-credits/StatementCreditFAQScreen'),
    'StatementCreditFAQScreen',
  ),
  creditFundsPending: lazyScreen(
    () => import('./funding/CreditFundsPendingScreen'),
    'CreditFundsPendingScreen',
  ),
};
