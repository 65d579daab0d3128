/*
 * A text field with an eye button at its right end that switches between hidden and readable
 * characters. The masked prop sets the starting state and takes over again whenever it changes; in
 * between, the presses decide.
 */
import { useState } from 'react';
import { Icons } from '../../icons/icons';
import { TextInput, type TextInputProps } from '../../inputs/TextInput';
import { Box } from '../../primitives/layout/Box';
import { Pressable } from '../../primitives/pressable/Pressable';

type PasswordProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'width'
  | 'isInvalid'
  | 'displayHelperText'
  | 'errorText'
  | 'helperText'
  | 'testID'
  | 'onChangeText'
> & {
  /** Whether the characters are hidden. The guest can change that. */
  masked?: boolean;
};

export function Password({ masked = false, testID = 'password', ...props }: PasswordProps) {
  const [isHidden, setIsHidden] = useState(masked);
  const [lastMasked, setLastMasked] = useState(masked);
  // Compared while rendering, so the new value counts before anything is painted. Without the
  // update of lastMasked the condition would hold in every render. A press leaves lastMasked
  // alone, so a render with the same prop keeps the guest's choice.
  if (masked !== lastMasked) {
    setLastMasked(masked);
    setIsHidden(masked);
  }
  // The icon shows the present state, while the button's label tells what a press will do.
  const Eye = isHidden ? Icons.VisibilityOff : Icons.VisibilityOn;
  return (
    <Box>
      <TextInput
        {...props}
        accessibilityLabel="Enter a password"
        autoCapitalize="none"
        autoCorrect={false}
        type={isHidden ? 'password' : 'text'}
        testID={testID}
        rightElement={
          <Box mx="4">
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={isHidden ? 'press to unmask password' : 'press to mask password'}
              testID={`${testID}-${isHidden ? 'mask' : 'unmask'}`}
              onPress={() => setIsHidden(!isHidden)}
            >
              <Eye />
            </Pressable>
          </Box>
        }
        _rightElementContainer={{ pr: 0 }}
      />
    </Box>
  );
}
