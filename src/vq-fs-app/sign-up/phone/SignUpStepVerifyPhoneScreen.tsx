/*
 * Sets up the shared `VerifyPhoneScreen` as the third step of the sign-up. The phone number comes
 * from the route's parameters, and the shared screen is given `onPressNext` to lead on to the
 * biometric step. Closing goes through `dropOff`, and going back leads to the phone step.
 */
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { canOfferBiometrics } from '../../biometrics/biometrics';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { type FsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { useSignUp, useTotalSignUpSteps } from '../useSignUp';
import { VerifyPhoneScreen } from './VerifyPhoneScreen';

function useSignUpStepVerifyPhone(navigation: FsNavigation) {
  const { loggerEvent } = useLogger();
  const { dropOff } = useSignUp();

  // The verified number is logged first, so the event doesn't depend on the biometrics check that
  // follows.
  const onPressNext = async () => {
    loggerEvent('account_status', { legacyEventTagName: EventAnalyticsTagNames.PhoneNumberVerified });
    // The answer is awaited before the push because the next screen gets it as a parameter. If the
    // check rejects, no screen is pushed.
    navigation.push('SignUpStepBiometricAuth', { isBiometricAuthAvailable: await canOfferBiometrics() });
  };

  return {
    totalSignUpSteps: useTotalSignUpSteps(),
    onPressNext,
    onPressClose: () => dropOff(EventAnalyticsTagNames.PhoneVerificationDropoff),
  };
}

export function SignUpStepVerifyPhoneScreen({
  navigation,
  testVCode,
}: {
  navigation: FsNavigation;
  testVCode?: string;
}) {
  const copy = getCopy().signUpStepVerifyPhoneScreen;
  // Whoever navigates here must pass `phone`, since this component has no other source for it.
  const { phone } = useFsParams('SignUpStepVerifyPhone');
  const step = useSignUpStepVerifyPhone(navigation);
  // Not `goBack`: a sign-up that was resumed here has no phone step beneath.
  useBackHandler(() => navigation.navigate('SignUpStepPhone'));

  return (
    <VerifyPhoneScreen
      navigation={navigation}
      phone={phone}
      title={copy.signUp}
      ctaText={copy.ctaText}
      navigateBack="SignUpStepPhone"
      closeExitConfirmation
      stepIndexstep={3}
      stepIndexTotalSteps={step.totalSignUpSteps}
      isForgotPassword={false}
      testVCode={testVCode}
      onPressNext={step.onPressNext}
      onPressClose={step.onPressClose}
    />
  );
}
