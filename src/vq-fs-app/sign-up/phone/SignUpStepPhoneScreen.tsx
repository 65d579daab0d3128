/*
 * Sets up the shared `UpdatePhoneScreen` as the second step of the sign-up. The hook supplies the
 * destination, the step's position and the handlers, and the component adds the copy and passes it
 * all on. Entering and submitting the number is left to the shared screen.
 */
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import type { FsNavigation } from '../../navigation/useFsNavigation';
import { useSignUp, useTotalSignUpSteps } from '../useSignUp';
import { UpdatePhoneScreen } from './UpdatePhoneScreen';

/**
 * Calls hooks, one of them inside the returned object, so it has to run unconditionally on each
 * render.
 */
function useSignUpStepPhone() {
  const { loggerEvent } = useLogger();
  const { dropOff } = useSignUp();
  return {
    destination: 'SignUpStepVerifyPhone' as const,
    currentSignUpStep: 2,
    totalSignUpSteps: useTotalSignUpSteps(),
    // Does no more than log the entry; the next screen is given separately, through `navigateTo`.
    onPressNext: () =>
      loggerEvent('element_clicked', {
        legacyEventTagName: EventAnalyticsTagNames.PhoneNumberEntered,
        element_name: 'phone_number',
        element: 'input',
        element_action: '',
      }),
    // Leaving goes through `dropOff` with this step's own tag, which tells it apart from the other
    // steps.
    onPressClose: () => dropOff(EventAnalyticsTagNames.PhoneNumberDropoff),
  };
}

export function SignUpStepPhoneScreen({ navigation }: { navigation: FsNavigation }) {
  const copy = getCopy().signUpStepPhoneScreen;
  const step = useSignUpStepPhone();
  useBackHandler();

  return (
    <UpdatePhoneScreen
      navigation={navigation}
      navigateTo={step.destination}
      title={copy.signUp}
      subtitle={copy.subtitle}
      textUnderSubtitle={copy.usedToHelpSecureAccount}
      footerButtonText={copy.nextCTAButton}
      stepIndexstep={step.currentSignUpStep}
      stepIndexTotalSteps={step.totalSignUpSteps}
      closeExitConfirmation
      onPressNext={step.onPressNext}
      onPressClose={step.onPressClose}
    />
  );
}
