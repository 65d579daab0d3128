/*
 * Gives the sign-up steps a common way out and the total number of steps. Closing a step logs the
 * drop-off, with the step's tag if it passes one, and then goes to the host's home.
 */
import type { EventAnalyticsTag } from '../analytics/eventAnalyticsTagNames';
import { useLogger } from '../analytics/useLogger';
import { useSignUpStepQuebecScreenAccess } from '../flags/flagHooks';
import { HOST_HOME } from '../navigation/routes';
import { useFsNavigation } from '../navigation/useFsNavigation';

export function useSignUp() {
  const navigation = useFsNavigation();
  const { loggerEvent } = useLogger();
  const exitSignUpFlow = () => navigation.navigate(HOST_HOME);

  /** What a step's close button does. */
  const dropOff = (legacyEventTagName?: EventAnalyticsTag) => {
    loggerEvent('dropoff', legacyEventTagName && { legacyEventTagName });
    exitSignUpFlow();
  };

  return { exitSignUpFlow, dropOff };
}

export function useTotalSignUpSteps() {
  const { signUpStepQuebecScreenAccess, ready } = useSignUpStepQuebecScreenAccess();
  // The total is 5 until the flag is ready, and may then rise to 6.
  return signUpStepQuebecScreenAccess && ready ? 6 : 5;
}
