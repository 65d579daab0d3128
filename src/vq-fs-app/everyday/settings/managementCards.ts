/*
 * Describes the actions of the cash account's settings as data: an icon variant, texts and the
 * route to open. The settings screen picks from them and draws the cards. Several actions share
 * one destination, the Details tab of the account.
 */
import { AccountType } from '../../api/table/banking/accounts';
import type { ManagementAction } from '../../cards/model/managementAction';
import { getCopy } from '../../copy/copy';

/**
 * `as const` keeps the route name and the 1 as literal types. Otherwise they would widen to
 * `string` and `number`, which is too loose for a `tabIndex` of 0 or 1.
 */
const DETAILS_TAB = { routeName: 'cashAccount', routeParams: { tabIndex: 1 } } as const;

/**
 * A function, so that the copy is read at the call and not when the module loads. `satisfies`
 * checks the entries but keeps their exact keys for callers.
 */
export function getManagementCards() {
  const copy = getCopy().everydaySettings;
  return {
    ReportCard: {
      id: 'reissue',
      variant: 'Error',
      headline: copy.reportCard,
      text: copy.reportCardText,
      routeName: 'reportCardLostStep1',
    },
    ResetPin: {
      id: 'reset-pin',
      variant: 'Explore',
      headline: copy.resetPin,
      text: copy.resetPinText,
      routeName: 'ResetPINCardStatusCheck',
      routeParams: { accountType: AccountType.deposit },
    },
    Statements: {
      id: 'statements',
      variant: 'Sheet',
      headline: copy.statements,
      text: copy.statementsText,
      ...DETAILS_TAB,
    },
    ReportPayment: {
      id: 'report-unauthorized-payment',
      variant: 'Security',
      headline: copy.reportPayment,
      text: copy.reportPaymentText,
      ...DETAILS_TAB,
    },
    SetUp: {
      id: 'direct-deposit',
      variant: 'Star',
      headline: copy.directDeposit,
      text: copy.directDepositText,
      routeName: 'DirectDepositSetUpScreen',
    },
    Chat: { id: 'chat', variant: 'Chat', headline: copy.chat, text: '', ...DETAILS_TAB },
    Faq: {
      id: 'faq',
      variant: 'Help',
      headline: copy.faq,
      text: '',
      routeName: 'home',
      routeParams: { isRefresh: true },
    },
    CloseAccount: {
      id: 'close-account',
      variant: 'Upload',
      headline: copy.closeAccount,
      text: copy.closeAccountText,
      ...DETAILS_TAB,
    },
  } satisfies Record<string, ManagementAction>;
}
