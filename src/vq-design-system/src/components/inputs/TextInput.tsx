/*
 * Draws a text field with an optional note beneath it, either the error or the help text. Props
 * are split in two: those that place things on the screen go to the surrounding stack, the rest to
 * the kit's input. The note's id and text also go to the input through describeField, which ties
 * the two together.
 */
import { type ComponentProps, type ReactNode, useId } from 'react';
import { Announcement } from '@/kit/device/announced';
import { describeField } from '@/kit/device/describeField';
import { partByName } from '@/kit/resolve/partByName';
import { kit } from '../../kit';
import { Box } from '../primitives/layout/Box';
import { VStack } from '../primitives/layout/layout';
import { Text } from '../primitives/text/Text';

export type TextInputProps = ComponentProps<typeof kit.Input> & {
  /** Shown beneath the field while it is invalid. */
  errorText?: string;
  helperText?: string;
  displayHelperText?: boolean;
  /** "password" hides what is typed. */
  type?: string;
  _leftElementContainer?: ComponentProps<typeof Box>;
  _rightElementContainer?: ComponentProps<typeof Box>;
};

/** Props that place the whole on the screen; all others belong to the field. */
const PLACE =
  /^(m[trblxy]?|margin.*|w|width|m(in|ax)W(idth)?|flex(Grow|Shrink|Basis)?|alignSelf|position|top|right|bottom|left|zIndex)$/;

/**
 * An absent element is returned as it is, so no empty padded box is drawn. Container props come
 * after the padding and can replace it.
 */
const inset = (element: ReactNode, side: 'pl' | 'pr', container?: ComponentProps<typeof Box>) =>
  element && (
    <Box {...{ [side]: '3' }} {...container}>
      {element}
    </Box>
  );

export function TextInput({
  errorText,
  helperText,
  displayHelperText = true,
  isInvalid = false,
  type,
  leftElement,
  rightElement,
  _leftElementContainer,
  _rightElementContainer,
  ...props
}: TextInputProps) {
  // For example, mt and maxW go to the stack, while px and maxLength stay with the field.
  const [place, field] = partByName<object>(props, PLACE);
  // An errorText without isInvalid stays hidden; an invalid field without errorText falls back to
  // its help.
  const error = isInvalid && errorText;
  // displayHelperText governs the help alone, so an error shows even when it is false.
  const note = error || (displayHelperText && helperText);
  const noteId = useId();
  return (
    <VStack space="1" {...place}>
      <kit.Input
        isInvalid={isInvalid}
        secureTextEntry={type === 'password'}
        leftElement={inset(leftElement, 'pl', _leftElementContainer)}
        rightElement={inset(rightElement, 'pr', _rightElementContainer)}
        {...(leftElement && { pl: '2' })}
        {...(rightElement && { pr: '2' })}
        {...(note && describeField(noteId, note))}
        {...field}
      />
      {error && <Announcement>{error}</Announcement>}
      {note && (
        <Text
          nativeID={noteId}
          variant="bodyS"
          color={error ? 'error' : 'secondary_2'}
          px="4"
          accessibilityLiveRegion="polite"
          disableSkeleton
        >
          {note}
        </Text>
      )}
    </VStack>
  );
}
