/*
 * Tells a credit applicant that the application is still under review and polls for the result
 * behind the text. A pass finishes the pending verification step for the credit product, while a
 * refusal is handled inside useCreditVerdict, which opens the denied screen. The footer button and
 * the back handler share one way out, to the refreshed home.
 */
import { Text } from '@/vq-design-system/src';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { Outcome } from '../../components/content/Outcome';
import { Footer } from '../../components/onboarding/Footer';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import { KYCSteps } from '../model/applicationEnums';
import { REFRESHED_HOME } from '../model/stepTargets';
import { useStepFlow } from '../steps/useStepFlow';
import { verdictOfReview } from './statusRouting';
import { useCreditVerdict } from './useCreditVerdict';

/**
 * The options below leave out checksAtOnce, so this is also the delay before the first read: the
 * poll asks after 15 seconds, not on opening.
 */
const REVIEW_POLL_MS = 15_000;

export function CreditApplicationInReviewScreen() {
  const copy = getCopy().CreditApplicationInReviewScreen;
  const navigation = useFsNavigation();
  const { finishSteps } = useStepFlow();
  const goHome = () => navigateTo(navigation, REFRESHED_HOME);
  useBackHandler(goHome);

  // The unsecured default applies only if the application names no sub-account type. A secured
  // application keeps its own.
  useCreditVerdict(
    verdictOfReview,
    ({ subAccountType = SubAccountType.Unsecured }) =>
      finishSteps([KYCSteps.pendingVerification], { accountType: AccountType.credit, subAccountType }),
    { intervalMs: REVIEW_POLL_MS },
  );

  return (
    <Screen
      header={<Header title={copy.headerTitle} hideBackButton hideSecondaryHeader showChatbotButton />}
      footer={<Footer label={copy.returnCTAButton} onPress={goHome} />}
    >
      <Outcome tone="pending" title={copy.heading} message={copy.additionalReviewText}>
        <Text color="secondary_1" textAlign="center">
          {copy.thanksYouForYourPatienceText}
        </Text>
      </Outcome>
    </Screen>
  );
}
