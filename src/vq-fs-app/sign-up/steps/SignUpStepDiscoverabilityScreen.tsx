/*
 * Asks whether others may find the user, saves the answer to the profile and goes on to the
 * agreements. Both buttons run the same busy action with true or false, and only a saved answer
 * leads to goOn, which records the progress, logs the choice and pushes the next screen. If saving
 * fails, the guest stays here and sees a toast.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { deviceStore } from '@/platform/storage/deviceStore';
import { Illustrations, Text, VStack } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useLogger } from '../../analytics/useLogger';
import { accepted } from '../../api/answers';
import { patchProfile } from '../../api/customer/profile';
import { Intro } from '../../components/content/Intro';
import { CTAButton } from '../../components/controls/CTAButton';
import { TextLink } from '../../components/controls/TextLink';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { StepIndex } from '../../components/screen/StepIndex';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { financialSiteUrl } from '../../links/webSites';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { SignUpStep } from '../components/SignUpStep';
import { SignupFlowIndex, SignupStorageKey } from '../model/signUpConstants';
import { useSignUp } from '../useSignUp';

export function SignUpStepDiscoverabilityScreen() {
  const { signUpStepDiscoverability: copy, Global } = getCopy();
  const navigation = useFsNavigation();
  const mvlId = useUser().vqCognitoUser?.mvlId;
  const { loggerEvent } = useLogger();
  const toast = useToast();
  // Used when the guest closes the step, with a tag that tells at which step that happened.
  const { dropOff } = useSignUp();
  useBackHandler();

  // Must run only after the server has accepted the choice, as it marks the step as done on the
  // device.
  const goOn = (discoverable: boolean) => {
    // Not awaited, so slow or failing storage doesn't hold up the next screen. For the user robin,
    // this writes 6 under SignupFlowrobin.
    deviceStore
      .set(SignupStorageKey.SignupFlow + mvlId, SignupFlowIndex.Step6)
      .catch(logFsFailure('The progress of sign-up was not stored', 'warn'));
    // The tag depends on the answer, and element_action carries it as text, so a refusal to be
    // found is logged as 'false'.
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames[discoverable ? 'DiscoverableEnabled' : 'DiscoverableNotNow'],
      element_name: 'discoverable_toggle',
      element: 'input',
      element_action: String(discoverable),
    });
    navigation.push('SignUpStepAgreements');
  };

  // The failure handler is the second argument of then, so it deals with the request alone and an
  // error thrown in goOn isn't shown as a bad connection. While the request runs, isBusy disables
  // both buttons, which keeps a second, different answer from overtaking the first.
  const [choose, isBusy] = useBusyAction((discoverable: boolean) =>
    accepted(patchProfile({ discoverable })).then(
      () => goOn(discoverable),
      (error) => {
        logFsFailure('Discoverability was not saved')(error);
        toast.caution({ message: Global.Error.badConnection });
      },
    ),
  );

  // There are two answers, so a custom footer takes the place of the usual single button. The
  // choice is made by pressing one of them, with nothing to select beforehand.
  return (
    <SignUpStep
      testID={getTestID('signup-step-discoverability')}
      title={copy.title}
      onPressClose={() => dropOff(EventAnalyticsTagNames.DiscoverableDropoff)}
      customizedFooter={
        <VStack space="3">
          <CTAButton
            testID={getTestID('clickDiscoverable nagivateToStep7')}
            label={copy.enable}
            isDisabled={isBusy}
            onPress={() => choose(true)}
          />
          <CTAButton
            testID={getTestID('clickUndiscoverable nagivateToStep7')}
            variant="tertiary"
            label={copy.decline}
            isDisabled={isBusy}
            onPress={() => choose(false)}
          />
        </VStack>
      }
    >
      <StepIndex index={6} steps={7} />
      <Intro title={copy.heading} />
      <Illustrations.DiscoverContactsLarge alignSelf="center" />
      <Text variant="bodyMd">{copy.body}</Text>
      <Text variant="bodyS" color="secondary_2">
        {copy.neverStored}{' '}
        <TextLink
          testID={getTestID('Terms and Conditions')}
          variant="linkS"
          onPress={() => navigation.navigate('inAppBrowser', { url: financialSiteUrl(copy.termsLink) })}
        >
          {copy.terms}
        </TextLink>
      </Text>
    </SignUpStep>
  );
}
