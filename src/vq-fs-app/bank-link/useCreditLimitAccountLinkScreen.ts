/*
 * Provides what the consent screen does: saving the consent, opening the bank page or the privacy
 * policy, going back and logging. `onNextPress` logs the click unless told not to, then waits for
 * `logZubConsent`, which opens the bank page once the consent is saved. The state and handlers of
 * useScrollToEnd are passed through as they are.
 */
import { EventAnalyticsTagNames } from '../analytics/eventAnalyticsTagNames';
import { logFsFailure } from '../analytics/logFsFailure';
import { useLogger } from '../analytics/useLogger';
import { accepted } from '../api/answers';
import { postConsent } from '../api/customer/consent';
import type { SubAccountType } from '../api/table/banking/accounts';
import { useToast } from '../components/controls/useToast';
import { getCopy } from '../copy/copy';
import type { FsRoute } from '../navigation/routes';
import { navigateTo, useFsNavigation } from '../navigation/useFsNavigation';
import { usePrivacyPolicyLink } from './usePrivacyPolicyLink';
import { useScrollToEnd } from './useScrollToEnd';

const CONSENT_ERROR_MS = 5000;

export function useCreditLimitAccountLinkScreen() {
  const navigation = useFsNavigation();
  const toast = useToast();
  const { loggerEvent } = useLogger();
  const zubFinancialLink = usePrivacyPolicyLink();
  const scrolling = useScrollToEnd();

  // A refusal is handled here with a log entry and a toast, so the promise is fulfilled in that
  // case too and the guest can press again. No `accountType` is passed on, which makes the later
  // steps treat the link as one for the credit account.
  const logZubConsent = (token: string, routeBack: FsRoute) =>
    accepted(
      postConsent({
        consents: [{ name: 'ZUB_FINANCIAL_PRIVACY_POLICY', type: 'EXPLICIT', action: 'GRANT' }],
      }),
    ).then(
      () => navigation.navigate('flinksAccount', { token, routeBack }),
      (error: unknown) => {
        logFsFailure('The consent for the bank link was not saved')(error);
        toast.caution({
          message: getCopy().CreditLimitAccountLinkScreen.agreementConsentError,
          duration: CONSENT_ERROR_MS,
        });
      },
    );

  // The click is logged before the request, so it counts even when the consent can't be saved.
  async function onNextPress(token: string, routeBack: FsRoute, skipEvent = false) {
    if (!skipEvent) {
      loggerEvent('element_clicked', {
        legacyEventTagName: EventAnalyticsTagNames.SecuredCreditLinkAccountNext,
        element_name: 'securedcredit_linkaccount_next',
        element: 'button',
        element_action: 'open',
      });
    }
    await logZubConsent(token, routeBack);
  }

  function logDropoffEvent(skipEvent = false) {
    if (!skipEvent)
      loggerEvent('dropoff', { legacyEventTagName: EventAnalyticsTagNames.SecuredCreditLinkAccountDropoff });
  }

  return {
    zubFinancialLink,
    openInAppBrowser: (url: string) => navigation.navigate('inAppBrowser', { url }),
    ...scrolling,
    onNextPress,
    logZubConsent,
    onBackPress: (route: FsRoute, subAccountType?: SubAccountType) =>
      navigateTo(navigation, { route, params: { subAccountType } }),
    logDropoffEvent,
  };
}
