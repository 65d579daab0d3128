/*
 * Draws the field for a new password with three rules below it, each with an icon and a colour for
 * its status. The checks are made by the caller, and this code only displays them.
 */
import { HStack, Icons, Text, VStack } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { PasswordCheckStatus, type PasswordChecks } from '../model/passwordRules';
import { useKeyboardShow } from '../useKeyboardShow';
import { PasswordInput, type PasswordInputProps } from './PasswordInput';

const COLORS = {
  [PasswordCheckStatus.ERROR]: 'base.alwaysRed',
  [PasswordCheckStatus.CHECK_PENDING]: 'base.coffeeBrown',
  [PasswordCheckStatus.PASSED]: 'interface.justGreen.900',
};

/**
 * `CHECK_PENDING` and `ERROR` share the icon and the spoken label of an unmet rule, and only the
 * colour tells them apart. `accessible` joins icon and text, so a screen reader treats them as one
 * item.
 */
function PasswordCheckCell({ status, text }: { status: PasswordCheckStatus; text: string }) {
  const copy = getCopy().newPasswordInput;
  const isMet = status === PasswordCheckStatus.PASSED;
  const Icon = isMet ? Icons.CircleCheck : Icons.Remove;
  return (
    <HStack space="2" alignItems="center" accessible>
      <Icon
        variant="small"
        color={COLORS[status]}
        accessibilityLabel={isMet ? copy.ruleMet : copy.ruleNotMet}
      />
      <Text variant="bodyS" color={COLORS[status]} flexShrink={1}>
        {text}
      </Text>
    </HStack>
  );
}

type NewPasswordInputProps = Pick<
  PasswordInputProps,
  'ref' | 'value' | 'handleTextChange' | 'onBlur' | 'onSubmitEditing'
> & {
  validatePasswordContents: PasswordChecks;
  /**
   * Decides only whether the field is marked invalid. The rows follow their own statuses, so the
   * caller must keep the two in step.
   */
  allPassed: boolean;
};

export function NewPasswordInput({
  validatePasswordContents: checks,
  allPassed,
  ...field
}: NewPasswordInputProps) {
  const copy = getCopy().newPasswordInput;
  const { isKeyboardVisible } = useKeyboardShow();
  // The field isn't marked while it is empty or while the keyboard is up, so a half-typed password
  // shows no error there.
  return (
    <VStack space="3">
      <PasswordInput
        testID={getTestID('New Password Input')}
        title={copy.newPassword}
        autoComplete="new-password"
        isInvalid={field.value !== '' && !allPassed && !isKeyboardVisible}
        {...field}
      />
      <VStack space="1">
        <PasswordCheckCell status={checks.is8CharStatus} text={copy.includeAtLeastCharacters} />
        <PasswordCheckCell status={checks.isUpperLowerCharStatus} text={copy.upperLowerHint} />
        <PasswordCheckCell status={checks.isNumberSymbolCharStatus} text={copy.numberSymbolHint} />
      </VStack>
    </VStack>
  );
}
