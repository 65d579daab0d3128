/*
 * Asks the Quebec residency question in two places: as a sign-up step, and again for an address
 * that doesn't match. Both screens give QuebecScreen the same copy and their own instance of
 * useSignUpStepQuebec, and differ in the header and button text.
 */
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { QuebecScreen } from './QuebecScreen';
import { useSignUpStepQuebec } from './useSignUpStepQuebec';

export function SignUpStepQuebecResidencyScreen() {
  const { signUpStepQuebecResidency: copy, Global } = getCopy();
  useBackHandler();
  return (
    <QuebecScreen
      copy={copy}
      headerCopy={copy.title}
      buttonCopy={Global.Button.Next}
      {...useSignUpStepQuebec()}
    />
  );
}

/** Asks again when the province in an account application disagrees with the answer. */
export function AddressMismatchQuebecScreen() {
  const { signUpStepQuebecResidency: copy, AddressMismatchScreen, Global } = getCopy();
  return (
    <QuebecScreen
      copy={copy}
      headerCopy={AddressMismatchScreen.header}
      buttonCopy={Global.Button.Update}
      {...useSignUpStepQuebec()}
    />
  );
}
