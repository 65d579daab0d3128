/*
 * Gives testers buttons that reach parts of the mini-app outside their usual flow: screens with
 * sample parameters, the idle timer and the outside services. Screens that need just a fixed
 * target come from a table, so a new one is a new entry there. Those that need a choice or more
 * steps bring their own component, and the analytics button goes through a small hook.
 */
import { VStack } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '../analytics/eventAnalyticsTagNames';
import { useAnalytics } from '../analytics/useAnalytics';
import { SubAccountType } from '../api/table/banking/accounts';
import { ApplicationDecision, ApplicationStatus } from '../application/model/applicationEnums';
import { Button } from '../components/controls/Button';
import { Group } from '../components/debug/Group';
import { getTestID } from '../components/getTestID';
import { BaseScreen } from '../components/screen/BaseScreen';
import { CreditMakePaymentButton } from '../credit/payment/CreditMakePaymentButton';
import type { NavigationTarget } from '../navigation/routes';
import { navigateTo, useFsNavigation } from '../navigation/useFsNavigation';
import { FailureScreenVariantSelection } from './FailureScreenVariantSelection';
import { Forter } from './Forter';
import { IdleTimer } from './IdleTimer';

/** Sends every tag once, so that their arrival can be watched in the host's analytics. */
function useTestEvenTagging() {
  const { logEvent } = useAnalytics();
  function testTaggingEvent() {
    // Goes through the enum's values, so a newly added tag is sent without a change here. The
    // calls follow one another in a single pass, without waiting in between.
    for (const tag of Object.values(EventAnalyticsTagNames)) logEvent(tag);
  }
  return { testTaggingEvent };
}

/**
 * Each key is both the button's label and its React key, and the order of entries is the order of
 * the buttons. The credit limit is in cents, so 555_500 stands for $5,555.00. The OTP example
 * names the debug route as its next screen and its close screen, so both ways out lead back here.
 */
const screensByTitle: Record<string, NavigationTarget> = {
  LaunchDarkly: { route: 'launchDarklyDebug' },
  'PDF viewer': { route: 'pdfPluginDebug' },
  'Credit approved': {
    route: 'CreditApproved',
    params: {
      applicationInfo: {
        applicationId: '1234',
        subAccountType: SubAccountType.Unsecured,
        status: ApplicationStatus.InProgress,
        decision: ApplicationDecision.Approved,
        annualCashAdvanceInterestRate: 23.99,
        annualInterestRate: 19.99,
        creditLimitCents: 555_500,
      },
    },
  },
  'OTP verification': {
    route: 'OtpVerificationSubmit',
    params: {
      title: 'OTP verification example',
      submitNextScreenName: 'debug',
      submitCloseScreenName: 'debug',
      method: 'email',
      maskedContact: '*****@example.com',
      stepTotalCount: 2,
      stepCurrentIndex: 1,
    },
  },
};

/** For those who build and test the mini-app, and so in English only. */
export function DebugScreen() {
  const navigation = useFsNavigation();
  const { testTaggingEvent } = useTestEvenTagging();
  // Entries of the table pass through navigateTo, which takes route and parameters as one target.
  // The two components after them navigate by their own means and stay out of the table.
  return (
    <BaseScreen title="Debug" rightSlotDefaultClose={false} paddingX="4" testID={getTestID('debug-screen')}>
      <VStack space="4">
        <Group title="Screens">
          {Object.entries(screensByTitle).map(([title, target]) => (
            <Button key={title} onPress={() => navigateTo(navigation, target)}>
              {title}
            </Button>
          ))}
          <FailureScreenVariantSelection />
          <CreditMakePaymentButton />
        </Group>
        <Group title="Idle logout, in milliseconds">
          <IdleTimer />
        </Group>
        <Group title="Outside services">
          <Button onPress={testTaggingEvent}>Send every analytics tag</Button>
          <Forter />
        </Group>
      </VStack>
    </BaseScreen>
  );
}
