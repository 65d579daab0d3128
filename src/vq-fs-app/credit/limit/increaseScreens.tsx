/*
 * Holds two screens about a higher limit, one for a guest who has to wait for it and one for a
 * deposit under way. Both are a ProgressScreen with their own texts, steps and view tag. It logs
 * the view, draws the timeline and sends each way out through one function to the credit account
 * settings. The pending screen adds a click event on leaving.
 */
import { useEffect, useEffectEvent } from 'react';
import { VStack } from '@/vq-design-system/src';
import { type EventAnalyticsTag, EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useAnalytics } from '../../analytics/useAnalytics';
import { useLogger } from '../../analytics/useLogger';
import { SecuredFundingAttemptStatus } from '../../application/model/applicationEnums';
import { Intro } from '../../components/content/Intro';
import { Footer } from '../../components/onboarding/Footer';
import { Header, RightIconEnum } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { CreditFundsPendingSteps, type FundingStep } from '../funding/CreditFundsPendingSteps';

/**
 * Callers give just the texts, because ProgressScreen sets the status from the position.
 */
type StepTexts = Omit<FundingStep, 'status'>;

interface ProgressScreenProps {
  copy: { headerTitle: string; pageTitle: string; pageSubHeader: string; ctaLabelGotIt: string };
  /** The first is done. */
  steps: StepTexts[];
  viewTag: EventAnalyticsTag;
  onLeave?: () => void;
}

function ProgressScreen({ copy, steps, viewTag, onLeave }: ProgressScreenProps) {
  const navigation = useFsNavigation();
  const { logEvent } = useAnalytics();
  // The effect event sees the latest `logEvent` and tag without being a dependency, so the effect
  // can keep its empty list and log when the screen mounts, not on each render.
  const logView = useEffectEvent(() => logEvent(viewTag));
  // `void` discards the result, since React takes what an effect returns for its cleanup function.
  useEffect(() => void logView(), []);

  // The header's back and close handlers and the footer button share this function. `onLeave` runs
  // before the navigation.
  const leave = () => {
    onLeave?.();
    navigation.navigate('creditAccountSettings');
  };
  const { Completed, InProgress } = SecuredFundingAttemptStatus;

  return (
    <Screen
      header={
        <Header
          title={copy.headerTitle}
          isLeftIconVisible={false}
          navigateBack={leave}
          rightIconType={RightIconEnum.Close}
          onRightIconPress={leave}
        />
      }
      footer={<Footer label={copy.ctaLabelGotIt} onPress={leave} />}
    >
      <VStack space="4.5">
        <Intro title={copy.pageTitle}>{copy.pageSubHeader}</Intro>
        <CreditFundsPendingSteps
          steps={steps.map((step, index) => ({ ...step, status: index === 0 ? Completed : InProgress }))}
        />
      </VStack>
    </Screen>
  );
}

export function CreditLimitIncreaseEducationScreen() {
  const copy = getCopy().creditLimitIncreaseEducationScreen;
  // The order of the array matters: the first step is drawn as completed, and with three steps the
  // last two are muted.
  const { keepSpending, waitAFewMonths, notify } = copy.steps;
  return (
    <ProgressScreen
      copy={copy}
      steps={[keepSpending, waitAFewMonths, notify]}
      viewTag={EventAnalyticsTagNames.CreditCreditLimitIncreaseEducationScreen}
    />
  );
}

export function CreditLimitIncreasePendingScreen() {
  const copy = getCopy().creditLimitIncreasePendingScreen;
  const { securityFunds, waitForFundsToTransfer, limitIncreaseConfirmed } = copy.steps;
  // Given as `onLeave`, the click is logged for each way out that calls `leave`, the close icon
  // included, not just for the footer button.
  const { loggerEvent } = useLogger();
  return (
    <ProgressScreen
      copy={copy}
      steps={[securityFunds, waitForFundsToTransfer, limitIncreaseConfirmed]}
      viewTag={EventAnalyticsTagNames.SecuredCreditCreditLimitIncreaseProcessingScreen}
      onLeave={() =>
        loggerEvent('element_clicked', {
          legacyEventTagName: EventAnalyticsTagNames.SecuredCreditCreditLimitIncreaseProcessingGotIt,
          element: 'button',
          element_action: 'close',
        })
      }
    />
  );
}
