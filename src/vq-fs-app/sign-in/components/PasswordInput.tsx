/*
 * Wraps the design system's text field for passwords, with a title above and a button that
 * switches the masking.
 */
import type { ComponentProps } from 'react';
import { SheetTextInput, Text, TextInput, VStack } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { usePasswordVisibilityIcons } from './usePasswordVisibilityIcons';

export type PasswordInputProps = ComponentProps<typeof TextInput> & {
  title: string;
  value: string;
  handleTextChange: (text: string) => void;
  isInSheet?: boolean;
};

/** A labelled, masked field with an eye that shows what was typed. */
export function PasswordInput({ title, handleTextChange, isInSheet, ...props }: PasswordInputProps) {
  const { showPassword, passwordVisibilityHandler, IconVisible } = usePasswordVisibilityIcons();
  const Field = isInSheet ? SheetTextInput : TextInput;
  // The title is hidden from screen readers because the field carries it as its label and it would
  // be read twice. The caller's props are spread last and replace the defaults: the fields for a
  // new password turn `current-password` into `new-password` this way.
  return (
    <VStack space="2">
      <Text variant="labelS" aria-hidden>
        {title}
      </Text>
      <Field
        testID={getTestID('PasswordInput')}
        accessibilityLabel={title}
        onChangeText={handleTextChange}
        secureTextEntry={!showPassword}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="current-password"
        rightElement={<IconVisible isShow={showPassword} onPress={passwordVisibilityHandler} />}
        {...props}
      />
    </VStack>
  );
}
