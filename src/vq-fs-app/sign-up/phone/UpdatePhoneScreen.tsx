/*
 * Collects a ten-digit mobile number, asks the server to text a code to it, and pushes the next
 * route once the request is accepted. The validation hook holds the digits and says whether they
 * are complete, while this component holds the busy flag and the kind of fault. A refusal leaves
 * the guest here with an error text that depends on the server's message. Each return to the
 * screen clears the busy flag and the number.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { Text, TextInput, VStack } from '@/vq-design-system/src';
import { accepted, serverMessageOf } from '../../api/answers';
import { requestVerificationCode } from '../../api/customer/user';
import { PHONE_TAKEN } from '../../api/table/customer/user';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import type { FsRoute } from '../../navigation/routes';
import type { FsNavigation } from '../../navigation/useFsNavigation';
import { LeftElementInput } from '../components/LeftElementInput';
import { useValidatePhoneNumber } from './useValidatePhoneNumber';

/** Runs the handler each time the screen comes into view. Gives what ends that. */
const onGoBackScreen = (navigation: Partial<Pick<FsNavigation, 'addListener'>>, handler: () => void) =>
  navigation.addListener?.('focus', handler);

/**
 * The hook hands out the same module-level function on every render, so an effect that lists it as
 * a dependency doesn't subscribe again.
 */
const useOnScreenGoBack = () => ({ onGoBackScreen });

interface UpdatePhoneScreenProps {
  navigation: FsNavigation;
  /** Pushed, with the ten digits as `phone`, once a code has been sent. */
  navigateTo: FsRoute;
  title: string;
  subtitle: string;
  textUnderSubtitle?: string;
  footerButtonText: string;
  stepIndexstep: number;
  stepIndexTotalSteps: number;
  closeExitConfirmation?: boolean;
  /**
   * When set, it also turns on shouldNavigateOnClose.
   */
  onCloseNavigate?: FsRoute;
  rightSlotDefaultClose?: boolean;
  noBackButton?: boolean;
  /**
   * Runs after the code request is accepted and just before the push. It isn't awaited.
   */
  onPressNext?: () => void;
  onPressClose?: () => void;
}

/** Takes a mobile number and has a code sent to it. */
export function UpdatePhoneScreen({
  navigation,
  navigateTo,
  subtitle,
  textUnderSubtitle,
  stepIndexstep,
  stepIndexTotalSteps,
  noBackButton = true,
  onPressNext,
  ...screen
}: UpdatePhoneScreenProps) {
  const copy = getCopy().updatePhoneScreen;
  const number = useValidatePhoneNumber();
  const { onGoBackScreen } = useOnScreenGoBack();
  const [isLoading, setIsLoading] = useState(false);
  // 'incomplete' is set when a field that isn't empty loses focus without ten digits, 'refused'
  // when the request fails. Focusing the field or asking again clears either.
  const [fault, setFault] = useState<'incomplete' | 'refused'>();

  // As an effect event it can call the current render's setters without being a dependency of the
  // effect below.
  const reset = useEffectEvent(() => {
    setIsLoading(false);
    number.onChangeText('');
  });
  // The listener's unsubscribe function is returned as the effect's cleanup. Without it, a
  // listener would stay behind after unmounting.
  useEffect(() => onGoBackScreen(navigation, () => reset()), [onGoBackScreen, navigation]);

  // With 4165550123 typed, the request gets +14165550123 but the next route gets the bare ten
  // digits. After success isLoading stays true, so the button is still busy during the transition,
  // and the focus handler clears it on return.
  const requestCode = () => {
    Keyboard.dismiss();
    setIsLoading(true);
    setFault(undefined);
    accepted(requestVerificationCode(number.getPhoneNumWithPrefix(number.phone))).then(
      () => {
        onPressNext?.();
        navigation.dispatch(StackActions.push(navigateTo, { phone: number.phone }));
      },
      (error) => {
        // Has to be set together with the fault, because the flag picks which of the two refusal
        // texts is shown.
        number.setIsCanadianPhoneNumber(serverMessageOf(error) === PHONE_TAKEN);
        setFault('refused');
        setIsLoading(false);
      },
    );
  };

  // The flag starts out true, so this text means something only while the fault is 'refused'.
  const refusal = number.isCanadianPhoneNumber ? copy.phoneAssociatedWithAnother : copy.enterCanadianPhone;
  return (
    <BaseScreen
      testID={getTestID('UpdatePhoneScreen')}
      variant="standard"
      paddingX="4"
      noBackButton={noBackButton}
      shouldNavigateOnClose={screen.onCloseNavigate !== undefined}
      noFooter={false}
      disableFooterButton={number.isNextDisabled}
      isLoading={isLoading}
      onFooterButtonPress={requestCode}
      {...screen}
    >
      <VStack space="4.5">
        <StepIndex index={stepIndexstep} steps={stepIndexTotalSteps} />
        <VStack space="2">
          <Text testID={getTestID('subtitle')} variant="headingL" accessibilityRole="header">
            {subtitle}
          </Text>
          {textUnderSubtitle && (
            <Text testID={getTestID('paragraph')} variant="bodyMd" color="secondary_1">
              {textUnderSubtitle}
            </Text>
          )}
        </VStack>
        <VStack space="2">
          <Text testID={getTestID('label')} variant="labelS" aria-hidden>
            {copy.phoneNumber}
          </Text>
          <TextInput
            testID={getTestID('phoneNumInput')}
            accessibilityLabel={copy.phoneNumber}
            value={number.formatPhoneNumber(number.phone)}
            onChangeText={number.onChangeText}
            onFocus={() => setFault(undefined)}
            onBlur={() => number.phone !== '' && number.isNextDisabled && setFault('incomplete')}
            keyboardType="number-pad"
            autoComplete="tel-national"
            autoFocus
            leftElement={<LeftElementInput caption="+1" />}
            isInvalid={number.isPhoneInvalid || fault !== undefined}
            errorText={fault === 'refused' ? refusal : copy.enterTenDigitPhone}
          />
        </VStack>
      </VStack>
    </BaseScreen>
  );
}
