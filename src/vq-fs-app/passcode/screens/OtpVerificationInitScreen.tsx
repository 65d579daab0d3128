/*
 * Asks whether a one-time code should go out by email or text, and sends it. The choices come from
 * the user's attributes in the identity pool, already masked, and the pick is held locally until
 * the button is pressed. After a successful send, the caller's whole flow and the chosen option
 * travel on as route params, so the submit screen needs no lookup of its own. A failed send leaves
 * the guest here with a toast.
 */
import { use, useCallback, useEffect, useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Radio, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { FailedState } from '../../components/content/FailedState';
import { Intro } from '../../components/content/Intro';
import { ListPlaceholder } from '../../components/content/placeholders';
import { Section } from '../../components/content/Section';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { UserContext } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { type FsCognitoUser, otpVerificationInit } from '../../session/identityPool';
import { getMethodOptions, type MethodOption, VerificationMethod } from '../passcodeFlow';
import { ReissueClose } from './ReissueClose';

/**
 * One state value holds either the list or the status, so the two can't contradict each other.
 * `load` serves both the effect and the retry button. Without a user nothing is requested and the
 * state stays 'loading'; once a user arrives, `load` changes and the effect runs again.
 */
function useMethodOptions(user: FsCognitoUser | undefined) {
  const [options, setOptions] = useState<MethodOption[] | 'loading' | 'failed'>('loading');
  const load = useCallback(() => {
    setOptions('loading');
    user?.getUserAttributes((error, attributes) => {
      if (error) logFsFailure('The ways to send a passcode could not be read')(error);
      // A missing attribute list is treated as an empty one, which shows no radio buttons and so
      // leaves the footer button disabled.
      setOptions(error ? 'failed' : getMethodOptions(attributes ?? []));
    });
  }, [user]);
  useEffect(load, [load]);
  return [options, load] as const;
}

export function OtpVerificationInitScreen() {
  const flow = useFsParams('OtpVerificationInit');
  const navigation = useFsNavigation();
  const toast = useToast();
  const user = use(UserContext).user?.fsCognitoUser;
  const [options, reload] = useMethodOptions(user);
  // Nothing is preselected, so the guest has to pick a contact before a code can be sent.
  const [chosen, setChosen] = useState<MethodOption>();
  const copy = getCopy().otpVerification;

  // `isSending` shows the screen as loading for as long as the returned promise is pending, which
  // is why the send is awaited.
  const [send, isSending] = useBusyAction(async () => {
    if (!user || !chosen) return;
    // The failure handler is the second argument of `then`, so it answers for the sending alone;
    // an error thrown by `navigate` isn't reported as an unsent code.
    await otpVerificationInit(user, chosen.method).then(
      () => navigation.navigate('OtpVerificationSubmit', { ...flow, ...chosen }),
      (error: unknown) => {
        logFsFailure('A passcode could not be sent')(error);
        toast.caution({ message: copy.verificationErrorMessage });
      },
    );
  });

  return (
    <BaseScreen
      title={flow.title}
      paddingX="4"
      rightSlotDefaultClose={false}
      primaryRightSlot={flow.primaryRightSlot && <ReissueClose />}
      noFooter={false}
      footerButtonText={copy.ctaButtonNext}
      disableFooterButton={!chosen}
      isLoading={options === 'loading' || isSending}
      onFooterButtonPress={send}
    >
      <VStack space="4.5">
        <StepIndex steps={flow.stepTotalCount} index={flow.stepCurrentIndex} />
        <Intro title={copy.title}>{copy.bodyTextSend}</Intro>
        {options === 'loading' && <ListPlaceholder rows={2} />}
        {options === 'failed' && <FailedState onRetry={reload} />}
        {Array.isArray(options) && options.length > 0 && (
          <Radio.Group accessibilityLabel={copy.bodyTextSend} testID={getTestID('options')}>
            <Section>
              {options.map((option) => (
                <Radio
                  key={option.method}
                  minHeight={60}
                  py="2"
                  columnGap="3"
                  value={option.method}
                  selectedValue={chosen?.method}
                  testID={getTestID(option.method)}
                  onPress={() => setChosen(option)}
                >
                  {`${option.method === VerificationMethod.email ? copy.radioLabelMail : copy.radioLabelPhone} ${option.maskedContact}`}
                </Radio>
              ))}
            </Section>
          </Radio.Group>
        )}
      </VStack>
    </BaseScreen>
  );
}
