/*
 * Takes the code sent from the previous screen, has the identity pool check it and, once it is
 * accepted, opens the screen that the caller named in the flow. The method and masked contact
 * arrive in the route params, whose remaining fields are the flow itself. Refusals end up in the
 * single `fault` state, which marks the input as invalid and which the input can also set or
 * clear. A new code goes to the same contact without leaving the screen.
 */
import { use, useState } from 'react';
import { Keyboard } from 'react-native';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Text, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { Intro } from '../../components/content/Intro';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { UserContext } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { navigateTo, useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { otpVerificationInit, otpVerificationSubmit } from '../../session/identityPool';
import { DigitsCodeInput, isCodeComplete } from '../../sign-up/components/DigitsCodeInput';
import { getCodeRefusal } from '../../sign-up/model/codeRefusal';
import { ReissueClose } from './ReissueClose';

export function OtpVerificationSubmitScreen() {
  const { method, maskedContact, ...flow } = useFsParams('OtpVerificationSubmit');
  const navigation = useFsNavigation();
  const toast = useToast();
  const user = use(UserContext).user?.fsCognitoUser;
  const [code, setCode] = useState('');
  // Undefined means no fault. An object without a message still marks the code as invalid, but
  // gives the input no text to show.
  const [fault, setFault] = useState<{ message?: string }>();
  const { otpVerification: copy, digitsCodeInput, Global } = getCopy();

  // Refusals known to `getCodeRefusal` map to a key of the input's copy and aren't logged. Other
  // errors are logged as warnings, and blame the connection only if the code is complete; an
  // incomplete one is marked invalid without that message.
  function refuse(error: unknown) {
    const refusal = getCodeRefusal(error);
    if (refusal) return setFault({ message: digitsCodeInput[refusal] });
    logFsFailure('A passcode could not be checked', 'warn')(error);
    // The code may well be right, so the guest isn't told to check it.
    setFault({ message: isCodeComplete(code) ? Global.Error.badConnection : undefined });
  }

  const [submit, isSubmitting] = useBusyAction(async () => {
    Keyboard.dismiss();
    if (!user) return;
    // `refuse` is the second argument of `then`, so it handles a failed check and not an error
    // from the navigation.
    await otpVerificationSubmit(user, method, code).then(
      () => navigateTo(navigation, { route: flow.submitNextScreenName, params: flow.submitNextRouteParams }),
      refuse,
    );
  });

  // Both outcomes are told by a toast. The digits already typed and any fault shown are left as
  // they are.
  const resend = async () => {
    if (!user) return;
    await otpVerificationInit(user, method).then(
      () => toast.success({ message: `${copy.toastSentLabel} ${maskedContact}.` }),
      (error: unknown) => {
        logFsFailure('A passcode could not be sent again')(error);
        toast.caution({ message: copy.verificationErrorMessage });
      },
    );
  };

  // The step shown is one past the caller's, but stops before the last and doesn't fall below the
  // caller's own. Step 1 of 4 gives min(2, 3) = 2, step 2 of 3 gives min(3, 2) = 2, and step 1 of
  // 1 gives max(1, 0) = 1.
  return (
    <BaseScreen
      title={flow.title}
      paddingX="4"
      closeExitConfirmation={false}
      onCloseNavigate={flow.submitCloseScreenName}
      onCloseNavigateParams={flow.submitCloseRouteParams}
      primaryRightSlot={flow.primaryRightSlot && <ReissueClose />}
      noFooter={false}
      footerButtonText={Global.Button.Submit}
      isLoading={isSubmitting}
      onFooterButtonPress={submit}
    >
      <VStack space="4.5">
        {/* The flow's last step is the caller's own. */}
        <StepIndex
          steps={flow.stepTotalCount}
          index={Math.max(
            flow.stepCurrentIndex,
            Math.min(flow.stepCurrentIndex + 1, flow.stepTotalCount - 1),
          )}
        />
        <Intro title={copy.title}>
          {copy.bodyTextSent}{' '}
          <Text variant="labelMd" testID={getTestID('mfaMethod')}>{`${maskedContact}.`}</Text>
        </Intro>
        <DigitsCodeInput
          digitsCode={code}
          setDigitsCode={setCode}
          isInvalid={fault !== undefined}
          setIsInvalid={(isInvalid) => setFault(isInvalid ? {} : undefined)}
          invalidMessage={fault?.message}
          isLineVisible={false}
          handleResendCode={resend}
        />
      </VStack>
    </BaseScreen>
  );
}
