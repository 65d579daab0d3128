/*
 * Collects the current password, a new one and its confirmation, and sends the change to the user
 * pool. Saving opens only when the current password isn't empty, the new one passes its rules and
 * the confirmation matches. Success shows a toast and goes back; a rejection lands either under
 * the current password or in a general toast.
 */
import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { Intro } from '../../components/content/Intro';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { SettingsScreen } from '../../profile/components/SettingsScreen';
import { changePassword } from '../../session/identityPool';
import { ConfirmPasswordInput } from '../../sign-in/components/ConfirmPasswordInput';
import { NewPasswordInput } from '../../sign-in/components/NewPasswordInput';
import { PasswordInput } from '../../sign-in/components/PasswordInput';
import { type AuthError, AuthErrorCode, isLockedOut, SignInErrorCode } from '../../sign-in/model/authErrors';
import { checkPasswordMatch, cleanPassword, PasswordCheckStatus } from '../../sign-in/model/passwordRules';
import { useValidatePassword } from '../../sign-in/useValidatePassword';

/** What to say under the current password, when that is what was refused. */
function refusalOf(error: AuthError) {
  const copy = getCopy().updatePasswordScreen;
  // Lockout and the limit are tested before the wrong password, so they win if an error fits both.
  // Undefined means that the current password is not what was refused, and the caller then falls
  // back to the general toast.
  if (isLockedOut(error) || error.code === AuthErrorCode.limitExceeded) return copy.locked;
  return error.message === SignInErrorCode.wrongPassword ? copy.wrong : undefined;
}

export function UpdatePasswordScreen() {
  const { updatePasswordScreen: copy, Global } = getCopy();
  const navigation = useFsNavigation();
  const toast = useToast();
  const next = useValidatePassword();
  // Text and refusal share one state, so typing clears the refusal in the same update that changes
  // the text.
  const [current, setCurrent] = useState({ text: '', refusal: '' });
  const [confirmation, setConfirmation] = useState('');
  const [isSaving, setIsSaving] = useState(false);
  const confirmationField = useRef<TextInputInstance>(null);

  // Compared at each render, so editing the new password after a matching confirmation disables
  // saving again.
  const isConfirmed = checkPasswordMatch(confirmation, next.password);
  const canSave = current.text !== '' && next.isAllValidationPass && isConfirmed;
  const save = () => {
    // The confirmation field's submit key also calls this, past the disabled button, so both
    // conditions are checked here. A failure resets isSaving, a success doesn't.
    if (!canSave || isSaving) return;
    setIsSaving(true);
    changePassword(current.text, next.password).then(
      () => {
        toast.success({ message: copy.saved });
        // The guest may have moved on while the request ran, and going back would then close a
        // different screen.
        if (navigation.isFocused()) navigation.goBack();
      },
      (error: AuthError) => {
        setIsSaving(false);
        const refusal = refusalOf(error);
        // The updater form keeps the text that is in the field by now, which may differ from what
        // was sent.
        if (refusal) return setCurrent(({ text }) => ({ text, refusal }));
        logFsFailure('The password was not changed')(error);
        toast.caution({ message: Global.Error.toast });
      },
    );
  };

  return (
    <SettingsScreen
      title={copy.headerTitle}
      testID={getTestID('update-password')}
      noFooter={false}
      footerButtonText={copy.save}
      disableFooterButton={!canSave}
      isLoading={isSaving}
      onFooterButtonPress={save}
    >
      <VStack space="4.5">
        <Intro title={copy.title} />
        <PasswordInput
          title={copy.current}
          value={current.text}
          handleTextChange={(text) => setCurrent({ text: cleanPassword(text), refusal: '' })}
          isInvalid={current.refusal !== ''}
          errorText={current.refusal}
        />
        <NewPasswordInput
          value={next.password}
          handleTextChange={next.onPasswordChange}
          validatePasswordContents={next.validatePasswordContents}
          allPassed={next.isAllValidationPass}
          onBlur={() => next.validatePassword(PasswordCheckStatus.ERROR, next.password)}
          onSubmitEditing={() => confirmationField.current?.focus()}
        />
        <ConfirmPasswordInput
          ref={confirmationField}
          value={confirmation}
          handleTextChange={(text) => setConfirmation(cleanPassword(text))}
          isShowMatch={isConfirmed}
          onSubmitEditing={save}
        />
      </VStack>
    </SettingsScreen>
  );
}
