/*
 * Draws the field for repeating a new password and a line below it about the match. The caller
 * compares the two values; this component decides when to show the result.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { isStrongPassword } from '../model/passwordRules';
import { useKeyboardShow } from '../useKeyboardShow';
import { PasswordInput, type PasswordInputProps } from './PasswordInput';

type ConfirmPasswordInputProps = Pick<
  PasswordInputProps,
  'ref' | 'value' | 'handleTextChange' | 'onSubmitEditing'
> & {
  isShowMatch: boolean;
};

export function ConfirmPasswordInput({ isShowMatch, ...field }: ConfirmPasswordInputProps) {
  const copy = getCopy().confirmPasswordInput;
  const { isKeyboardVisible } = useKeyboardShow();
  // An empty field is never invalid, and a mismatch waits until the keyboard is gone. For a strong
  // password that doesn't match, the line below says so while the keyboard is up. Afterwards the
  // field's own error takes over and the line is empty.
  const isInvalid = field.value !== '' && !isShowMatch && !isKeyboardVisible;
  // An invalid field says so itself.
  const hasHint = isStrongPassword(field.value) && !isInvalid;
  return (
    <VStack space="1">
      <PasswordInput
        testID={getTestID('Confirm Password Input')}
        title={copy.confirmPassword}
        autoComplete="new-password"
        isInvalid={isInvalid}
        errorText={copy.passwordsNotMatch}
        {...field}
      />
      {field.value !== '' && (
        <Text
          testID={getTestID('helper-password-match')}
          variant="bodyS"
          color={isShowMatch ? 'interface.justGreen.900' : 'base.alwaysRed'}
          px="4"
          accessibilityLiveRegion="polite"
        >
          {hasHint && (isShowMatch ? copy.passwordsMatch : copy.passwordsNotMatch)}
        </Text>
      )}
    </VStack>
  );
}
