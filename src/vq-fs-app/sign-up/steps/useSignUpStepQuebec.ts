/*
 * Keeps the guest's answer to the Quebec question and saves it to the profile. A press patches the
 * profile, copies the answer into the user context, waits for the back end, then logs the answer
 * and opens the agreements. If the guest has left the screen during the wait, the logging and the
 * navigation are skipped.
 */
import { use, useState } from 'react';
import { pause } from '@/core/utils/general';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useLogger } from '../../analytics/useLogger';
import { accepted } from '../../api/answers';
import { patchProfile } from '../../api/customer/profile';
import { useToast } from '../../components/controls/useToast';
import { UserContext } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { QuebecResidencyOptions } from '../model/signUpConstants';
import { useSignUp } from '../useSignUp';

/** How long the back end is given to act on the answer before the agreements are read. */
const SETTLE_MS = 4000;

export function useSignUpStepQuebec() {
  const navigation = useFsNavigation();
  const { user, setFsProfileUser } = use(UserContext);
  const { loggerEvent } = useLogger();
  const toast = useToast();
  const { dropOff } = useSignUp();
  const [isLoading, setIsLoading] = useState(false);
  const [selectedOption, didSelectOption] = useState<QuebecResidencyOptions>();

  const answer = async (isQuebecUserSelected: boolean) => {
    setIsLoading(true);
    // A rejection here skips the rest, so the user context changes only after the server has
    // accepted the answer.
    await accepted(patchProfile({ isQuebecUserSelected }));
    // The address in an account application is checked against this answer.
    if (user.fsProfileUser) setFsProfileUser({ ...user.fsProfileUser, isQuebecUserSelected });
    await pause(SETTLE_MS);
    // Reset before the focus check, so that a guest who left and comes back doesn't find the step
    // still loading.
    setIsLoading(false);
    // The guest can leave during the pause. Without this check the agreements would open on top of
    // the screen they went to. The answer stays saved either way.
    if (!navigation.isFocused()) return;

    loggerEvent('element_clicked', {
      legacyEventTagName:
        EventAnalyticsTagNames[isQuebecUserSelected ? 'QuebecResidentYes' : 'QuebecResidentNo'],
      element_name: 'quebec_resident_toggle',
      element: 'input',
      element_action: String(isQuebecUserSelected),
    });
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.QuebecResidentCompleted,
      element_name: 'quebec_resident_submit',
      element: 'button',
      element_action: 'open',
    });
    navigation.push('SignUpStepAgreements');
  };

  // Anything but Yes is sent as false, even no choice at all. That is why isFooterButtonEnabled
  // stays false until an option has been selected.
  const onFooterButtonPress = () =>
    answer(selectedOption === QuebecResidencyOptions.Yes).catch((error) => {
      logFsFailure('The Quebec answer was not saved')(error);
      setIsLoading(false);
      toast.caution({ message: getCopy().Global.Error.badConnection });
    });

  return {
    isLoading,
    setIsLoading,
    isFooterButtonEnabled: selectedOption !== undefined,
    selectedOption,
    didSelectOption,
    onFooterButtonPress,
    onPressClose: () => dropOff(EventAnalyticsTagNames.QuebecResidentDropoff),
  };
}
