/*
 * Shows the first sign-up step, where the guest picks a password for the email shown. The hook
 * holds the password, its checks and the submission, and this component passes them to the shared
 * input and footer.
 */
import { Intro } from '../../components/content/Intro';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { NewPasswordInput } from '../../sign-in/components/NewPasswordInput';
import { Email } from '../components/Email';
import { SignUpStep } from '../components/SignUpStep';
import { SignUpStepIndex } from '../components/SignUpStepIndex';
import { useSignUpStepPassword } from './useSignUpStepPassword';

export function SignUpStepPasswordScreen() {
  const copy = getCopy().signUpStepPassword;
  const step = useSignUpStepPassword();
  useBackHandler();

  // A single flag, isAllValidationPass, drives both the footer button and the input's own display,
  // so the two can't disagree on whether the password will do.
  return (
    <SignUpStep
      testID={getTestID('signup-step-password')}
      title={copy.screenTile}
      footerButtonText={copy.next}
      disableFooterButton={!step.isAllValidationPass}
      isLoading={step.isLoading}
      onFooterButtonPress={step.onFooterButtonPress}
      onPressClose={step.onPressClose}
    >
      <SignUpStepIndex index={1} />
      <Intro title={copy.createAPassword} />
      <Email email={step.email} />
      <NewPasswordInput
        value={step.password}
        handleTextChange={step.handlePasswordChange}
        onBlur={step.handleOnNewPasswordBlur}
        validatePasswordContents={step.validatePasswordContents}
        allPassed={step.isAllValidationPass}
      />
    </SignUpStep>
  );
}
