/*
 * Collects a new password and its confirmation, as the first of two steps of a reset. One hook
 * checks the password against the rules, and another compares it with the confirmation. When both
 * are content, the password is put into `pendingPassword` and the next screen opens with only
 * `routeTo` as a parameter.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { VStack } from '@/vq-design-system/src';
import { Intro } from '../../components/content/Intro';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import { SPLASH } from '../../navigation/routes';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { AuthFlowEmitterEvent } from '../../session/authEmitter';
import { ConfirmPasswordInput } from '../components/ConfirmPasswordInput';
import { NewPasswordInput } from '../components/NewPasswordInput';
import { cleanPassword, PasswordCheckStatus } from '../model/passwordRules';
import { pendingPassword } from '../model/pendingPassword';
import { useLeaveTo } from '../useLeaveTo';
import { useMatchPassword } from '../useMatchPassword';
import { useValidatePassword } from '../useValidatePassword';

export function ForgotPasswordStep1PasswordScreen() {
  const copy = getCopy();
  const navigation = useFsNavigation();
  // The sign-in screen passes itself for both routes. Without parameters, both fall back to the
  // splash screen.
  const { routeTo = SPLASH, routeBack = SPLASH } = useFsParams('ForgotPasswordStep1Password');
  const leaveTo = useLeaveTo();
  const { password, isAllValidationPass, validatePasswordContents, validatePassword, onPasswordChange } =
    useValidatePassword();
  const { confirmPassword, isShowMatch, setIsShowMatch, onConfirmPasswordChange, checkPasswordMatch } =
    useMatchPassword();
  const confirmation = useRef<TextInputInstance>(null);
  useBackHandler(navigation.goBack);

  // An effect event sees the handlers of the latest render, so the listeners below depend on
  // `navigation` alone.
  const emptyFields = useEffectEvent(() => {
    onPasswordChange('');
    onConfirmPasswordChange('', '');
  });
  useEffect(() => navigation.addListener('focus', () => emptyFields()), [navigation]);
  // This screen stays mounted under the next step, so without this the password would remain in
  // its fields.
  useEffect(() => navigation.addListener('blur', () => emptyFields()), [navigation]);

  const changePassword = (text: string) => {
    onPasswordChange(text);
    // A confirmation entered earlier must be compared again, or it would keep its old verdict.
    // `password` still has the value of this render, so the new text is cleaned here.
    setIsShowMatch(checkPasswordMatch(cleanPassword(text), confirmPassword));
  };

  const canGoOn = isAllValidationPass && isShowMatch;
  const goOn = () => {
    // The keyboard's submit key also leads here, and a disabled footer button doesn't stop that.
    if (!canGoOn) return;
    // Must come before `navigate`, because the next screen reads the password in its first render.
    pendingPassword.hold(password);
    navigation.navigate('ForgotPasswordStep2Verification', { routeTo });
  };

  return (
    <BaseScreen
      testID="ForgotPassword Step3"
      variant="standard"
      title={copy.ForgotPassword.headerTitle}
      paddingX="4"
      onBackPressed={() => leaveTo(routeBack, AuthFlowEmitterEvent.FromForgotPasswordGoBack)}
      closeExitConfirmation={false}
      shouldNavigateOnClose={false}
      onPressClose={() => leaveTo(routeTo)}
      noFooter={false}
      footerButtonText={copy.Global.Button.Next}
      onFooterButtonPress={goOn}
      disableFooterButton={!canGoOn}
    >
      <VStack space="4.5">
        <StepIndex index={1} steps={2} />
        <Intro title={copy.ForgotPassword.title} />
        <NewPasswordInput
          value={password}
          handleTextChange={changePassword}
          validatePasswordContents={validatePasswordContents}
          allPassed={isAllValidationPass}
          onBlur={() => validatePassword(PasswordCheckStatus.ERROR, password)}
          onSubmitEditing={() => confirmation.current?.focus()}
        />
        <ConfirmPasswordInput
          ref={confirmation}
          value={confirmPassword}
          handleTextChange={(text) => onConfirmPasswordChange(text, password)}
          isShowMatch={isShowMatch}
          onSubmitEditing={goOn}
        />
      </VStack>
    </BaseScreen>
  );
}
