/*
 * Checks the code texted to a phone number, renews the session so that its claims carry the
 * number, and then moves on. The code-entry hook drives the digits, the footer button and the busy
 * state, and this component supplies what it calls to check, resend and finish. Going back and
 * editing the number both lead to the route where the number is entered.
 */
import { use } from 'react';
import { VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { requestVerificationCode } from '../../api/customer/user';
import { Intro } from '../../components/content/Intro';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { UserContext } from '../../contexts/userContext';
import { getCopy, interpolate } from '../../copy/copy';
import type { FsRoute } from '../../navigation/routes';
import { type FsNavigation, navigateTo } from '../../navigation/useFsNavigation';
import { otpVerificationSubmit, refreshCurrentSession } from '../../session/identityPool';
import { DigitsCodeInput } from '../components/DigitsCodeInput';
import { useCodeEntry } from '../components/useCodeEntry';
import { formatPhoneNumber, getPhoneNumWithPrefix } from '../model/phoneNumber';

interface VerifyPhoneScreenProps {
  navigation: FsNavigation;
  /** Ten digits. */
  phone: string;
  title: string;
  ctaText: string;
  /** Where the number is entered. */
  navigateBack: FsRoute;
  /** Opened after the right code. */
  navigateTo?: FsRoute;
  /**
   * Passed on to the base screen with the remaining props, and also decides shouldNavigateOnClose.
   */
  onCloseNavigate?: FsRoute;
  closeExitConfirmation: boolean;
  stepIndexstep: number;
  stepIndexTotalSteps: number;
  /** A guest who isn't signed in can't change the number. */
  isForgotPassword?: boolean;
  /** Fills the boxes at first. */
  testVCode?: string;
  /**
   * May return a promise. The move to the next route waits for it, and doesn't happen if it
   * rejects.
   */
  onPressNext?: () => unknown;
  onPressClose?: () => void;
}

/** Takes the code that was texted to a new number. */
export function VerifyPhoneScreen({
  navigation,
  phone,
  ctaText,
  navigateBack,
  navigateTo: nextRoute,
  stepIndexstep,
  stepIndexTotalSteps,
  isForgotPassword,
  testVCode,
  onPressNext,
  ...screen
}: VerifyPhoneScreenProps) {
  const copy = getCopy().verifyPhoneScreen;
  const { user, setFsCognitoUser } = use(UserContext);

  const { entry, submit, canSubmit, isBusy } = useCodeEntry({
    presetCode: testVCode,
    // With no signed-in pool user there is nothing to check the code against, so this gives a
    // rejected promise instead of throwing, and the caller has one kind of failure to handle.
    check: (code) =>
      user.fsCognitoUser
        ? otpVerificationSubmit(user.fsCognitoUser, 'phone_number', code)
        : Promise.reject(new Error('Nobody is signed in')),
    // Builds the number with its prefix just as the first request did, so 4165550123 goes out as
    // +14165550123 again.
    resend: () => accepted(requestVerificationCode(getPhoneNumWithPrefix(phone))),
    async onAccepted() {
      // The number is read from the session's claims.
      await refreshCurrentSession().then(
        (renewed) => navigation.isFocused() && setFsCognitoUser(renewed),
        logFsFailure('The session was not renewed', 'warn'),
      );
      // Reached even when the renewal failed, since that is only logged: the code was already
      // accepted by then.
      await onPressNext?.();
      // Without a next route, leaving this screen is up to onPressNext.
      if (nextRoute) navigateTo(navigation, { route: nextRoute });
    },
  });
  const editNumber = () => navigateTo(navigation, { route: navigateBack });

  // The formatted number has one space, after the area code. Swapping it for a non-breaking one
  // keeps (416) 555-0123 from being split over two lines.
  return (
    <BaseScreen
      testID={getTestID('VerifyPhoneScreen')}
      variant="standard"
      paddingX="4"
      onBackPressed={editNumber}
      shouldNavigateOnClose={screen.onCloseNavigate !== undefined}
      noFooter={false}
      footerButtonText={ctaText}
      disableFooterButton={!canSubmit}
      isLoading={isBusy}
      onFooterButtonPress={() => submit()}
      {...screen}
    >
      <VStack space="4.5">
        <StepIndex index={stepIndexstep} steps={stepIndexTotalSteps} />
        <Intro title={copy.title}>
          {interpolate(copy.sentTo, { phone: formatPhoneNumber(phone).replace(' ', '\u00a0') })}
        </Intro>
        <DigitsCodeInput
          {...entry}
          isLineVisible
          handleUpdatePhoneNumber={isForgotPassword ? undefined : editNumber}
        />
      </VStack>
    </BaseScreen>
  );
}
