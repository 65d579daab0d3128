import { type ComponentProps, type Ref, useState } from 'react';
import {
  type HostInstance,
  Platform,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';
import { nameField } from '@/kit/device/nameField';
import { useLateKeys } from '@/kit/useLateKeys';
import { kit } from '../../../kit';
import { Box } from '../../primitives/layout/Box';
import { Text } from '../../primitives/text/Text';
import { useBlink } from '../search/useBlink';
import { isBlank, isTypedOn, readEntry } from './codeEntry';

const WIDTH = 42;

type VerificationItemProps = Omit<ComponentProps<typeof Box>, 'ref' | 'children'> & {
  ref?: Ref<TextInputInstance>;
  /** The element at which a screen reader stops. */
  boxRef?: Ref<HostInstance>;
  value?: string;
  /** What a screen reader says of the box. */
  label: string;
  onValueEntered: (character: string) => void;
  onBackSpace: () => void;
  /** Given what was typed on in the box when it was full. */
  onTypedOn: (text: string) => void;
  /** Given everything that came in at once. */
  onPaste: (text: string) => void;
  keyboardType?: TextInputProps['keyboardType'];
  readonly?: boolean;
  autoFocus?: boolean;
  isInvalid?: boolean;
  capitalize?: boolean;
  color?: string;
};

/** One character of a code. The box draws it; an invisible field over the box takes touches, keyboard and autofill. */
export function VerificationItem({
  ref,
  boxRef,
  value = '',
  label,
  onValueEntered,
  onBackSpace,
  onTypedOn,
  onPaste,
  keyboardType,
  readonly = false,
  autoFocus,
  isInvalid = false,
  capitalize = false,
  color,
  ...props
}: VerificationItemProps) {
  const { space } = kit.useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const isEmpty = isBlank(value);
  const isCaretVisible = useBlink(isEmpty);
  const { group, field } = nameField(label);
  const fieldText = Platform.OS === 'ios' && isEmpty ? '' : value;

  const getLateKeys = useLateKeys();
  const handleChange = (text: string) => {
    const late = getLateKeys(text, fieldText);
    if (isTypedOn(text, fieldText)) return onTypedOn(late);
    const entry = readEntry(text, fieldText);
    if (entry.type === 'backspace') onBackSpace();
    else if (entry.type === 'character') onValueEntered(entry.text);
    else onPaste(entry.text);
  };
  // Typing the same character again doesn't change the text, so it is recognised by the key.
  const handleKey: TextInputProps['onKeyPress'] = (event) => {
    const { key } = event.nativeEvent;
    if (key === 'Backspace' && fieldText === '') onBackSpace();
    if (key !== value || isEmpty) return;
    event.preventDefault();
    onValueEntered(key);
  };

  return (
    <Box
      ref={boxRef}
      {...group}
      width={WIDTH}
      flexShrink={1}
      height="6"
      alignItems="center"
      justifyContent="center"
      backgroundColor="surface_2"
      borderRadius="md"
      borderWidth={2}
      borderColor={isInvalid ? 'error' : 'secondary_4'}
      {...props}
    >
      {isFocused && isEmpty ? (
        <Text width={WIDTH} textAlign="center" color={isCaretVisible ? undefined : 'transparent'}>
          |
        </Text>
      ) : (
        // The highlight has the same light colour in dark mode, so the character needs a dark one.
        <Text
          color={isFocused ? (color ?? 'coffeeBrown') : color}
          backgroundColor={isFocused ? '#D8F8FF' : undefined}
        >
          {value}
        </Text>
      )}
      <TextInput
        ref={ref}
        {...field}
        value={fieldText}
        onChangeText={handleChange}
        onKeyPress={handleKey}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        selectTextOnFocus
        caretHidden
        spellCheck={false}
        editable={!readonly}
        autoFocus={autoFocus}
        autoCapitalize={capitalize ? 'characters' : 'none'}
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        keyboardType={keyboardType}
        style={[styles.field, { height: space[6] }]}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  field: {
    position: 'absolute',
    // Wider than the box, to use the gaps for touches.
    width: WIDTH + 8,
    textAlign: 'center',
    textAlignVertical: 'center',
    // Nearly transparent. iOS ignores touches on views with a lower opacity.
    opacity: 0.011,
  },
});
