/*
 * Asks for the password and sends the guest on once it is accepted. `usePasswordSignIn` runs the
 * field and the request, then hands the user to `dispatchSignupFlow`, which reads the profile and
 * picks the next screen or reports success. If the profile can't be read, the guest stays here
 * with a message.
 */
import { useState } from 'react';
import { Box, SvgAssets, Text, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { Intro } from '../../components/content/Intro';
import { LinkButton } from '../../components/controls/LinkButton';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { useUser } from '../../contexts/userContext';
import { getCopy, getLanguage, interpolate, Language } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { AuthFlowEmitterEvent, emitAuthFlow } from '../../session/authEmitter';
import { PasswordInput } from '../components/PasswordInput';
import { useDispatchSignupFlow } from '../useDispatchSignupFlow';
import { usePasswordSignIn } from '../usePasswordSignIn';

/**
 * Needs nothing from a render, so the back handler and the close button share one lasting
 * function.
 */
const close = () => emitAuthFlow(AuthFlowEmitterEvent.FromSignInClose);

export function SigninScreen() {
  const copy = getCopy().signInModal;
  const navigation = useFsNavigation();
  const email = useUser().vqCognitoUser?.email;
  const { dispatchSignupFlow, isSignupFlowError } = useDispatchSignupFlow();
  const [hasLostConnection, setHasLostConnection] = useState(false);
  const { field, submit, canSubmit, isBusy, isLocked } = usePasswordSignIn((user) =>
    dispatchSignupFlow(user).catch((error) => {
      // `readProfile` rethrows an error that has no status, such as a lost connection, and it ends
      // here. A refusal with a status is kept by the hook and shows as `isSignupFlowError`.
      logFsFailure('The profile was not read after sign-in')(error);
      setHasLostConnection(true);
    }),
  );
  useBackHandler(close);

  // Neither flag is lowered after a failure, so the message is held back while a new attempt runs
  // and while the field shows an error of its own.
  const lacksProfile = (isSignupFlowError || hasLostConnection) && !isBusy && !field.isInvalid;
  // Every language other than French gets the English logo.
  const Logo =
    getLanguage() === Language.Fr ? SvgAssets.KelmsFinancialStackedFr : SvgAssets.KelmsFinancialStackedEn;
  return (
    <BaseScreen
      testID={getTestID('sign-in-screen')}
      variant="standard"
      title={copy.signInHeader}
      paddingX="4"
      noBackButton
      closeExitConfirmation={false}
      shouldNavigateOnClose={false}
      onPressClose={close}
      noFooter={false}
      footerButtonText={copy.signInButton}
      onFooterButtonPress={() => submit()}
      disableFooterButton={!canSubmit}
      isLoading={isBusy}
    >
      <VStack space="4.5">
        <Box alignItems="flex-start" pt="2">
          <Logo color="base.alwaysRed" height={56} />
        </Box>
        <Intro title={copy.welcomeBack}>{interpolate(copy.enterPassword, { email })}</Intro>
        <VStack space="2">
          <PasswordInput {...field} returnKeyType="go" />
          {lacksProfile && (
            <Text variant="bodyS" color="error" accessibilityRole="alert">
              {copy.profileUnavailable}
            </Text>
          )}
          <LinkButton
            role="link"
            label={copy.forgotPassword}
            onPress={() =>
              navigation.navigate('ForgotPasswordStep1Password', { routeTo: 'signIn', routeBack: 'signIn' })
            }
          />
          {isLocked && (
            <LinkButton
              role="link"
              label={copy.lockedHelp}
              onPress={() => navigation.navigate('AccountLocked')}
            />
          )}
        </VStack>
      </VStack>
    </BaseScreen>
  );
}
