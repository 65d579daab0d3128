/*
 * Ties a field to its label and error message through a context. The control holds the states, an
 * id for each of the two texts and their words. Label and message carry the ids and report their
 * words back in effects, so the words are there only after a first render.
 */
import { type ReactNode, use, useEffect, useId, useState } from 'react';
import type { ViewProps } from 'react-native';
import type { TextProps } from '../../basics';
import type { WithKit } from '../../bindKit';
import { wordsOf } from '../../childrenText';
import { Announcement } from '../../device/announced';
import type { Styled } from '../../kitCore';
import { FormControlContext, type FormControlState } from './formControlContext';

export type FormControlProps = Styled<ViewProps> & FormControlState;

/** Tells the field, label and messages inside it what state the field is in. */
export function FormControl({
  kit,
  isInvalid,
  isDisabled,
  isReadOnly,
  isRequired,
  ...props
}: WithKit<FormControlProps>) {
  const labelId = useId();
  const [label, setLabel] = useState<string>();
  const errorId = useId();
  const [error, setError] = useState<string>();
  const states = { isInvalid, isDisabled, isReadOnly, isRequired };
  return (
    <FormControlContext value={{ ...states, labelId, label, setLabel, errorId, error, setError }}>
      <kit.FormControlFrame {...props} />
    </FormControlContext>
  );
}

export function FormControlLabel({ kit, children, ...props }: WithKit<TextProps>) {
  const { labelId, isRequired, setLabel } = use(FormControlContext);
  const words = wordsOf(children);
  // Setting the control's state has to wait for an effect, as a component may not update another
  // while it renders. The words come from the children alone, without the star. If the context
  // holds no setter, nothing is reported.
  useEffect(() => setLabel?.(words), [words, setLabel]);
  return (
    <kit.FormControlLabelText nativeID={labelId} {...props}>
      {children}
      {isRequired && ' *'}
    </kit.FormControlLabelText>
  );
}

export type FormControlErrorProps = TextProps & { leftIcon?: ReactNode };

/** Shown, and read out, only while the field is invalid. */
export function FormControlErrorMessage({ kit, leftIcon, ...props }: WithKit<FormControlErrorProps>) {
  const { isInvalid, errorId, setError } = use(FormControlContext);
  const words = wordsOf(props.children);
  // Runs before the early return, so the words are reported while the field is valid too, and the
  // order of hooks stays the same when `isInvalid` changes.
  useEffect(() => setError?.(words), [words, setError]);
  if (!isInvalid) return null;
  return (
    <kit.HStack alignItems="center" space="1" mt="1">
      <Announcement>{props.children}</Announcement>
      {leftIcon}
      <kit.FormControlErrorText
        nativeID={errorId}
        accessibilityLiveRegion="polite"
        flexShrink={1}
        {...props}
      />
    </kit.HStack>
  );
}
