/*
 * Shows a spinner while the bank's answer to a new link is awaited, then moves on without a press.
 * useFundTokenPolling delivers the fund token, an effect looks at each new one, and `leave`
 * navigates and shows the matching toast. A linked account leads to `routeBack`; a failed one
 * leads to the step where the attempt began.
 */
import { useEffect, useEffectEvent } from 'react';
import { Box, Spinner } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { SubAccountType } from '../../api/table/banking/accounts';
import { FundsTokenStatus } from '../../api/table/banking/bankLink';
import { Intro } from '../../components/content/Intro';
import { useToast } from '../../components/controls/useToast';
import { Header } from '../../components/onboarding/Header';
import { ExitConfirmationVariant } from '../../components/screen/exitConfirmationVariant';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { navigateTo, useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { getLinkStep } from '../model/linkRoutes';
import { useFundTokenPolling } from '../useFundTokenPolling';

export function AccountLinkLoaderScreen() {
  const navigation = useFsNavigation();
  const link = useFsParams('accountLinkLoader');
  const { routeBack, accountType, subAccountType = SubAccountType.Secured } = link;
  const { AccountLinkLoaderScreen: copy, FlinksFlow } = getCopy();
  const toast = useToast();
  const { loggerEvent } = useLogger();
  const { fundToken } = useFundTokenPolling(accountType);
  // Under this screen lies a bank page that is done with.
  useBackHandler();

  // As an effect event it sees the current link, copy and toast without being a dependency, so a
  // mere render doesn't run the effect again.
  const leave = useEffectEvent((isLinked: boolean) => {
    navigateTo(navigation, isLinked ? { route: routeBack, params: { subAccountType } } : getLinkStep(link));
    if (isLinked) toast.success({ message: copy.fundingAddedSuccess });
    else toast.caution({ message: FlinksFlow.accountLinkErrorFlinks });
  });
  // Depends on the token object and not on its status. A guest who comes back to this screen after
  // a failure is therefore moved on again when a later answer also says FAILED.
  useEffect(() => {
    const status = fundToken?.status;
    // A missing or pending status keeps the guest here. Any other ends the wait, and only Linked
    // counts as success.
    if (status && status !== FundsTokenStatus.Pending) leave(status === FundsTokenStatus.Linked);
  }, [fundToken]);

  const header = (
    <Header
      title={copy.headerTitle}
      hideBackButton
      hideSecondaryHeader
      showChatbotButton
      exitConfirmationVariant={ExitConfirmationVariant.SecurityDeposit}
      onClosePress={() =>
        loggerEvent('dropoff', {
          legacyEventTagName: EventAnalyticsTagNames.SecuredCreditAccountLinkingDropoff,
        })
      }
    />
  );
  return (
    <Screen header={header}>
      <Intro title={copy.pageTitle}>{copy.pageSubtitle}</Intro>
      <Box flexGrow={1} minHeight={160} alignItems="center" justifyContent="center">
        <Spinner width={64} />
      </Box>
    </Screen>
  );
}
