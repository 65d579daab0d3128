/*
 * Sends a code to the guest, then sets the new password with that code. An empty `delivery` means
 * that sending is under way, `destination` that a code is out, and `failure` that the footer
 * button sends again instead of submitting. After an accepted code the guest goes to `routeTo`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { Intro } from '../../components/content/Intro';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { useUser } from '../../contexts/userContext';
import { getCopy, interpolate } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { forgotPassword, forgotPasswordSubmit } from '../../session/identityPool';
import { DigitsCodeInput } from '../../sign-up/components/DigitsCodeInput';
import { useCodeEntry } from '../../sign-up/components/useCodeEntry';
import { type AuthError, AuthErrorCode } from '../model/authErrors';
import { pendingPassword } from '../model/pendingPassword';
import { useLeaveTo } from '../useLeaveTo';
import { useSigninSetTokenInfo } from '../useSigninSetTokenInfo';

export function ForgotPasswordStep2VerificationScreen() {
  const { ForgotPassword: copy, digitsCodeInput } = getCopy();
  const navigation = useFsNavigation();
  const { routeTo } = useFsParams('ForgotPasswordStep2Verification');
  const { vqCognitoUser, fsCognitoUser } = useUser();
  const username = vqCognitoUser?.mvlId ?? '';
  const { signinSetTokenInfo } = useSigninSetTokenInfo();
  const leaveTo = useLeaveTo();
  const toast = useToast();
  // The initializer reads the store during the first render, before the effect below empties it.
  // Later renders keep this copy.
  const [password] = useState(() => pendingPassword.get() ?? '');
  const [delivery, setDelivery] = useState<{ destination?: string; failure?: string }>({});

  // Lets a failure through to its caller. `sendFirstCode` turns it into text on this screen, while
  // a resend hands it to `useCodeEntry`.
  const sendCode = async () => {
    const { destination, medium } = await forgotPassword(username);
    const isText = medium === 'SMS';
    // For a text message only the last four characters are shown, so a number ending in 0123 gives
    // '0123'. Other destinations appear as they came.
    setDelivery({
      destination: isText ? interpolate(copy.numberEnding, { digits: destination.slice(-4) }) : destination,
    });
  };
  const sendFirstCode = () => {
    // Removes an old failure first, which brings back the code field and the text that says a code
    // is being sent.
    setDelivery({});
    sendCode().catch((error: AuthError) => {
      logFsFailure('No code was sent for a new password', 'warn')(error);
      const isLimited = error.code === AuthErrorCode.limitExceeded;
      setDelivery({ failure: isLimited ? digitsCodeInput.tooManyAttempts : copy.notSent });
    });
  };

  // Without a held password there is nothing to set, so no code is sent and the guest goes back a
  // step.
  const begin = useEffectEvent(() => (password ? sendFirstCode() : navigation.goBack()));
  // Runs on mount. Emptying the store first does no harm, since `begin` works with the copy in
  // state.
  useEffect(() => {
    pendingPassword.forget();
    begin();
  }, []);

  const { entry, submit, canSubmit, isBusy } = useCodeEntry({
    check: (code) => forgotPasswordSubmit(username, code, password),
    resend: sendCode,
    async onAccepted() {
      // The reset has ended every session, also the one to which this guest is about to return.
      if (fsCognitoUser) await signinSetTokenInfo(password).catch(logFsFailure('No sign-in after a reset'));
      // Also reached when the new sign-in failed: that is only logged, as the password has been
      // changed by then.
      toast.success({ message: copy.done });
      leaveTo(routeTo);
    },
  });

  const { destination, failure } = delivery;
  return (
    <BaseScreen
      testID={getTestID('forgot-password-verification')}
      variant="standard"
      title={copy.headerTitle}
      paddingX="4"
      closeExitConfirmation={false}
      shouldNavigateOnClose={false}
      onPressClose={() => leaveTo(routeTo)}
      noFooter={false}
      footerButtonText={failure ? copy.sendAgain : copy.submit}
      onFooterButtonPress={failure ? sendFirstCode : () => submit()}
      disableFooterButton={!failure && !canSubmit}
      isLoading={isBusy}
    >
      <VStack space="4.5">
        <StepIndex index={2} steps={2} />
        <Intro title={copy.verifyTitle}>
          {failure ?? (destination ? interpolate(copy.sentTo, { destination }) : copy.sending)}
        </Intro>
        {!failure && <DigitsCodeInput {...entry} />}
      </VStack>
    </BaseScreen>
  );
}
