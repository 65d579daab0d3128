/*
 * Shows an applicant how far the security deposit has got, either on its way or failed. The
 * deposit's status and the sub-account type arrive as route params, and nothing is fetched here.
 * Whether the status is Failed picks the titles, the texts and the footer button: a retry goes
 * back to the limit form with the same sub-account type, anything else leads home. The list below
 * the intro is drawn by CreditFundsPendingSteps.
 */
import { VStack } from '@/vq-design-system/src';
import { SecuredFundingAttemptStatus } from '../../application/model/applicationEnums';
import { Intro } from '../../components/content/Intro';
import { Footer } from '../../components/onboarding/Footer';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { CreditFundsPendingSteps } from './CreditFundsPendingSteps';

const { Completed, Failed, InProgress } = SecuredFundingAttemptStatus;

export function CreditFundsPendingScreen() {
  const navigation = useFsNavigation();
  const { creditApplicationFundingStatus: status, subAccountType } = useFsParams('creditFundsPending');
  const copy = getCopy().CreditFundsPendingScreen;
  // The failure texts are taken out so that `waiting` holds just the ordinary texts of that step
  // and can be spread into it below. The second step is the one that carries the status from the
  // route. The two after it are passed as InProgress, which the list draws as an open ring.
  const { failedStatus, ...waiting } = copy.steps.waitForFundsToTransfer;
  const hasFailed = status === Failed;
  useBackHandler();

  return (
    <Screen
      header={
        <Header
          title={hasFailed ? copy.headerTitle2 : copy.headerTitle}
          hideBackButton
          hideSecondaryHeader
          showChatbotButton
        />
      }
      footer={
        hasFailed ? (
          <Footer
            label={copy.ctaLabelTryAgain}
            onPress={() => navigation.navigate('creditLimitFunding', { subAccountType })}
          />
        ) : (
          <Footer label={copy.ctaLabelReturnToHomepage} onPress={() => navigation.navigate('home')} />
        )
      }
    >
      <VStack space="4.5">
        <Intro title={hasFailed ? copy.pageTitleFailure : copy.pageTitle}>
          {hasFailed ? copy.pageSubHeaderFailure : copy.pageSubHeader}
        </Intro>
        <CreditFundsPendingSteps
          steps={[
            { ...copy.steps.setCreditLimit, status: Completed },
            { ...(hasFailed ? failedStatus : waiting), status },
            { ...copy.steps.acceptAgreements, status: InProgress },
            { ...copy.steps.startUsingCard, status: InProgress },
          ]}
        />
      </VStack>
    </Screen>
  );
}
